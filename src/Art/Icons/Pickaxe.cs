using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Pickaxe { get; } = Draw(canvas => canvas.Turned(45, 50, 50, () =>
    {
        canvas.Part(Box(44, 14, 12, 84, 4), 0xD98F4E, 0x9A5526);
        canvas.Part(Path("M50 4 C76 4 94 16 102 36 C84 26 68 24 50 24 C32 24 16 26 -2 36 C6 16 24 4 50 4 Z", round: 3), 0xF4F7FC, 0x8FA2C2);
    }));
}
