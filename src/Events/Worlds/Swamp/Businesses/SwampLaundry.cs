using static Engine.Finish;

namespace Events;

/// <summary>Everything comes out cleaner than the water. It's a low bar, and the next house is a bar.</summary>
sealed class SwampLaundry() : DeckModel("swamp laundry", Color.Hex(0x46C3E8), SignPainter.Word("LAUNDRY", 4.4f, 1.2f, SignColors.Blue))
{
    static readonly Finish Tin = Satin(0x2C7FB0);

    protected override void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        using (mesh.At(-1.2f))
        {
            mesh.Shack(6.2f, 3.2f, 2.6f, 0xD8F0E4, 0x4E8AA8);
            using (mesh.At(z: 1.6f))
                mesh.Door(-2, 0x46C3E8).Window(.9f, .8f, 2.8f, 1.1f);
            mesh.Board(Promise, 0, 2.45f, Front + .5f, Deck.DarkWood, .25f, legs: false);
            using (mesh.At(.2f, 3.6f, .2f, pitch: 16, scale: 1.1f))
                lot.Emblem(Tub);
        }
        Line(mesh, 2.3f, 4.9f, .6f);
    }

    static void Tub(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(1.1f, 0), (1.45f, .1f), (1.65f, 1.2f), (1.78f, 1.25f), (1.72f, 1.4f)], [Tin, Tin, 0xFFC62E], 24, cap: 0xFFFFFF);
        foreach (var (x, y, z, size) in new[] { (-.8f, 1.4f, -.1f, .6f), (.1f, 1.6f, -.4f, .75f), (.9f, 1.4f, 0, .55f), (1.6f, 1, .6f, .35f), (-1.5f, 1.2f, .8f, .3f) })
            mesh.Ball(new(x, y, z), new(size), Satin(0xFFFFFF), 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .34f, 1.75f, .7f), new(.26f, .3f, .16f), Lamp(0xFFF0A0), 2).Ball(new(side * .34f, 1.78f, .83f), new(.08f, .19f, .06f), 0x1B2520, 1);
    }

    /// <summary>A washing line with socks for somebody with four feet.</summary>
    static void Line(MeshBuilder mesh, float left, float right, float z)
    {
        foreach (var x in new[] { left, right })
            mesh.Pile(x, z, 2.7f);
        mesh.Box(new((left + right) / 2, 2.5f, z), new(right - left, .05f, .05f), 0xFFFFFF, 0);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(left + .4f + i * .6f, 1.5f, z), new(.28f, 1, .1f), i % 2 == 0 ? 0xE8392F : 0xFFC62E, .05f)
                .Box(new(left + .5f + i * .6f, 1.45f, z), new(.48f, .26f, .12f), 0xFFFFFF, .05f);
    }

    protected override void Settle(MeshBuilder mesh)
    {
        using (mesh.At(-2.3f, 0, .3f, scale: .6f))
            Tub(mesh);
        mesh.Person(ManagerLooks.All["m_swamp_5"], Move.Wring, 2.5f, .5f, 230);
    }
}
