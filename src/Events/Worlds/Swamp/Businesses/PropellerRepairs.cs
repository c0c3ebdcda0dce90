using static Engine.Finish;

namespace Events;

/// <summary>Repairs boats with string, optimism, and somebody else's propeller.</summary>
sealed class PropellerRepairs() : DeckModel("propeller repairs", Color.Hex(0xF0961E), SignPainter.Word("REPAIRS", 4.8f, 1.2f, SignColors.Orange))
{
    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.Shack(7.4f, 3.2f, 3, 0x4E9AA8, 0xC88A4A);
        using (mesh.At(z: 1.6f))
            mesh.Gate(0, 4.4f, 2.2f, 0xFFF0D0);
        mesh.Board(Promise, 0, 2.65f, Front + .5f, Deck.DarkWood, .25f, legs: false);
        using (mesh.At(0, 5.2f, .5f, pitch: 18))
            lot.Emblem(Propeller);
        Street.TirePile.AddTo(mesh, 4.4f, .4f, 20);
    }

    static void Propeller(MeshBuilder mesh)
    {
        for (var i = 0; i < 4; i++)
            using (mesh.At(roll: i * 90 + 25))
                mesh.Extrude([new(-.22f, 0), new(.3f, 0), new(.46f, 1.9f), new(.1f, 2.15f), new(-.26f, 1.9f)], -.1f, .1f, Satin(i % 2 == 0 ? 0xFFC62E : 0xFFF4DC), .05f);
        mesh.Ball(default, new(.46f, .46f, .3f), Satin(0xE8392F), 2);
    }

    protected override void Settle(MeshBuilder mesh)
    {
        using (mesh.At(-2.3f, .5f, .3f, pitch: 70, scale: .75f))
            Propeller(mesh);
        mesh.Person(ManagerLooks.All["m_swamp_4"], Move.Hammer, 2.5f, .4f, 250);
    }
}
