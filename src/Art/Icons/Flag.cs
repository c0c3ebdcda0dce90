using SkiaSharp;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Flag { get; } = Draw(canvas =>
    {
        canvas.Part(Box(18, 8, 9, 86, 4), 0xE8EDF8, 0x9FAFC9, outline: 5);
        var cloth = Path("M27 14 C44 6 56 24 88 14 V58 C56 68 44 50 27 58 Z");
        canvas.Outline(cloth, 5);
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        canvas.Fill(Box(0, 0, 100, 100), 0xFFFFFF);
        for (var y = 0; y < 5; y++)
            for (var x = y % 2; x < 6; x += 2)
                canvas.Fill(Box(27 + x * 11, 8 + y * 12, 11, 12), 0x2A3354);
        canvas.Fill(Path("M44 0 H60 V100 H44 Z"), 0x1B2545, .12f);
        canvas.Restore();
    });
}
