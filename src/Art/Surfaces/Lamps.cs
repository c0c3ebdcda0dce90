using SkiaSharp;

namespace Art;

partial class Surfaces
{
    /// <param name="phase">0 to 2: which third of the lamps is dark. Shown in turn, they make the light run round.</param>
    internal static Sprite Lamps(float width, float height, float band, int phase) => Shelf.Get((width, height, band, phase), () => new(width, height, canvas =>
    {
        const float radius = 50;
        using var outer = Shape.Box(0, 0, width, height, radius);
        using var inner = Shape.Box(band, band, width - 2 * band, height - 2 * band, radius - 20);
        canvas.Save();
        canvas.ClipPath(inner, SKClipOperation.Difference, true);
        canvas.Shadow(outer, 14, 14, .45f);
        canvas.Outline(outer, 7.3f);
        canvas.Fill(outer, 0xC9352F, 0x8E1A22, bevel: 6, light: .5f);
        canvas.Restore();
        canvas.Line(inner, 7, Inking.Ink);
        using var middle = Shape.Box(band / 2, band / 2, width - band, height - band, radius - band / 2);
        using var way = new SKPathMeasure(middle, false);
        // As many as can be lit by threes.
        var count = (int)MathF.Round(way.Length / 54 / 3) * 3;
        for (var i = 0; i < count; i++)
        {
            way.GetPosition(way.Length * i / count, out var at);
            var isLit = (i + phase) % 3 != 2;
            using var light = SKShader.CreateRadialGradient(at, 26, [Inking.Tone(0xFFE27A, isLit ? .75f : .2f), Inking.Tone(0xFFB020, 0)], SKShaderTileMode.Clamp);
            using (var glow = new SKPaint { Shader = light })
                canvas.DrawCircle(at, 26, glow);
            using var lamp = Shape.Circle(at.X, at.Y, 9.5f);
            canvas.Fill(lamp, isLit ? 0xFFFDE8u : 0xF2B45Cu, isLit ? 0xFFE27Au : 0xC8742Cu);
        }
    }) { Bleed = new(40), Detail = 1.2f });
}
