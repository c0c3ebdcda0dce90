using SkiaSharp;
using static Engine.Finish;

namespace Art;

/// <summary>Two pumps between the cars, the shop behind under a wide canopy.</summary>
sealed class GasStationModel() : BuildingModel("gas station")
{
    static readonly Sign Title = SignPainter.Word("GAS", 4.9f, 1.75f, SignColors.Red);
    static readonly Sign Prices = SignPainter.Paint(1.7f, 2.5f, PaintPrices);
    static readonly Finish Red = 0xF23B32, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0xE8392F);
    protected override Finish Pad => 0xA3A1A8;
    protected override Sign Promise => Title;
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -2.75f))
        {
            using (lot.Mesh.At(z: -2.2f))
                Shop(lot.Mesh);
            using (lot.Mesh.At(z: .9f))
                Canopy(lot.Mesh);
            using (lot.Mesh.At(2.9f, 5, 1.2f, turn: 12))
                lot.Emblem(Can);
        }
        foreach (var x in new[] { Parking.Line(-1), Parking.Line(1) })
            using (lot.At(x, Parking.Middle - .3f, 90))
                Pump(lot.Mesh);
        using (lot.At(5, -5.4f))
            lot.Mesh.Totem(Prices, 1.5f, 0xC9211E);
        lot.Add(Street.Barrel(0x2E8BFF), -5.2f, -2.7f);
        lot.Add(Street.Barrel(Red), -5.3f, -1.9f);
        lot.Add(Street.Bin(0x2FA84F), 5.3f, -3.2f);
    }

    /// <summary>Barrels, crates and tires: all that a gas station needs but for the pumps.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        Street.Crates.AddTo(mesh, -.3f, 0, -10, 1.25f);
        foreach (var (x, z, paint) in new[] { (-3.1f, -.9f, 0x2E8BFF), (-2.4f, .1f, 0xFFC62E), (-3.4f, .4f, 0xE8392F) })
            Street.Barrel(paint).AddTo(mesh, x, z, scale: 1.35f);
        Street.TirePile.AddTo(mesh, 3.1f, -1.4f, 30, 1.25f);
        Animals.Dog.AddTo(mesh, -1.2f, 2.4f, 20);
    }

    static void Shop(MeshBuilder mesh)
    {
        mesh.House(8.4f, 3.6f, 3.1f, 0xFFF4DF, 0xE8392F, 0xC9B9A6);
        using (mesh.At(z: 1.8f))
            mesh.Door(-1, 0xE8392F, 1.1f).Window(1.6f, .95f, 2.6f, 1.2f).Window(-3, .95f, 1.5f, 1.2f);
        mesh.AirUnit(2.8f, 3.12f, -.5f).AirUnit(1.4f, 3.12f, -.8f, .8f);
    }

    static void Canopy(MeshBuilder mesh)
    {
        const float height = 4.1f;
        foreach (var x in new[] { -2.9f, 2.9f })
            mesh.Box(new(x, 0, -.5f), new(.42f, height, .42f), 0xF4F6FA)
                .Box(new(x, 0, -.5f), new(.64f, .55f, .64f), 0xFFC62E, .08f);
        mesh.Slab(-4.3f, 4.3f, -1.65f, 1.65f, height, .3f, .5f, 0xD8DCE4);
        mesh.Slab(-4.5f, 4.5f, -1.85f, 1.85f, height + .22f, .26f, .6f, Satin(White));
        mesh.Slab(-4.46f, 4.46f, -1.81f, 1.81f, height + .48f, .3f, .6f, Satin(Red));
        mesh.Slab(-4.5f, 4.5f, -1.85f, 1.85f, height + .74f, .16f, .6f, Satin(White), .06f);
        foreach (var x in new[] { -2.2f, 0, 2.2f })
            mesh.Box(new(x, height - .05f, .9f), new(1.1f, .08f, .34f), Lamp(0xFFF6D8));
        mesh.Board(Title, -1.3f, height + 1, .9f, 0xC9211E, .35f);
    }

    internal static void Can(MeshBuilder mesh)
    {
        Finish yellow = Satin(0xFFC62E), dark = 0x39404F;
        mesh.Extrude([new(-.9f, 0), new(.9f, 0), new(.9f, 2), new(-.45f, 2), new(-.9f, 1.55f)], -.42f, .42f, yellow, .14f, yellow.Shade(.92f));
        mesh.Tube([new(-.2f, 1.95f, 0), new(-.1f, 2.35f, 0), new(.6f, 2.35f, 0), new(.7f, 1.95f, 0)], .1f, Satin(Red));
        mesh.Tube([new(-.6f, 1.7f, 0), new(-.9f, 2.05f, 0)], .2f, dark, sides: 8)
            .Tube([new(-.85f, 2, 0), new(-1.05f, 2.35f, 0), new(-1.35f, 2.45f, 0)], .1f, dark);
        mesh.Panel(Side.Upright(new(0, .4f, .42f), .8f, .8f), Satin(Red), .4f)
            .Triangle(new(-.35f, 1, .433f), new(.35f, 1, .433f), new(0, 1.6f, .433f), Satin(Red));
    }

    static void Pump(MeshBuilder mesh)
    {
        mesh.Slab(-1.15f, 1.15f, -.24f, .24f, 0, .16f, .3f, 0xF7F3EA);
        mesh.Box(new(0, .16f, 0), new(.7f, 1.3f, .42f), Satin(Red), .1f);
        mesh.Box(new(0, 1.4f, 0), new(.84f, .38f, .48f), Satin(White), .1f);
        mesh.Panel(Side.Upright(new(0, .95f, .21f), .5f, .36f), Lamp(0xB9F3FF), .06f);
        mesh.Panel(Side.Upright(new(0, .4f, .21f), .36f, .4f), Satin(White), .2f);
        mesh.Tube([new(.42f, 1.2f, .1f), new(.68f, 1.15f, .16f), new(.74f, .6f, .2f), new(.6f, .34f, .2f), new(.5f, .66f, .2f)], .045f, 0x2B2C33, sides: 5);
        mesh.Box(new(.5f, .62f, .2f), new(.15f, .42f, .18f), 0x2B2C33);
    }

    static void PaintPrices(SKCanvas canvas)
    {
        SignPainter.Ground(canvas, 250, SignColors.Red);
        SignPainter.Text(canvas, "GAS", 85, 48, 130, 74, SignColors.Red with { Letters = Color.Hex(0xFFE27A) });
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 3; i++)
        {
            paint.Color = SKColors.White;
            canvas.DrawRoundRect(14, 94 + i * 50, 142, 42, 8, 8, paint);
            SignPainter.Text(canvas, new[] { "3.49", "3.79", "4.05" }[i], 85, 115 + i * 50, 120, 38,
                SignColors.Red with { Letters = Color.Hex(i == 2 ? 0x1E7F3Au : 0x2B2C33), Outline = Color.White });
        }
    }
}
