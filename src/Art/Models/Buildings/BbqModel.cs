using static Engine.Finish;

namespace Art;

/// <summary>A smokehouse under a joint that feeds a county.</summary>
sealed class BbqModel() : BuildingModel("smokehouse")
{
    static readonly Sign Title = SignPainter.Word("BBQ", 2.9f, 1.15f, SignColors.Red);
    static readonly Finish Brick = 0xA8482E, Timber = 0x5A3426;

    public override Color Accent => Color.Hex(0xB8321E);
    protected override Finish Pad => 0xB89C8C;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.4f, -4.7f, scale: 1.06f))
            House(lot);
        lot.Add(Street.Table(0xE8392F, 0xFFF4DF), 4.8f, -4.2f);
        lot.Add(Street.Barrel(0x59606E), -5.2f, -2.2f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(-1, .5f, .5f), new(2.8f, .5f, 1.3f), 0x2B2C33, .1f, top: Lamp(0xFF7A1E));
        foreach (var x in new[] { -2.2f, .2f })
            foreach (var z in new[] { 0, 1f })
                mesh.Box(new(x, 0, z), new(.14f, .55f, .14f), 0x59606E, 0);
        foreach (var x in new[] { -1.8f, -1, -.2f })
            mesh.Ball(new(x, 1.1f, .5f), new(.32f, .16f, .4f), Satin(0x8A3A1E), 0);
        mesh.Person(Crowd.Drivers[10] with { Hat = Hat.Toque, HatColor = 0xFFFFFF }, Move.Serve, -1, -.8f).Person(13, Move.Cheer, 2, 1.1f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.8f, 4.2f, 3.1f, Brick, Timber, 0x8A6A58, 0x6A4A3C);
        using (mesh.At(z: 2.1f))
        {
            for (var i = 0; i < 9; i++)
                for (var row = 0; row < 4; row++)
                    if ((i * 7 + row * 5) % 4 == 0)
                        mesh.Flat(Side.Upright(new(i * .8f - 3.3f + row % 2 * .3f, .5f + row * .62f, .012f), .62f, .26f), 0xC8684A);
            mesh.Hatch(-.9f, 3, Timber, 0xFFF4DF).Awning(-3, 1.2f, 2.97f, .75f, .2f, 0xE8392F, 0xFFF4DF).Door(2.8f, 0xFFC62E, .9f, 1.95f);
        }
        mesh.Board(Title, -2.1f, 3.75f, 1.8f, 0x8E1512, .3f);
        using (mesh.At(1.4f, 4.3f, .2f, scale: 2.25f, pitch: -12, roll: 22))
            lot.Emblem(Joint);
        mesh.Box(new(3.1f, 2.8f, -1.1f), new(.9f, 2.4f, .9f), Brick.Shade(1.1f), .08f)
            .Box(new(3.1f, 5.1f, -1.1f), new(1.15f, .25f, 1.15f), Timber, .05f);
    }

    /// <summary>Meat on a bone.</summary>
    static void Joint(MeshBuilder mesh)
    {
        using var _ = mesh.At(scale: 0.6f);
        mesh.Ball(new(0, .2f, 0), new(1.4f, .98f, .95f), Satin(0xA84A22)).Ball(new(-.35f, .42f, .2f), new(.98f, .7f, .78f), Satin(0xC86430), 1);
        mesh.Tube([new(-2.1f, .2f, 0), new(2.1f, .2f, 0)], .22f, Satin(0xFFF4DF), sides: 8);
        foreach (var side in new[] { -1, 1 })
            foreach (var up in new[] { -1, 1 })
                mesh.Ball(new(side * 2.2f, .2f + up * .22f, 0), new(.32f), Satin(0xFFF8E8), 1);
        for (var i = 0; i < 4; i++)
            mesh.Tube([new(i * .5f - .95f, 1.05f - i % 3 * .06f, .2f), new(i * .5f - .75f, .6f, .88f), new(i * .5f - .72f, .1f, .93f)], .06f,
                0x6A2A14, sides: 4);
    }
}
