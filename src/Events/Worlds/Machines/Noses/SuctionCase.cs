using System.Numerics;

namespace Events;

/// <summary>The case that the nose hangs into, and the ground on which it stands.</summary>
static class SuctionCase
{
    public const float Bottom = 1.25f, Top = 6.5f, Roof = 7.22f;

    /// <summary>Where the nose goes in.</summary>
    public static readonly Vector3 Hole = new(0, Top + .6f, 1.25f);

    const float Half = Heap.HalfWidth + .1f, Depth = 3.6f;
    const int Lamps = 15;

    public static void Ground(MeshBuilder mesh, (Finish One, Finish Other) floor)
    {
        const int reach = 13;
        for (var x = -reach; x < reach; x++)
            for (var z = -3; z < 4; z++)
                mesh.Box(new(x * 2 + 1, -.4f, z * 2 + 1), new(1.98f, .4f, 1.98f), (x + z) % 2 == 0 ? floor.One : floor.Other, .05f);
    }

    public static void Build(MeshBuilder mesh, (Finish Base, Finish Frame, Finish Inside) look)
    {
        mesh.Box(new(0, -.3f, 0), new(Half * 2 + 1.2f, 1.35f, Depth + 1), look.Base, .2f).Box(new(0, .95f, 0), new(Half * 2 + 1.5f, .34f, Depth + 1.3f), look.Frame, .12f)
            .Box(new(0, Bottom - .02f, 0), new(Half * 2, .09f, Depth), look.Inside.Shade(1.3f), 0).Box(new(0, Bottom, -Depth / 2), new(Half * 2, Top - Bottom, .1f), look.Inside, 0);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(x * (Half + .22f), Bottom, z * 1.95f), new(.5f, Top - Bottom, .5f), look.Frame, .1f);
        Row(mesh, 1.12f, 1);
    }

    /// <summary>Casts no shadow, or nobody would see what lies inside.</summary>
    public static void Lid(MeshBuilder mesh, (Finish Base, Finish Frame, Finish Inside) look)
    {
        mesh.Box(new(0, Top - .05f, 0), new(Half * 2 + 1.5f, .5f, Depth + 1.3f), look.Frame, .14f).Box(new(0, Top + .42f, 0), new(Half * 2 + .7f, .3f, Depth + .5f), look.Base, .12f);
        Row(mesh, Top + .2f, 0);
        using (mesh.At(0, Top + .7f, Hole.Z))
            mesh.Loft([Ring.Circle(0, 1.15f, 36), Ring.Circle(.2f, 1.1f, 36), Ring.Circle(.2f, .82f, 36), Ring.Circle(.02f, .8f, 36)], [look.Frame], Caps.Top, 0x4A1020);
    }

    /// <summary>The front pane of the case, of which one sees only a gleam.</summary>
    public static Node Glass()
    {
        var gleam = new MeshBuilder().Gleam(Half * 2 + .1f, Top - Bottom, 1.95f);
        return new Node("glass") { new MeshRenderer { Mesh = gleam.Build("gleam"), Material = SeeThrough.Glass(Color.White.WithAlpha(.22f)), CastsShadow = false } }.At(0, Bottom);
    }

    static void Row(MeshBuilder mesh, float height, int first)
    {
        for (var i = 0; i < Lamps; i++)
            mesh.Ball(new(-Half - .35f + i * (Half * 2 + .7f) / (Lamps - 1), height, 2.48f), new(.14f, .14f, .1f), Finish.Neon(i % 2 == first ? 0xFFF6C0 : 0xFF7A5A), 1);
    }
}
