using SkiaSharp;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Gem { get; } = Draw(canvas =>
    {
        var stone = Path("M28 16 H72 L94 43 L50 91 L6 43 Z", round: 5);
        canvas.Outline(stone);
        canvas.Save();
        canvas.ClipPath(stone, SKClipOperation.Intersect, true);
        canvas.Fill(Path("M0 0 H100 V100 H0 Z"), 0x2FB4FF);
        canvas.Fill(Path("M28 10 L6 43 H32 Z"), 0x9BE7FF);
        canvas.Fill(Path("M28 10 H50 L32 43 Z"), 0xD6F8FF);
        canvas.Fill(Path("M50 10 L32 43 H68 Z"), 0x7FDDFF);
        canvas.Fill(Path("M50 10 H72 L68 43 Z"), 0x4CC6FF);
        canvas.Fill(Path("M72 10 L94 43 H68 Z"), 0x1E96F0);
        canvas.Fill(Path("M6 43 H32 L50 91 Z"), 0x54CBFF);
        canvas.Fill(Path("M32 43 H68 L50 91 Z"), 0x25A4F8);
        canvas.Fill(Path("M68 43 H94 L50 91 Z"), 0x0F6FD6);
        canvas.Restore();
        canvas.Fill(Star(33, 30, 9, 3), 0xFFFFFF);
    });
}
