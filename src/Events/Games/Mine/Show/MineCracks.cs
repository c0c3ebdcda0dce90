using SkiaSharp;

namespace Events;

/// <summary>The crack in a block, which gets longer from left to right.</summary>
static class MineCracks
{
    const int Steps = 8;
    const float Size = 230;

    static readonly Sprite[] All = [.. Enumerable.Range(1, Steps).Select(step => new Sprite($"crack {step}", new Drawing(Size, Size, canvas => Draw(canvas, step / (float)Steps))))];

    /// <param name="done">The progress, from 0 to 1.</param>
    public static Sprite Of(float done) => All[Math.Clamp((int)(done * Steps), 0, Steps - 1)];

    static void Draw(SKCanvas canvas, float share)
    {
        using var lines = Shape.Path("M6 112 L40 104 L58 122 L92 112 L124 130 L150 122 L196 146 L150 127 L122 138 L94 121 L78 150 L88 176 L70 206 L76 176 L64 150 L76 122 L54 131 L38 113 L6 120 Z "
            + "M92 112 L104 78 L94 56 L122 18 L102 56 L114 78 L100 114 Z M124 130 L160 92 L206 80 L164 98 L132 134 Z");
        using var seen = Shape.Circle(0, 115, 40 + 180 * share);
        canvas.Save();
        canvas.ClipPath(seen, antialias: true);
        canvas.Translate(2, 4);
        canvas.Fill(lines, 0xFFE9A0, .8f);
        canvas.Translate(-2, -4);
        canvas.Fill(lines, 0x4A1E10);
        canvas.Restore();
    }
}
