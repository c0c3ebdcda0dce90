using SkiaSharp;
using static Engine.Finish;

namespace Art;

/// <summary>Chargers under a roof of solar panels.</summary>
sealed class ChargingStationModel() : BuildingModel("charging station")
{
    static readonly Sign Bolt = SignPainter.Paint(1.8f, 1.8f, PaintBolt);
    static readonly Finish White = 0xFFFFFF, Green = 0x1FBF63;

    public override Color Accent => Color.Hex(0x1FBF63);
    protected override Finish Pad => 0xB8B2B0;
    protected override Sign Promise => SignPainter.Word("CHARGING", 3.6f, 1, SignColors.Green);
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.1f))
        {
            Lounge(lot.Mesh);
            using (lot.Mesh.At(0, 4.3f, -.9f, scale: 1.25f))
                lot.Emblem(Battery);
        }
        // Each charger stands on the line between two bays.
        foreach (var line in new[] { -1, 0, 1 })
            using (lot.At(Parking.Line(line), Parking.Middle, scale: .8f))
                Charger(lot.Mesh);
    }

    /// <summary>The emblem on the roof: a battery, always full.</summary>
    static void Battery(MeshBuilder mesh) => mesh
        .Cylinder(default, 1.02f, .45f, Satin(0x25304C), sides: 22, bevel: .1f).Cylinder(new(0, .4f, 0), 1, 1.7f, Satin(Green), sides: 22)
        .Cylinder(new(0, 2.05f, 0), 1.02f, .3f, Satin(0xFFC62E), sides: 22, bevel: .1f).Cylinder(new(0, 2.3f, 0), .4f, .3f, Satin(0xE8ECF2), sides: 14)
        .Board(Bolt, 0, .3f, 1.02f, 0x13964A, .14f, legs: false);

    /// <summary>A car is charged by bicycle: eleven hours on the pedals are good for a mile.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Parked(Cars.Hatchback, 0xFFFFFF, -1.9f, .2f, 195).Person(9, Move.Ride, 2.3f, .4f, 200, .25f);
        using (mesh.At(2.3f, 0, .4f, turn: 20))
            mesh.Box(new(0, 0, 0), new(.5f, .75f, .7f), 0x39404F).Axle(new(0, .6f, .9f), .6f, .22f, 0x1FBF63, 12, cap: 0xFFE24A);
        mesh.Tube([new(1.9f, .3f, 1.4f), new(1.3f, .08f, 2.7f), new(.3f, .08f, 2.3f), new(.6f, .08f, 1.2f), new(-.2f, .1f, .6f), new(-.9f, .8f, .5f)], .09f,
            0xFF7A2E, sides: 5);
    }

    /// <summary>Where one waits: benches and a snack machine under the panels.</summary>
    static void Lounge(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, -1.9f), new(10, 2.5f, .3f), 0xF4F6FA);
        mesh.Box(new(0, .5f, -1.86f), new(10.02f, .3f, .3f), Satin(Green), .02f);
        foreach (var x in new[] { -2.5f, 2.4f })
            Street.Bench.AddTo(mesh, x, -.9f);
        foreach (var (x, finish) in new (float, Finish)[] { (-.55f, 0xE8392F), (.6f, 0x2E8BFF) })
        {
            mesh.Box(new(x, 0, -1.2f), new(1, 2.1f, .8f), Satin(finish), .08f);
            mesh.Panel(Side.Upright(new(x - .1f, .7f, -.8f), .64f, 1.15f), Lamp(0xFFF6D8), .06f);
        }
        Canopy(mesh);
    }

    static void Canopy(MeshBuilder mesh)
    {
        foreach (var x in new[] { -4.6f, 0, 4.6f })
        {
            mesh.Box(new(x, 0, -1.5f), new(.34f, 4.1f, .34f), 0xF4F6FA);
            mesh.Tube([new(x, 2.6f, -1.5f), new(x, 3.7f, .6f)], .1f, 0xF4F6FA);
        }
        using (mesh.At(0, 4, -.6f, pitch: -14))
        {
            mesh.Slab(-5.4f, 5.4f, -2, 2, -.12f, .22f, .15f, Satin(0xE8ECF2));
            for (var column = 0; column < 6; column++)
                for (var row = 0; row < 2; row++)
                {
                    float x = column * 1.76f - 4.4f, z = row * 1.9f - .95f;
                    mesh.Box(new(x, .08f, z), new(1.66f, .08f, 1.8f), Glass(0x27509A));
                    foreach (var share in new[] { -.28f, .28f })
                        mesh.Flat(Side.Lying(new(x + share, .165f, z), .03f, 1.74f), 0x5E8AD0);
                    mesh.Flat(Side.Lying(new(x, .166f, z), 1.6f, .03f), 0x5E8AD0);
                }
        }
    }

    static void Charger(MeshBuilder mesh)
    {
        mesh.Slab(-.5f, .5f, -.36f, .36f, 0, .14f, .2f, 0xF7F3EA);
        mesh.Box(new(0, .14f, 0), new(.5f, 1.7f, .48f), Satin(White), .14f);
        mesh.Panel(Side.Upright(new(0, .5f, .24f), .28f, .6f), Neon(0x35E07A), .08f);
        mesh.Panel(Side.Upright(new(0, 1.28f, .24f), .36f, .32f), Lamp(0xB9F3FF), .05f);
        mesh.Tube([new(.2f, 1.2f, .2f), new(.28f, 1.1f, .36f), new(.26f, .5f, .4f), new(.1f, .4f, .26f)], .05f, Green, sides: 5);
    }

    static void PaintBolt(SKCanvas canvas)
    {
        SignPainter.Ground(canvas, 180, SignColors.Green);
        using var bolt = SKPath.ParseSvgPathData("M104 16 L40 104 L82 104 L70 164 L140 72 L95 72 Z");
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = SignPainter.Ink(SignColors.Green.Outline),
            Style = SKPaintStyle.Stroke, StrokeWidth = 14, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(bolt, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = SignPainter.Ink(Color.Hex(0xFFF27A));
        canvas.DrawPath(bolt, paint);
    }
}
