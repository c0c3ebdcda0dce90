using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Burgers over the counter, and one on the roof that can be seen from the county line.</summary>
sealed class BurgersModel() : BuildingModel("burgers")
{
    static readonly Sign Pole = SignPainter.Word("BURGERS", 2.6f, 1, SignColors.Yellow);
    static readonly Finish Red = 0xE8392F, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0xE8392F);
    protected override Finish Pad => 0xDDA678;
    protected override Sign Promise => SignPainter.Word("BURGERS", 3.4f, 1, SignColors.Yellow);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-1.2f, -4.7f, scale: 1.05f))
            House(lot);
        lot.Add(Street.Table(Red, White), 4.3f, -4.6f);
        using (lot.At(4.2f, -6.5f))
            lot.Mesh.Totem(Pole, 2.6f, 0xC9211E);
        lot.Add(Street.Bin(Red), 3.3f, -2.1f);
    }

    /// <summary>A man, a grill and his first customer.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Flat(Side.Lying(new(2, .02f, 1), 3.2f, 3.2f), 0xFFFFFF);
        for (var i = 0; i < 16; i++)
            if ((i + i / 4) % 2 == 0)
                mesh.Flat(Side.Lying(new(.8f + i % 4 * .8f, .04f, i / 4 * .8f - .2f), .8f, .8f), 0xE8392F);
        mesh.Cylinder(new(-2, 0, 1.2f), .4f, .6f, 0x59606E, .1f, 6).Cylinder(new(-2, .55f, 1.2f), .5f, .5f, 0x2B2C33, .95f, 12, cap: Finish.Lamp(0xFF7A1E));
        foreach (var x in new[] { -2.35f, -1.65f })
            mesh.Cylinder(new(x, 1.05f, 1.2f), .28f, .12f, 0x6A3A22, sides: 8);
        mesh.Person(Crowd.Drivers[10] with { Hat = Hat.Toque, HatColor = 0xFFFFFF }, Move.Serve, -2, -.3f).Person(3, Move.Cheer, 2, .6f, 215);
        Animals.Dog.AddTo(mesh, -.6f, 2.9f, -20, .9f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.4f, 4.4f, 3.2f, 0xFFE3A8, 0xE8452F, 0xD9A066);
        using (mesh.At(z: 2.2f))
            mesh.Hatch(-.3f, 4.1f, 0x7A3B22, White)
                .Awning(-3, 2.4f, 3.05f, .75f, .2f, Red, White)
                .Door(3.05f, 0xE8452F, .8f);
        using (mesh.At(-.1f, 3.25f, -.3f, scale: 1.75f))
            lot.Emblem(Burger);
        mesh.AirUnit(2.8f, 3.22f, -1.2f, .8f);
    }

    static void Burger(MeshBuilder mesh)
    {
        Finish bun = Satin(0xF0A144), crust = Satin(0xD98A35);
        mesh.Lathe(default, [(.8f, 0), (.95f, .06f), (.98f, .2f), (.9f, .3f)], [crust, bun], 20, Caps.Top);
        mesh.Loft([Ring.Shape(.3f, 24, i => 1.06f + i % 2 * .1f), Wavy(Ring.Shape(.38f, 24, i => 1.1f + i % 2 * .1f))], [Satin(0x7BC943)], cap: Satin(0x8FDB50));
        mesh.Lathe(new(0, .4f, 0), [(.95f, 0), (1.03f, .06f), (1.03f, .2f), (.95f, .26f)], [Satin(0x6E3A22), Satin(0x7C4327)], 20);
        using (mesh.At(y: .665f, turn: 45))
            mesh.Loft([Ring.Rectangle(0, -.82f, .82f, -.82f, .82f, .05f, 1), Ring.Rectangle(.06f, -.82f, .82f, -.82f, .82f, .05f, 1)], [Satin(0xFFC81E)]);
        mesh.Lathe(new(0, .73f, 0), [(.96f, 0), (1, .06f)], [Satin(0xE6402C)], 20);
        mesh.Lathe(new(0, .79f, 0), [(.92f, 0), (1.03f, .08f), (1, .28f), (.82f, .5f), (.5f, .66f), (.15f, .72f)],
            [crust, bun, bun, Satin(0xF5AE55), Satin(0xF8B862)], 22, Caps.Top);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var radius = .18f + .62f * MathF.Sqrt(i / 16f);
            mesh.Rock(new(cos * radius, 1.55f - .36f * radius * radius, sin * radius), new(.08f, .05f, .05f), 0xFFF3D6, i, 0, 0);
        }
    }

    static Vector3[] Wavy(Vector3[] ring)
    {
        for (var i = 1; i < ring.Length; i += 2)
            ring[i].Y += .1f;
        return ring;
    }
}
