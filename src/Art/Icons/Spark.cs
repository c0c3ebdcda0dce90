using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Spark { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M50 2 C58 22 84 34 84 62 C84 84 68 96 50 96 C32 96 16 84 16 62 C16 46 26 40 30 26 C38 32 40 38 40 44 C48 34 52 20 50 2 Z"), 0xFF9A2E, 0xE8392F);
        canvas.Fill(Path("M50 46 C56 56 68 62 68 76 C68 86 60 92 50 92 C40 92 32 86 32 76 C32 66 46 60 50 46 Z"), 0xFFF27A, 0xFFC62E);
    });
}
