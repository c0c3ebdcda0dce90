using static Engine.Finish;

namespace Art;

/// <summary>A tire taller than the garage under it.</summary>
sealed class TireServiceModel() : BuildingModel("tire service")
{
    static readonly Sign Title = SignPainter.Word("TIRES", 2.6f, .8f, SignColors.Green);
    static readonly Finish Green = 0x2F7A4B;

    public override Color Accent => Color.Hex(0x2F7A4B);
    protected override Finish Pad => 0xB1AEB2;
    protected override Sign Promise => SignPainter.Word("TIRES", 3, 1, SignColors.Green);
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.4f, -4.4f, scale: 1.1f))
            House(lot);
        lot.Add(Street.Cone, -5.3f, -1.4f);
        lot.Add(Street.Bin(Green), 4.9f, -2.2f);
    }

    /// <summary>Piles of tires in all sizes, none of them yours.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var (x, z, count) in new[] { (-2.8f, -.8f, 5), (-1.2f, -1.1f, 3), (-2.4f, 1, 2), (2.9f, -.9f, 4) })
            for (var i = 0; i < count; i++)
                mesh.Cylinder(new(x + i % 2 * .1f, i * .42f, z), .72f, .38f, i == 1 ? 0xFFFFFF : 0x33343C, sides: 12, bevel: 0)
                    .Panel(Side.Lying(new(x + i % 2 * .1f, i * .42f + .38f, z), .7f, .7f), 0xFFC62E, .35f);
        Street.Tire(mesh, .6f, 0, 1.6f, 1, .5f);
        mesh.Person(14, Move.Sit, .6f, 1.9f, 190);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.2f;
        mesh.House(7.4f, 4.2f, height, 0xE9ECF2, Green, 0x9AA3B2, 0x4A505E);
        using (mesh.At(z: 2.1f))
            mesh.Gate(-1.5f, 2.9f, 2.5f, Green).Window(1.95f, 1, 1.7f, 1)
                .Board(Title, 1.95f, 2.25f, .12f, 0x1E5A34, .1f, legs: false);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .8f, height, .3f), new(.5f, .5f, 1.1f), 0x59606E, .06f, new(1, .5f));
        using (mesh.At(0, height + 1.85f, .3f, turn: 90))
            lot.Emblem(Wheel);
        mesh.AirUnit(-2.8f, height + .02f, -.9f, .9f);
        for (var i = 0; i < 4; i++)
        {
            Street.Tire(mesh, 4.3f, i * .27f, .9f);
            if (i < 3)
                Street.Tire(mesh, 4.35f, i * .27f, 0);
        }
    }

    /// <summary>Stands upright and rolls along Z.</summary>
    static void Wheel(MeshBuilder mesh)
    {
        Finish rubber = 0x32333C, tread = 0x25262D;
        mesh.Axle(default, 1.68f, .95f, rubber, 26, .2f);
        for (var i = 0; i < 20; i++)
            using (mesh.At(pitch: i * 18))
                foreach (var side in new[] { -1, 1 })
                    mesh.Box(new(side * .25f, 1.6f, side * .06f), new(.44f, .17f, .26f), tread, .03f);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .47f, roll: -90 * side))
            {
                mesh.Lathe(default, [(1.32f, .005f), (1.28f, .03f)], [0xE8ECF2], 24, Caps.Top, cap: rubber);
                mesh.Lathe(default, [(1.04f, 0), (1, .08f), (.84f, .08f), (.74f, .01f)], [Satin(0xFFC62E)], 20, Caps.Top, cap: Satin(0xE8A81E));
                for (var i = 0; i < 5; i++)
                    using (mesh.At(turn: i * 72))
                        mesh.Box(new(0, .0f, -.48f), new(.24f, .1f, .62f), Satin(0xFFD84A), .03f);
                mesh.Cylinder(new(0, 0, 0), .3f, .17f, Satin(0xE8ECF2), .24f, 12);
            }
    }
}
