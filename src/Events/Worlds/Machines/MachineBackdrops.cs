using SkiaSharp;

namespace Events;

/// <summary>What is behind a machine.</summary>
/// <param name="Lying">For a window that lies, where the machine stands at the left.</param>
public sealed record MachineBackdrop(Sprite Standing, Sprite Lying);

/// <summary>Paints the backdrops, which all shine around the machine's head.</summary>
static class MachineBackdrops
{
    static readonly Wall Standing = new(1320, 2347, new(660, 620)), Lying = new(2934, 1650, new(750, 460));

    /// <summary>Rays around the machine's head.</summary>
    public static MachineBackdrop Rays(string name, uint dark, uint light, uint glow, uint night) => Paint(name, (canvas, wall) =>
    {
        canvas.Clear(Inking.Tone(dark, 1));
        for (var i = 0; i < 16; i++)
        {
            var (turn, half) = (i * MathF.Tau / 16 + .1f, MathF.PI / 32);
            using var ray = Shape.Path($"M{wall.Head.X} {wall.Head.Y} L{X(turn - half)} {Y(turn - half)} L{X(turn + half)} {Y(turn + half)} Z");
            canvas.Fill(ray, light, light);
        }
        Shade(canvas, wall, glow, night);

        string X(float turn) => $"{wall.Head.X + MathF.Cos(turn) * 3000:0}";
        string Y(float turn) => $"{wall.Head.Y + MathF.Sin(turn) * 3000:0}";
    });

    /// <summary>Velvet in folds.</summary>
    public static MachineBackdrop Curtain(string name, uint dark, uint light, uint glow, uint night) => Paint(name, (canvas, wall) =>
    {
        using var paint = new SKPaint();
        for (var x = 0; x < wall.Width; x += 3)
        {
            var fold = MathF.Pow(.5f + .5f * MathF.Sin(x * .027f + MathF.Sin(x * .009f) * 1.3f), 1.4f);
            paint.Color = SignPainter.Ink(Color.Lerp(Color.Hex(dark), Color.Hex(light), fold));
            canvas.DrawRect(x, 0, 4, wall.Height, paint);
        }
        Shade(canvas, wall, glow, night);
    });

    /// <summary>More stars than anybody has forms for.</summary>
    public static MachineBackdrop Stars(string name, uint top, uint bottom, uint glow, uint night) => Paint(name, (canvas, wall) =>
    {
        canvas.Fill(Shape.Box(0, 0, wall.Width, wall.Height), top, bottom);
        var random = new Random(7);
        for (var i = 0; i < 260; i++)
            canvas.Fill(Shape.Circle(random.Next(wall.Width), random.Next(wall.Height), 1.5f + 4 * MathF.Pow(random.NextSingle(), 5)), 0xFFFFFF, .35f + .6f * random.NextSingle());
        Shade(canvas, wall, glow, night);
    });

    static void Shade(SKCanvas canvas, Wall wall, uint glow, uint night)
    {
        using var light = new SKPaint { IsDither = true, Shader = SKShader.CreateRadialGradient(wall.Head, 900, [Inking.Tone(glow, .6f), Inking.Tone(glow, 0)], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, wall.Width, wall.Height, light);
        using var dark = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateRadialGradient(
                wall.Head + new SKSize(0, 150), wall.Width > wall.Height ? 2400 : 1500,
                [Inking.Tone(night, 0), Inking.Tone(night, .85f)], [.42f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, wall.Width, wall.Height, dark);
    }

    static MachineBackdrop Paint(string name, Action<SKCanvas, Wall> paint)
    {
        return new(Hang($"{name} backdrop", Standing), Hang($"{name} backdrop, lying", Lying));

        Sprite Hang(string name, Wall wall) => new(name, new Drawing(wall.Width, wall.Height, canvas => paint(canvas, wall)) { Detail = .5f });
    }

    /// <param name="Head">Where the machine's head is.</param>
    sealed record Wall(int Width, int Height, SKPoint Head);
}
