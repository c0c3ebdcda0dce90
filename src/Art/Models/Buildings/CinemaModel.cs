using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Art;

/// <summary>A lit marquee under a bucket of popcorn.</summary>
sealed class CinemaModel() : BuildingModel("cinema")
{
    static readonly Sign Title = SignPainter.Word("CINEMA", 4.4f, 1.25f, SignColors.Red with { Letters = Color.Hex(0xFFE27A) });
    static readonly Sign Program = SignPainter.Paint(5, .95f, PaintProgram);
    static readonly Sign Poster = SignPainter.Paint(.9f, 1.3f, PaintPoster);
    static readonly Finish Wine = 0xA8294E;

    public override Color Accent => Color.Hex(0xA8294E);
    protected override Finish Pad => 0xB3A2AE;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f, scale: 1.04f))
            House(lot);
    }

    /// <summary>A bedsheet, and a full house.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 2.5f, 0, -1.6f), new(.16f, 3.2f, .16f), 0x8A5F3E, 0);
        mesh.Box(new(0, .7f, -1.55f), new(4.9f, 2.4f, .06f), 0xFFFFFF).Flat(Side.Upright(new(0, .9f, -1.5f), 4.3f, 2), Finish.Sign(0x58B8F0));
        mesh.Panel(Side.Upright(new(1.1f, 1.8f, -1.5f), .8f, .8f), Finish.Sign(0xFFE24A), .4f)
            .Triangle(new(-2.15f, .9f, -1.47f), new(1.4f, .9f, -1.47f), new(-.6f, 2.4f, -1.47f), Finish.Sign(0xE8703A));
        mesh.Box(new(0, 0, 2.6f), new(4.2f, .5f, .8f), 0xA8294E, .12f).Person(7, Move.Sit, -.8f, 2.5f, 0).Person(2, Move.Sit, .7f, 2.5f, 0);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.9f;
        mesh.House(9.6f, 4.4f, height, Wine, 0xFFC93A, 0xB98A98, 0x5E2236);
        using (mesh.At(z: 2.2f))
        {
            foreach (var x in new[] { -1.2f, 0, 1.2f })
                mesh.Door(x, 0x7A1C38, .95f, 2);
            foreach (var x in new[] { -3.6f, -2.5f, 2.5f, 3.6f })
                mesh.Board(Poster, x, .85f, .1f, 0xFFC93A, .1f, legs: false);
            // The marquee reaches out over the doors.
            mesh.Slab(-2.75f, 2.75f, -.1f, .9f, 2.8f, 1, .25f, Satin(0xFFF4DF), .08f);
            mesh.Board(Program, 0, 2.88f, .93f, 0xFFC93A, .1f, legs: false);
            mesh.Bulbs(new(0, 2.8f, 1), 5.3f, 1, 9, 2);
        }
        mesh.Board(Title, -1.6f, height + .7f, 1.7f, 0x8E1512, .35f).Bulbs(new(-1.6f, height + .6f, 1.76f), 4.6f, 1.45f, 8, 3);
        using (mesh.At(2.9f, height + .02f, .2f, roll: 5))
            lot.Emblem(Popcorn);
    }

    static void Popcorn(MeshBuilder mesh)
    {
        const int stripes = 16;
        Vector3[] low = Ring.Circle(0, .85f, stripes), high = Ring.Circle(2, 1.25f, stripes);
        for (var i = 0; i < stripes; i++)
        {
            var next = (i + 1) % stripes;
            mesh.Quad(low[i], high[i], high[next], low[next], Satin(i % 2 == 0 ? 0xE8392F : 0xFFFFFF));
        }
        mesh.Lathe(new(0, 1.92f, 0), [(1.22f, 0), (1.32f, .04f), (1.32f, .14f), (1.15f, .16f)], [Satin(0xFFFFFF)], stripes, Caps.None);
        var random = new Random(3);
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var radius = 1.1f * MathF.Sqrt(i / 34f);
            var size = .24f + random.NextSingle() * .08f;
            mesh.Rock(new(cos * radius, 2.62f - radius * radius * .48f, sin * radius), new(size, size * .9f, size),
                i % 3 == 0 ? 0xFFE27A : 0xFFF6D8, i, .3f, i % 2);
        }
    }

    static void PaintProgram(SKCanvas canvas)
    {
        canvas.DrawColor(SignPainter.Ink(Color.Hex(0xFFFBEE)));
        var letters = new SignColors(default, default, Color.Hex(0xD0271E), Color.Hex(0xFFFBEE));
        SignPainter.Text(canvas, "TONIGHT: THE LAST TANK", 250, 30, 470, 40, letters);
        SignPainter.Text(canvas, "A ROAD MOVIE WITH FREE PARKING", 250, 70, 440, 28, letters with { Letters = Color.Hex(0x25306E) });
    }

    static void PaintPoster(SKCanvas canvas)
    {
        SignPainter.Ground(canvas, 130, new(Color.Hex(0x25306E), Color.Hex(0xFF8A4A), default, default));
        using var paint = new SKPaint { IsAntialias = true, Color = SignPainter.Ink(Color.Hex(0xFFE27A)) };
        canvas.DrawCircle(45, 66, 24, paint);
        paint.Color = SignPainter.Ink(Color.Hex(0x1B2545));
        using var road = SKPath.ParseSvgPathData("M38 74 H52 L84 136 H6 Z");
        canvas.DrawPath(road, paint);
        SignPainter.Text(canvas, "TANK", 45, 22, 78, 30, SignColors.Red);
    }
}
