using SkiaSharp;
using static Art.Shape;

namespace Art;

partial class Icon
{
    /// <summary>Stands for the game among other programs: the last pump before a long road.</summary>
    public static Sprite Emblem { get; } = Draw(canvas =>
    {
        var frame = Box(6, 6, 88, 88, 21);
        canvas.Outline(frame, 5);
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        canvas.Fill(Box(0, 0, 100, 70), 0x3D52D5, 0xFF8E8A);
        canvas.Fill(Circle(50, 46, 33), 0xFFF3B0, 0xFFB52E);
        canvas.Fill(Path("M0 62 H100 V100 H0 Z"), 0xF7A548, 0xD9742C);
        canvas.Fill(Path("M43 62 H57 L88 100 H12 Z"), 0x5A6080, 0x3A3F58);
        canvas.Restore();
        canvas.Translate(17, 11);
        canvas.Scale(.72f);
        canvas.Draw(Pump!);
    });
}
