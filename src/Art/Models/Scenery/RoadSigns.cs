using SkiaSharp;

namespace Art;

/// <summary>Signs on posts beside the road, read by those who drive north.</summary>
public static class RoadSigns
{
    static readonly SignColors Black = new(Color.White, Color.White, Color.Hex(0x1B2545), Color.White);

    public static readonly Prop SpeedLimit = OnPost("speed limit", SignPainter.Paint(1, 1.3f, canvas =>
    {
        canvas.DrawColor(SKColors.White);
        Frame(canvas, new(7, 7, 93, 123), 0x1B2545);
        SignPainter.Text(canvas, "SPEED", 50, 27, 70, 24, Black);
        SignPainter.Text(canvas, "LIMIT", 50, 48, 70, 24, Black);
        SignPainter.Text(canvas, "55", 50, 90, 76, 64, Black);
    }));

    public static readonly Prop Cows = OnPost("cows", SignPainter.Paint(1.1f, 1.1f, canvas =>
    {
        canvas.DrawColor(SignPainter.Ink(Color.Hex(0xFFC62E)));
        Frame(canvas, new(7, 7, 103, 103), 0x1B2545);
        // The board hangs on its corner.
        canvas.RotateDegrees(45, 55, 55);
        canvas.Scale(.8f, .8f, 55, 55);
        using var cow = SKPath.ParseSvgPathData(
            "M20 46 L30 34 L27 25 L35 32 L41 25 L42 36 L84 36 Q92 38 91 50 L90 66 L86 50 L84 60 L84 86 H76 L74 64 H48 L46 86 H38 L37 60 L34 50 L24 53 Z");
        using var paint = new SKPaint { IsAntialias = true, Color = SignPainter.Ink(Color.Hex(0x1B2545)) };
        canvas.DrawPath(cow, paint);
    }), roll: 45);

    public static readonly Prop Route = OnPost("route", SignPainter.Paint(1.1f, 1.1f, canvas =>
    {
        SignPainter.Ground(canvas, 110, SignColors.Blue);
        Frame(canvas, new(6, 6, 104, 104), 0xFFFFFF);
        SignPainter.Text(canvas, "HIGHWAY", 55, 28, 84, 22, SignColors.Blue);
        SignPainter.Text(canvas, "18", 55, 69, 84, 62, SignColors.Blue);
    }));

    /// <summary>A hoarding on two posts with lamps below: a shout, and a line of small print.</summary>
    public static Prop Billboard(string shout, string line, SignColors ground, SignColors letters)
    {
        var sign = SignPainter.Paint(4.6f, 2.1f, canvas =>
        {
            SignPainter.Ground(canvas, 210, ground);
            SignPainter.Text(canvas, shout, 230, 70, 410, 100, letters);
            SignPainter.Text(canvas, line, 230, 158, 410, 62, letters);
        });
        return new("billboard", mesh =>
        {
            Finish wood = 0x8A5F3E;
            foreach (var side in new[] { -1, 1 })
            {
                mesh.Box(new(side * sign.Width * .32f, 0, -.2f), new(.3f, 3.4f + sign.Height * .5f, .3f), wood);
                mesh.Tube([new(side * sign.Width * .32f, 3.4f, -.2f), new(side * sign.Width * .32f, 0, -1.8f)], .1f, wood, sides: 5);
            }
            mesh.Board(sign, 0, 3, .12f, 0xFFF4DF, .3f, legs: false);
            mesh.Box(new(0, 2.6f, .4f), new(sign.Width, .1f, .7f), 0x6D7585);
            for (var i = 0; i < 4; i++)
                mesh.Box(new(sign.Width * (i / 3f - .5f) * .8f, 2.7f, .68f), new(.3f, .16f, .16f), Finish.Lamp(0xFFF3C4), .04f);
        });
    }

    static Prop OnPost(string name, Sign sign, float roll = 0) => new(name, mesh =>
    {
        mesh.Box(default, new(.13f, 2.2f, .13f), 0x8A93A6);
        using (mesh.At(0, 2.3f, .1f, roll: roll))
            mesh.Board(sign, 0, -sign.Height / 2, .03f, 0xE6EAF0, .06f, legs: false);
    });

    static void Frame(SKCanvas canvas, SKRect rect, uint color)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = SignPainter.Ink(Color.Hex(color)) };
        canvas.DrawRoundRect(rect, 8, 8, paint);
    }
}
