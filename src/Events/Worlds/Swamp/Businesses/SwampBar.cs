using static Engine.Finish;

namespace Events;

/// <summary>A bar with a barrel, a horn, and no closing time that anybody could read.</summary>
sealed class SwampBar() : DeckModel("swamp bar", Color.Hex(0x7A5BE0), SignPainter.Word("BAR", 3.4f, 1.3f, SignColors.Purple))
{
    static readonly Finish Brass = Satin(0xF5A81C), Barrel = 0x8A5A34;

    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.Shack(7.6f, 3.2f, 2.7f, 0x6A4A8A, 0x4A3A6A);
        using (mesh.At(z: 1.6f))
            mesh.Hatch(-1.2f, 3, 0x4A2E22, 0xFFE0A0).Door(2.4f, 0xE8392F, .95f);
        mesh.Board(Promise, -.9f, 2.5f, Front + .5f, Deck.DarkWood, .25f, legs: false);
        using (mesh.At(.6f, 4, .3f, turn: -24, scale: 1.1f))
            lot.Emblem(Horn);
        foreach (var (x, y, z) in new[] { (-4.4f, 0, .2f), (-4.4f, 0, 1.2f), (-4.4f, .9f, .7f), (4.5f, 0, .6f) })
            mesh.Cylinder(new(x, y, z), .44f, .9f, Barrel, sides: 12, cap: 0xC98A4B);
        mesh.Lamps(new(-5, 3.1f, 2.2f), new(5, 3.1f, 2.2f), 9);
    }

    static void Horn(MeshBuilder mesh)
    {
        mesh.Tube([new(-2, .9f, 0), new(.9f, .9f, 0)], .13f, Brass, .2f, 10).Ball(new(-2.05f, .9f, 0), new(.14f, .24f, .24f), Brass, 2);
        using (mesh.At(.8f, .9f, 0, roll: -90))
            mesh.Lathe(default, [(.2f, 0), (.3f, .5f), (.6f, .9f), (1.05f, 1.15f), (1.1f, 1.2f)], [Brass], 24, cap: 0x6A3A12);
        mesh.Tube([new(-1.2f, .9f, 0), new(-1.5f, .3f, 0), new(-.9f, .12f, 0), new(.3f, .12f, 0), new(.7f, .4f, 0), new(.4f, .9f, 0)], .12f, Brass, sides: 8);
        for (var i = 0; i < 3; i++)
            mesh.Cylinder(new(i * .36f - .7f, .2f, .02f), .13f, 1.15f, Brass, sides: 10, cap: 0xFFFFFF);
    }

    protected override void Settle(MeshBuilder mesh) => mesh.Cylinder(new(2.5f, 0, 0), .6f, .7f, Barrel, sides: 14)
        .Person(ManagerLooks.All["m_swamp_6"], Move.HandsUp, 2.5f, 0, 190, .7f).Person(8, Move.Clap, -2.7f, .9f, 120).Person(13, Move.Clap, -2.2f, -.5f, 130);
}
