using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Gumbo { get; } = Draw(canvas =>
    {
        var bowl = Path("M7 46 C7 72 22 82 34 85 V92 H66 V85 C78 82 93 72 93 46 Z", round: 3);
        canvas.Tube(Path("M58 42 L82 10"), 8, 0xE9B66A);
        canvas.Part(bowl, 0x5CD6CC, 0x1E8C88);
        canvas.Gleam(bowl, 6, 10);
        canvas.Part(Oval(50, 46, 43, 17), 0xFFF6DC, 0xF3DDA6, outline: 4, bevel: 2);
        canvas.Fill(Oval(50, 46, 36, 12), 0xC8501E, 0xF08A2E);
        canvas.Line(Path("M28 48 C26 39 40 37 41 45"), 6, 0xFFC2A8);
        canvas.Fill(Circle(54, 49, 4.5f), 0x8FDC4A);
        canvas.Fill(Circle(67, 44, 4), 0x8FDC4A);
    });
}
