using static Engine.Finish;

namespace Events;

/// <summary>A grill. If it swam past, it's on the menu.</summary>
sealed class GrillDeck() : DeckModel("swamp grill", Color.Hex(0xE0503A), SignPainter.Word("GRILL", 3.8f, 1.2f, SignColors.Red))
{
    static readonly Finish Shell = Satin(0xF0452E), Dark = Satin(0xC8301E), Iron = 0x39404F;

    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        using (mesh.At(-.7f))
        {
            mesh.Shack(7, 3.2f, 2.8f, 0xC8543A, 0xA8604A);
            using (mesh.At(z: 1.6f))
                mesh.Hatch(0, 4, 0x7A3B22, 0xFFF0D0);
            mesh.Board(Promise, 0, 2.55f, Front + .55f, Deck.DarkWood, .25f, legs: false);
            using (mesh.At(.3f, 4.3f, .2f, pitch: 24, scale: 1.9f))
                lot.Emblem(Crawfish);
        }
        mesh.Axle(new(4.1f, 1.2f, 0), .7f, 1.5f, Iron, cap: 0x2B2C33)
            .Cylinder(new(4.1f, 1.8f, 0), .16f, 1.6f, Iron, sides: 8).Box(new(4.1f, 0, 0), new(1, .5f, .8f), Lamp(0xFF7A2E));
        mesh.Lamps(new(-5, 3.2f, 2.2f), new(5, 3.2f, 2.2f), 9);
    }

    /// <summary>The emblem: a crawfish that was invited, and came.</summary>
    static void Crawfish(MeshBuilder mesh)
    {
        using (mesh.At(scale: .55f))
        {
            mesh.Ball(new(0, .6f, .1f), new(.86f, .66f, 1.1f), Shell, 3);
            for (var i = 0; i < 5; i++)
                mesh.Ball(new(0, .55f - i * .03f, -.9f - i * .42f), new(.72f - i * .07f, .5f - i * .04f, .42f), i % 2 == 0 ? Shell : Dark, 2);
            foreach (var side in new[] { -1, 1 })
                Half(mesh, side);
        }
    }

    static void Half(MeshBuilder mesh, int side)
    {
        mesh.Ball(new(side * .36f, 1.1f, .95f), new(.22f), 0xFFFFFF, 2).Ball(new(side * .36f, 1.14f, 1.13f), new(.11f), 0x1B2545, 1)
            .Tube([new(side * .3f, .8f, 1.1f), new(side * .8f, 1.3f, 1.9f), new(side * 1.7f, 1.2f, 2.2f)], .05f, Dark, .02f, 5)
            .Tube([new(side * .7f, .6f, .6f), new(side * 1.5f, .7f, .9f), new(side * 1.9f, .8f, 1.5f)], .2f, Shell, .24f, 8);
        foreach (var claw in new[] { -1, 1 })
            using (mesh.At(side * 1.95f, .85f, 1.6f, turn: claw * 24 + 180 - side * 12))
                mesh.Ball(new(0, 0, -.75f), new(.3f, .26f, .78f), Shell, 2);
        for (var leg = 0; leg < 3; leg++)
            mesh.Tube([new(side * .6f, .45f, -.1f - leg * .35f), new(side * 1.35f, .55f, -.2f - leg * .45f), new(side * 1.6f, .05f, -.25f - leg * .5f)], .08f, Dark, .04f, 5);
    }

    protected override void Settle(MeshBuilder mesh) => mesh.Cylinder(new(-2.5f, 0, .6f), .5f, .7f, Iron, .7f, 12, cap: Lamp(0xFF7A1E))
        .Person(ManagerLooks.All["m_swamp_2"], Move.Serve, -2.5f, -.6f).Person(8, Move.Amazed, 2.5f, .4f, 240);
}
