using static Engine.Finish;

namespace Events;

/// <summary>A tailor for faces. Everybody comes out as somebody else, and leaves the tip of a stranger.</summary>
sealed class BorrowedSkinModel() : BuildingModel("borrowed skin")
{
    static readonly Sign Title = SignPainter.Word("BORROWED FACE", 6, 1.05f, SignColors.Purple);
    static readonly Finish Gold = Satin(0xFFC24A), Velvet = 0x8A2E4A, Ink = Satin(0x241C2C);

    public override Color Accent => Color.Hex(0xA8406A);
    protected override Finish Pad => 0x74767F;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
            House(lot);
    }

    /// <summary>A folding screen. Two go behind it, somebody comes out.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
            using (mesh.At(i * 1.25f - 1.25f, 0, i % 2 * .3f, i % 2 * 50 - 25))
                mesh.Box(default, new(1.3f, 2.2f, .1f), Velvet, .04f).Box(new(0, 2.1f, 0), new(1.4f, .14f, .16f), Gold, 0);
        mesh.Person(ManagerLooks.All["m_mafia_4"], Move.CoolPose, -2.8f, .8f, 160).Person(5, Move.Startled, .2f, 1.7f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(8.8f, 3.9f, 3.5f, 0x8E4862, Gold, 0x6E4456, 0x4E3A4E);
        using (mesh.At(z: 1.95f))
        {
            mesh.Door(0, Velvet, 1.2f, 2.1f);
            foreach (var x in new[] { -2.7f, 2.7f })
                ShopWindow(mesh, x);
            mesh.Board(Title, 0, 2.5f, .3f, 0x20243A, .2f, legs: false);
        }
        using (mesh.At(0, 5.2f, .5f, pitch: 14))
            lot.Emblem(Disguise);
    }

    /// <summary>Two dummies with hats, who used to be customers.</summary>
    static void ShopWindow(MeshBuilder mesh, float x)
    {
        mesh.Box(new(x, .42f, 0), new(2.7f, 1.95f, .14f), Gold, .04f).Flat(Side.Upright(new(x, .55f, .08f), 2.4f, 1.7f), Neon(0xE8A44A));
        foreach (var (side, coat) in new[] { (-.6f, 0x39404F), (.6f, 0x2F7F66) })
            mesh.Panel(Side.Upright(new(x + side, .58f, .1f), .66f, .85f), coat, .2f).Panel(Side.Upright(new(x + side, 1.42f, .1f), .36f, .4f), 0xF2D0A8, .18f)
                .Flat(Side.Upright(new(x + side, 1.76f, .12f), .62f, .07f), coat).Flat(Side.Upright(new(x + side, 1.8f, .12f), .38f, .2f), coat);
    }

    /// <summary>Glasses, nose and moustache. Nobody has ever been recognised in them.</summary>
    static void Disguise(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * 1.35f, .6f, 0, pitch: -90))
                mesh.Lathe(default, [(.8f, -.14f), (1.12f, -.14f), (1.2f, 0), (1.12f, .14f), (.8f, .14f), (.74f, 0)], [Ink], 26, Caps.None)
                    .Lathe(default, [(.8f, 0), (.78f, .02f)], [Satin(0xBFE4FF)], 22, cap: Satin(0xBFE4FF));
            mesh.Tube([new(side * .1f, -1, .5f), new(side * .9f, -1.3f, .45f), new(side * 1.7f, -.85f, .3f), new(side * 2.15f, -.45f, .2f)], .36f, Ink, .06f, 10)
                .Tube([new(side * .6f, 2.05f, .1f), new(side * 1.4f, 2.35f, .1f), new(side * 2.2f, 2, 0)], .2f, Ink, .1f, 8);
        }
        mesh.Tube([new(-.5f, .7f, .1f), new(.5f, .7f, .1f)], .13f, Ink, sides: 8).Ball(new(0, -.2f, .65f), new(.62f, .78f, .66f), Satin(0xF0A080), 2);
    }
}
