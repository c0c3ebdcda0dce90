using SkiaSharp;

namespace Events;

/// <summary>What is behind a machine, in windows of any shape.</summary>
static class MachineBackdrops
{
    const int Width = 1320, Height = 2347, Middle = 620;

    /// <summary>Rays around its head.</summary>
    public static Sprite Rays(string name, uint dark, uint light, uint glow, uint night) => Paint(name, canvas =>
    {
        canvas.Clear(Inking.Tone(dark, 1));
        for (var i = 0; i < 16; i++)
        {
            var (turn, half) = (i * MathF.Tau / 16 + .1f, MathF.PI / 32);
            using var ray = Shape.Path($"M{Width / 2} {Middle} L{X(turn - half)} {Y(turn - half)} L{X(turn + half)} {Y(turn + half)} Z");
            canvas.Fill(ray, light, light);
        }
        Shade(canvas, glow, night);

        static string X(float turn) => $"{Width / 2 + MathF.Cos(turn) * 3000:0}";
        static string Y(float turn) => $"{Middle + MathF.Sin(turn) * 3000:0}";
    });

    /// <summary>Velvet in folds.</summary>
    public static Sprite Curtain(string name, uint dark, uint light, uint glow, uint night) => Paint(name, canvas =>
    {
        using var paint = new SKPaint();
        for (var x = 0; x < Width; x += 3)
        {
            var fold = MathF.Pow(.5f + .5f * MathF.Sin(x * .027f + MathF.Sin(x * .009f) * 1.3f), 1.4f);
            paint.Color = SignPainter.Ink(Color.Lerp(Color.Hex(dark), Color.Hex(light), fold));
            canvas.DrawRect(x, 0, 4, Height, paint);
        }
        Shade(canvas, glow, night);
    });

    /// <summary>More stars than anybody has forms for.</summary>
    public static Sprite Stars(string name, uint top, uint bottom, uint glow, uint night) => Paint(name, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, Width, Height), top, bottom);
        var random = new Random(7);
        for (var i = 0; i < 260; i++)
            canvas.Fill(Shape.Circle(random.Next(Width), random.Next(Height), 1.5f + 4 * MathF.Pow(random.NextSingle(), 5)), 0xFFFFFF, .35f + .6f * random.NextSingle());
        Shade(canvas, glow, night);
    });

    static void Shade(SKCanvas canvas, uint glow, uint night)
    {
        using var light = new SKPaint { IsDither = true, Shader = SKShader.CreateRadialGradient(new(Width / 2, Middle), 900, [Inking.Tone(glow, .6f), Inking.Tone(glow, 0)], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, Width, Height, light);
        using var dark = new SKPaint { IsDither = true, Shader = SKShader.CreateRadialGradient(new(Width / 2, Middle + 150), 1500, [Inking.Tone(night, 0), Inking.Tone(night, .85f)], [.42f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, Width, Height, dark);
    }

    static Sprite Paint(string name, Action<SKCanvas> paint) => new($"{name} backdrop", new Drawing(Width, Height, paint) { Detail = .5f });
}
