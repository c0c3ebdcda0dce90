using System.Numerics;
using SkiaSharp;
using static Art.Inking;

namespace Art;

partial class Surfaces
{
    /// <summary>Thin lights that fly out of the middle of a square, as whoever goes fast sees them.</summary>
    public static Sprite Streaks(float size) => Shelf.Get(size, () => new(size, size, canvas =>
    {
        var (random, middle) = (new Random(3), new Vector2(size / 2));
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 90; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            var from = size * (.17f + random.NextSingle() * .25f);
            var to = from + size * (.05f + random.NextSingle() * .15f);
            var half = new Vector2(-sin, cos) * (2 + from * .004f + random.NextSingle() * 3);
            Vector2 a = middle + new Vector2(cos, sin) * from, b = middle + new Vector2(cos, sin) * to;
            paint.Shader = SKShader.CreateLinearGradient(new(a.X, a.Y), new(b.X, b.Y),
                [Tone(0xFFFFFF, 0), Tone(i % 3 == 0 ? 0xFFE4B8u : 0xD8F4FFu, .8f), Tone(0xFFFFFF, 0)], SKShaderTileMode.Clamp);
            using var streak = Shape.Path($"M{a.X} {a.Y} L{b.X + half.X} {b.Y + half.Y} L{b.X - half.X} {b.Y - half.Y} Z");
            canvas.DrawPath(streak, paint);
        }
    }) { Detail = .6f });
}
