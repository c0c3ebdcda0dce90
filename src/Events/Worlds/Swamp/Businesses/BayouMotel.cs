using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A motel for boats: guests sleep where they have parked. Hardly any room has an alligator.</summary>
sealed class BayouMotel() : DeckModel("bayou motel", Color.Hex(0xF26D9B), SignPainter.Word("MOTEL", 3.8f, 1.2f, SignColors.Pink))
{
    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.Shack(8.6f, 3.2f, 2.6f, 0xF2A8B8, 0x5FA89A);
        using (mesh.At(z: 1.6f))
            foreach (var (i, door) in new[] { 0x2FA89A, 0xFFB43A, 0x7A5BE0 }.Index())
                mesh.Door(i * 2.7f - 3.2f, door, .85f, 1.9f).Window(i * 2.7f - 2, .9f, .8f, .9f, 0xFFF4DC);
        using (mesh.At(-1.9f, 3.1f, 0, scale: .62f))
            mesh.Shack(5, 3.4f, 2.9f, 0xF7C0A0, 0x5FA89A);
        mesh.Board(Promise, -.2f, 2.7f, Front + .5f, Deck.DarkWood, .25f, legs: false);
        using (mesh.At(2.4f, 4.2f, .5f, scale: 1.25f, roll: -18))
            lot.Emblem(moon => moon.Extrude([.. Arc(default, 1, -115, 115), .. Arc(new(-.52f, 0, 0), .9f, 84, -84)], -.16f, .16f, Lamp(0xFFCE4A), .06f, Satin(0xF0A81E)));
        mesh.Lamps(new(-5, 3, 2.2f), new(5, 3, 2.2f), 9);
    }

    static IEnumerable<Vector2> Arc(Vector3 middle, float radius, float from, float to) =>
        Form.Arc(middle + new Vector3(0, 1, 0), radius, radius, from, to, 12).Select(point => new Vector2(point.X, point.Y));

    protected override void Settle(MeshBuilder mesh) => mesh.Box(new(-2.2f, 0, .2f), new(1.2f, .4f, 2.3f), 0xFFFFFF, .1f)
        .Box(new(-2.2f, .1f, .6f), new(1.3f, .42f, 1.5f), 0x7A5BE0, .1f).Person(ManagerLooks.All["m_swamp_3"], Move.Wave, 2.5f, .5f, 200);
}
