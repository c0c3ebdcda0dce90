using SkiaSharp;

namespace Offers;

/// <summary>The board outside a sheriff's office, with the notices that it has collected.</summary>
static class SheriffsBoard
{
    public static Scenery Planks { get; } = PosterParts.Panorama("sheriff's board", canvas =>
    {
        canvas.Sky((0x9A5A2C, 0), (0xC07A40, .4f), (0x8A4E24, 1));
        for (var i = -3; i < 15; i++)
        {
            canvas.Fill(Shape.Box(Washes.West, i * 230 - 6, Washes.East - Washes.West, 12), 0x5A2E12, .7f);
            canvas.Fill(Shape.Box(Washes.West, i * 230 + 10, Washes.East - Washes.West, 8), 0xE8A868, .35f);
            // Where one plank ends and the next begins.
            for (var x = Washes.West + (i + 3) * 710 % 1900; x < Washes.East; x += 1900)
            {
                canvas.Fill(Shape.Box(x - 4, i * 230 + 6, 8, 218), 0x5A2E12, .7f);
                foreach (var side in new[] { -44, 44 })
                    canvas.Fill(Shape.Circle(x + side, i * 230 + 115, 13), 0xD8DEEA, 0x6A7488);
            }
        }
        // What hung here before.
        foreach (var (x, y, turn, width) in new[]
        {
            (60f, 480f, -7f, 300f), (980, 420, 6, 300), (40, 1010, 5, 260), (1030, 1060, -6, 260),
            (-790, 620, 4, 280), (-330, 1240, -5, 250), (-1240, 900, 7, 300), (1450, 900, 5, 280), (1880, 540, -4, 300), (2240, 1130, 6, 260),
        })
            canvas.Turned(turn, x + width / 2, y + width * .6f, () =>
            {
                canvas.Fill(Shape.Box(x, y, width, width * 1.2f, 4), 0xE8D0A0, 0xD0B480);
                for (var line = 0; line < 5; line++)
                    canvas.Fill(Shape.Box(x + 36, y + 60 + line * 44, width - 72 - line % 2 * 60, 14, 7), 0x9A7A4A, .5f);
            });
        canvas.Lamp(660, 900, 950, 0xFFE2A0, .75f);
        canvas.Lamp(2010, 820, 950, 0xFFE2A0, .5f);
        using var paint = new SKPaint
        {
            // Wider than high, so that a window that lies is dark only at its edges.
            IsDither = true, Shader = SKShader.CreateRadialGradient(new(1270, 1000), 1700,
                [Inking.Tone(0x2A1004, 0), Inking.Tone(0x2A1004, 0), Inking.Tone(0x2A1004, .7f)], [0, .5f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(2.2f, 1, 1270, 1000)),
        };
        canvas.DrawRect(Washes.West, -Poster.Reach, Washes.East - Washes.West, Poster.Height + 2 * Poster.Reach, paint);
    });

    /// <summary>Paper with torn edges, on two nails.</summary>
    public static Sprite Notice { get; } = new("notice", new(760, 940, canvas =>
    {
        var random = new Random(7);
        var edge = "M0 20";
        for (var x = 40; x <= 760; x += 40)
            edge += $" L{x} {10 + random.Next(14)}";
        for (var y = 60; y <= 940; y += 40)
            edge += $" L{748 + random.Next(12)} {y}";
        for (var x = 720; x >= 0; x -= 40)
            edge += $" L{x} {926 + random.Next(14)}";
        for (var y = 900; y > 20; y -= 40)
            edge += $" L{random.Next(12)} {y}";
        using var paper = Shape.Path(edge + " Z", 5);
        canvas.Shadow(paper, 26, 26, .6f);
        canvas.Fill(paper, 0xFFF0C8, 0xF0D49A);
        canvas.Fill(Shape.Box(110, 250, 540, 480, 8), 0xD8B878, 0xB88A4A);
        canvas.Line(Shape.Box(110, 250, 540, 480, 8), 10, 0x6A3A18);
        foreach (var x in new[] { 60, 700 })
            canvas.Fill(Shape.Circle(x, 52, 17), 0xE6EDF8, 0x6A7488);
    })) { Bleed = new(60) };
}
