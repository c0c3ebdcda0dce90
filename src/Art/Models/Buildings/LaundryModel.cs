using static Engine.Finish;

namespace Art;

/// <summary>A washing machine on the roof, and what came out of it on the line.</summary>
sealed class LaundryModel() : BuildingModel("laundry")
{
    static readonly Sign Title = SignPainter.Word("LAUNDRY", 3.6f, .85f, SignColors.Orange);
    static readonly Finish Coral = 0xFF7A59, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0xFF7A59);
    protected override Finish Pad => 0xB6BCC8;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f, scale: 1.1f))
            House(lot);
        lot.Add(Street.Bin(Coral), 4.7f, -2.4f);
    }

    /// <summary>A tub, and the wind.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 3.7f, 0, -1), new(.16f, 2.7f, .16f), 0x8A5F3E, 0);
        mesh.Box(new(0, 2.55f, -1), new(7.4f, .05f, .05f), 0xFFFFFF);
        foreach (var (i, cloth) in new[] { 0xFFFFFF, 0xF26D9B, 0x2E8BFF, 0xFFC62E, 0x21B08A }.Index())
            using (mesh.At(i * 1.4f - 2.8f, 2.55f, -1, pitch: 14 + i % 2 * 12))
                mesh.Box(new(0, -1.3f, 0), new(i == 0 ? 1.2f : .75f, 1.3f, .06f), cloth).Box(new(0, -.45f, 0), new(1.25f, .45f, .06f), cloth);
        mesh.Cylinder(new(-.6f, 0, 2.2f), .8f, .7f, 0x8A93A6, .95f, 12, cap: 0x8FD8F0).Ball(new(-.8f, .75f, 2.1f), new(.5f, .3f, .5f), 0xFFFFFF, 1);
        mesh.Person(13, Move.HandsOnHips, 1.3f, 1.8f, 205);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(6.8f, 4, 3.1f, 0xD8F0FF, Coral, 0xA9C7DD, 0x6E86A6);
        using (mesh.At(z: 2))
        {
            mesh.Door(2.5f, Coral, .95f).Window(-.85f, .85f, 4, 1.15f);
            // The machines inside, seen through the window.
            for (var i = 0; i < 3; i++)
                mesh.Panel(Side.Upright(new(i * 1.25f - 2.1f, .9f, .085f), .95f, .85f), Satin(0xF4F8FC), .1f)
                    .Panel(Side.Upright(new(i * 1.25f - 2.1f, 1, .1f), .6f, .6f), Glass(0x3BA3E8), .3f);
            mesh.Board(Title, -.85f, 2.2f, .14f, 0xB04A12, .1f, legs: false);
        }
        using (mesh.At(-1.5f, 3.1f, .2f, turn: 8))
            lot.Emblem(Machine);
        using (mesh.At(1.65f, 3.1f, .5f, turn: -6))
            Line(mesh);
    }

    static void Machine(MeshBuilder mesh)
    {
        mesh.Box(default, new(2.7f, 3, 1.9f), Satin(White), .18f);
        using (mesh.At(z: .95f))
        {
            mesh.Panel(Side.Upright(new(0, 2.42f, 0), 2.35f, .38f), Satin(0xB8C4D6), .08f);
            mesh.Panel(Side.Upright(new(.75f, 2.48f, .01f), .26f, .26f), Coral, .13f);
            mesh.Panel(Side.Upright(new(-.6f, 2.5f, .01f), .8f, .22f), Lamp(0x9CF0C0), .05f);
            using (mesh.At(0, 1.25f, pitch: -90))
            {
                mesh.Lathe(default, [(1.02f, -.05f), (1, .1f), (.8f, .14f), (.74f, .04f)], [Satin(0x9FB0C6)], 22, Caps.None);
                mesh.Ball(default, new(.75f, .2f, .75f), Glass(0x3BA3E8));
                mesh.Ball(new(-.2f, .16f, .18f), new(.24f, .1f, .2f), Satin(0xFF8FB0), 1).Ball(new(.22f, .16f, .3f), new(.26f, .1f, .18f), Satin(0xFFD84A), 1);
            }
        }
    }

    /// <summary>Shirts between two poles, along X.</summary>
    static void Line(MeshBuilder mesh)
    {
        foreach (var x in new[] { -1.3f, 1.3f })
            mesh.Cylinder(new(x, 0, 0), .08f, 2.3f, 0xFFF4DF, sides: 8).Box(new(x, 2.2f, 0), new(.1f, .1f, .9f), 0xFFF4DF);
        mesh.Tube([new(-1.3f, 2.25f, 0), new(0, 2.14f, 0), new(1.3f, 2.25f, 0)], .02f, 0x59606E, sides: 4);
        Shirt(mesh, -.6f, 0xFF5E8A);
        Shirt(mesh, .6f, 0xFFD23F);
    }

    static void Shirt(MeshBuilder mesh, float x, Finish finish)
    {
        using (mesh.At(x, 1.2f, -.03f))
            mesh.Extrude([new(-.28f, 0), new(.28f, 0), new(.28f, .56f), new(.42f, .46f), new(.54f, .68f), new(.24f, .94f),
                new(-.24f, .94f), new(-.54f, .68f), new(-.42f, .46f), new(-.28f, .56f)], 0, .06f, finish, .01f);
    }
}
