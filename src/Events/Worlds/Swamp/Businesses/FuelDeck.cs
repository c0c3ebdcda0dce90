using static Engine.Finish;

namespace Events;

/// <summary>Sells fuel that is green and bubbles. Engines ask for seconds.</summary>
sealed class FuelDeck() : DeckModel("green fuel", Color.Hex(0x4FA02E), SignPainter.Word("GREEN FUEL", 5.2f, 1.25f, SignColors.Green))
{
    static readonly Finish Copper = Satin(0xD9804A), Brew = Neon(0x9CF02E);

    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.Lathe(new(-2.3f, 0, -.2f), [(1.4f, 0), (1.65f, .3f), (1.7f, 2), (1.3f, 2.9f), (.6f, 3.4f), (.42f, 4.2f)], [Copper.Shade(.8f), Copper], 26);
        foreach (var y in new[] { .5f, 1.9f })
            mesh.Lathe(new(-2.3f, y, -.2f), [(1.72f, 0), (1.78f, .1f), (1.72f, .2f)], [Copper.Shade(.7f)], 26, Caps.None);
        mesh.Tube([new(-2.3f, 4.1f, -.2f), new(-2.2f, 4.9f, -.2f), new(-1, 5.1f, -.1f), new(.6f, 4.6f, 0), new(1.6f, 4, 0)], .26f, Copper, .2f, 12);
        using (mesh.At(2.2f, .1f, -.1f))
            lot.Emblem(Flask);
        mesh.Board(Promise, 0, .3f, Front + .2f, Deck.DarkWood, .25f, legs: false);
    }

    protected override void Equip(MeshBuilder mesh, int line)
    {
        if (line != 0)
            mesh.Cylinder(new(0, 0, -.45f), .3f, 1, 0x8A5A34, sides: 10, cap: Brew).Cylinder(new(0, .98f, -.45f), .1f, .35f, Copper, sides: 8);
    }

    static void Flask(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.6f, 0), (1.6f, .7f), (1.8f, 1.6f), (1.4f, 2.5f)], [Brew], 26, cap: Neon(0xC8FF5A))
            .Lathe(new(0, 2.5f, 0), [(1.4f, 0), (.6f, .8f), (.5f, 1.5f), (.64f, 1.6f)], [Satin(0xDFF6E8)], 22, Caps.None);
        foreach (var (x, y, size) in new[] { (-.6f, 2.7f, .3f), (.4f, 2.8f, .38f), (0, 3.3f, .26f), (.15f, 4.3f, .34f), (-.25f, 5, .26f) })
            mesh.Ball(new(x, y, .1f), new(size), Neon(0xC6FF5A), 2);
    }

    protected override void Settle(MeshBuilder mesh) => mesh.Cylinder(new(-2.3f, 0, .2f), .7f, 1, 0x39404F, .9f, 14, cap: Brew).Ball(new(-2.4f, 1, .3f), new(.3f), Brew, 1)
        .Person(ManagerLooks.All["m_swamp_1"], Move.Shovel, 2.5f, .5f, 250);
}
