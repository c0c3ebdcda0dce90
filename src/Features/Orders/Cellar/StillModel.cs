using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Features.CellarRoom;

namespace Features;

/// <summary>Three vessels in a row, joined by copper: for mixing, boiling and filling.</summary>
static class StillModel
{
    const float MixerX = -2.42f, FillerX = 2.46f;

    /// <summary>The middle of the boiler's porthole, the fire below it, and the can under the tap, seen from the counter's edge.</summary>
    public static readonly Vector3 Porthole = new(0, 1.86f, .02f), Fire = new(0, .36f, -.7f), Can = new(FillerX, 1.06f, -1.1f);

    public static void Still(this MeshBuilder mesh)
    {
        mesh.Mixer().Boiler().Filler();
        // From the mixer into the boiler, and from its cap through the cooling coil to the tap.
        mesh.Tube([new(MixerX, 2.35f, .3f), new(MixerX, 2.75f, .3f), new(-2.2f, 2.95f, .3f), new(-1.5f, 2.95f, .3f), new(-1.28f, 2.75f, .3f), new(-1.28f, 1.5f, .3f),
                new(-1.1f, 1.3f, .3f), new(-.7f, 1.3f, .3f)], .11f, Copper, sides: 16)
            .Tube([new(0, 3.5f, .3f), new(0, 4.15f, .3f), new(.25f, 4.42f, .3f), new(1.4f, 4.42f, .3f), new(1.62f, 4.2f, .3f), new(1.62f, 3.7f, .3f)], .13f, Copper, sides: 16);
        var coil = Enumerable.Range(0, 73).Select(i => new Vector3(1.62f + .34f * Sin(i * Tau / 12), 3.7f - i * .0215f, .3f + .34f * Cos(i * Tau / 12))).ToArray();
        mesh.Tube(coil, .075f, Copper, sides: 12).Tube([coil[^1], new(1.62f, 1.95f, .4f), new(1.8f, 1.85f, .4f), new(FillerX, 1.85f, .4f)], .085f, Copper, sides: 12);
        foreach (var (x, y) in new[] { (-1.28f, 2.2f), (.9f, 4.42f) })
            using (mesh.At(x, y, .3f, roll: x > 0 ? 90 : 0))
                mesh.Cylinder(new(0, -.1f, 0), .17f, .2f, Brass, sides: 18);
    }

    static MeshBuilder Mixer(this MeshBuilder mesh)
    {
        using var place = mesh.At(MixerX, 0, .4f);
        mesh.Lathe(default, [(.62f, 0), (.66f, .06f), (.5f, .16f)], [Iron], 28)
            .Lathe(new(0, .14f, 0), [(.5f, 0), (.78f, .3f), (.8f, .95f), (.8f, 1), (.8f, 1.5f), (.7f, 1.62f)],
                [Glass(0x2E8BFF), Glass(0x2E8BFF), 0xD8F4FF, Glass(0xB8E4F4)], 36, cap: Glass(0xD8F8FF))
            .Lathe(new(0, 1.72f, 0), [(.86f, 0), (.88f, .06f), (.88f, .16f), (.4f, .42f), (.16f, .5f)], [Brass], 36);
        foreach (var y in new[] { .44f, 1.62f })
            mesh.Lathe(new(0, y, 0), [(.83f, 0), (.86f, .04f), (.83f, .1f)], [Brass], 36, Caps.None);
        return mesh;
    }

    static MeshBuilder Boiler(this MeshBuilder mesh)
    {
        using var place = mesh.At(0, 0, .3f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .62f, 0, .3f), new(.16f, .34f, .5f), Iron, .04f);
        mesh.Lathe(new(0, .36f, 0),
            [(.5f, 0), (.98f, .22f), (1.12f, .7f), (1.1f, 1.3f), (.92f, 1.8f), (.5f, 2.16f), (.36f, 2.34f), (.34f, 2.6f), (.5f, 2.82f), (.46f, 3.06f), (.16f, 3.22f)], [Copper], 44);
        foreach (var (y, radius) in new[] { (1.02f, 1.13f), (2.14f, .93f), (2.68f, .37f) })
            mesh.Lathe(new(0, y, 0), [(radius, 0), (radius + .05f, .05f), (radius, .12f)], [Brass], 44, Caps.None);
        using var porthole = mesh.At(0, 1.56f, 1.02f, pitch: -90);
        mesh.Lathe(default, [(.56f, 0), (.56f, .16f), (.46f, .2f)], [Brass], 40, Caps.Top, cap: 0x123A2A);
        return mesh;
    }

    static MeshBuilder Filler(this MeshBuilder mesh)
    {
        using var place = mesh.At(FillerX, 0, .4f);
        mesh.Box(new(0, 0, -.1f), new(1.5f, .16f, 1.1f), Iron, .05f).Box(new(0, 0, -.55f), new(.3f, 2.3f, .2f), Iron, .05f)
            .Cylinder(new(0, 1.62f, 0), .2f, .5f, Brass, sides: 20).Cylinder(new(0, 1.46f, 0), .1f, .2f, Steel, sides: 14)
            .Tube([new(-.3f, 2.2f, 0), new(.3f, 2.2f, 0)], .05f, 0xD8342E, sides: 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .3f, 2.2f, 0), new(.09f), 0xD8342E);
        return mesh;
    }
}
