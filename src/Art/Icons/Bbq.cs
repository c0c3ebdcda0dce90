using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Bbq { get; } = Draw(canvas => canvas.Turned(-35, 50, 50, () =>
    {
        foreach (var y in new[] { 42, 58 })
            canvas.Part(Circle(92, y, 9), 0xFFFFFF, 0xE0D4C0, outline: 5);
        canvas.Part(Box(60, 44, 32, 12, 4), 0xFFFFFF, 0xE0D4C0, outline: 5, bevel: 2);
        canvas.Part(Oval(38, 50, 36, 30), 0xD8743A, 0x8A3418);
        canvas.Fill(Oval(30, 40, 16, 9), 0xF09A58, .8f);
    }));
}
