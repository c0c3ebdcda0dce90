using SkiaSharp;
using static Art.Inking;

namespace Art;

// The clock of a parking meter, and the suns above it.
partial class Surfaces
{
    /// <summary>The scale of a parking meter for half an hour. Red, when the time is up.</summary>
    /// <param name="left">Minutes.</param>
    public static Sprite Dial(int left) => Shelf.Get(left, () => new(640, 640, canvas =>
    {
        const int all = 30;
        canvas.Line(Arc(1), 70, Ink);
        canvas.Line(Arc(1), 54, left > 0 ? 0x33427Au : 0x8E3A4Au);
        if (left > 0)
        {
            canvas.Line(Arc((float)left / all), 54, 0x2FA83C);
            canvas.Line(Arc((float)left / all), 30, 0x7CE05A);
        }
        for (var i = 0; i <= 6; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (1 + i / 6f));
            canvas.Fill(Shape.Letters($"{i * 5}", 320 + cos * 186, 334 + sin * 178, 38), i == 6 ? 0xD8343Eu : 0x6A4226u);
        }

        static SKPath Arc(float share) => Shape.Path($"M70 320 A250 250 0 0 1 {320 - 250 * MathF.Cos(share * MathF.PI)} {320 - 250 * MathF.Sin(share * MathF.PI)}");
    }) { Bleed = new(40) });

    /// <summary>Points at zero, to the left.</summary>
    public static Sprite DialHand() => Shelf.Get("hand", () => new(640, 640, canvas => canvas.Part(Shape.Path("M20 320 L98 288 V352 Z", 6), 0xFF6A5C, 0xE0313E, 7, 3)) { Bleed = new(20) });

    public static Sprite NoonSun() => Shelf.Get("noon", () => new(840, 840, canvas =>
    {
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30, 420, 420, () => canvas.Fill(Shape.Path("M394 280 L420 212 L446 280 Z", 8), 0xFFF2A8, .9f));
        using var glow = SKShader.CreateRadialGradient(new(420, 420), 420, [Tone(0xFFF6C0, .95f), Tone(0xFFE890, .3f), Tone(0xFFE890, 0)], [.2f, .5f, 1], SKShaderTileMode.Clamp);
        using var light = new SKPaint { Shader = glow };
        canvas.DrawRect(0, 0, 840, 840, light);
        canvas.Fill(Shape.Circle(420, 420, 108), 0xFFFFF0, 0xFFF0A0);
    }) { Detail = .7f });

    /// <summary>A dashed ring where the second sun was.</summary>
    public static Sprite NoSun() => Shelf.Get("no sun", () => new(840, 840, canvas => canvas.Line(Shape.Circle(420, 420, 108), 8, 0xFFFFFF, 22, 22)) { Detail = 1 });
}
