using System.Numerics;
using Engine;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>Chargers under a roof of solar panels.</summary>
sealed class ChargingStationModel() : BuildingModel("charging station")
{
    static readonly Sign Bolt = SignPainter.Paint(1.8f, 1.8f, PaintBolt);
    static readonly Finish White = 0xFFFFFF, Green = 0x1FBF63;

    public override Color Accent => Color.Hex(0x1FBF63);
    protected override Finish Pad => 0xB8B2B0;

    public override IReadOnlyList<Bay> Bays { get; } =
        [new(3.9f, .9f, Service: true), new(1.3f, .9f, Service: true), new(-1.3f, .9f, Service: true), new(-3.9f, .9f, Service: true)];

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -3.2f))
        {
            Canopy(lot.Mesh);
            foreach (var x in new[] { -3.9f, -1.3f, 1.3f, 3.9f })
                using (lot.Mesh.At(x, z: .9f))
                    Charger(lot.Mesh);
        }
        lot.Add(Street.Bench, 3.4f, 6.1f, 180);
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
        mesh.Board(Bolt, 0, 4.9f, -.9f, 0x13964A);
    }

    static void Charger(MeshBuilder mesh)
    {
        mesh.Slab(-.5f, .5f, -.36f, .36f, 0, .14f, .2f, 0xF7F3EA);
        mesh.Box(new(0, .14f, 0), new(.66f, 1.7f, .48f), Satin(White), .14f);
        mesh.Panel(Side.Upright(new(0, .5f, .24f), .34f, .6f), Neon(0x35E07A), .08f);
        mesh.Panel(Side.Upright(new(0, 1.28f, .24f), .42f, .32f), Lamp(0xB9F3FF), .05f);
        mesh.Tube([new(.32f, 1.2f, .05f), new(.54f, 1.1f, .12f), new(.56f, .5f, .2f), new(.36f, .4f, .24f)], .05f, Green, sides: 5);
    }

    static void PaintBolt(SKCanvas canvas)
    {
        SignPainter.Ground(canvas, 180, SignColors.Green);
        using var bolt = SKPath.ParseSvgPathData("M104 16 L40 104 L82 104 L70 164 L140 72 L95 72 Z");
        using var paint = new SKPaint { IsAntialias = true, Color = SignPainter.Ink(SignColors.Green.Outline), Style = SKPaintStyle.Stroke, StrokeWidth = 14, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(bolt, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = SignPainter.Ink(Color.Hex(0xFFF27A));
        canvas.DrawPath(bolt, paint);
    }
}
