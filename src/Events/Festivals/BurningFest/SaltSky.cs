using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What flies over the salt desert.</summary>
static class SaltSky
{
    public static void Moon(MeshBuilder mesh)
    {
        Finish light = Neon(0xFFF0C8), shade = Neon(0xEED8B0);
        mesh.Ball(default, new(2.1f), light, 4);
        foreach (var (x, y, size) in new[] { (-.7f, .6f, .42f), (.5f, -.5f, .56f), (.9f, .7f, .26f), (-.5f, -.8f, .24f) })
            mesh.Ball(new(x, y, 1.72f), new(size, size, .3f), shade, 3);
    }

    /// <summary>A tie that somebody has thrown into the air, with its loop still tied.</summary>
    public static void Tie(MeshBuilder mesh)
    {
        Finish red = Satin(0xE8392F), dark = Satin(0xB01E2E), stripe = Satin(0xFFD23A);
        mesh.Extrude([new(-.17f, .95f), new(-.3f, -.72f), new(0, -1.1f), new(.3f, -.72f), new(.17f, .95f)], -.03f, .03f, red, .02f)
            .Extrude([new(-.12f, .9f), new(-.24f, 1.28f), new(.24f, 1.28f), new(.12f, .9f)], -.05f, .07f, dark, .03f);
        for (var i = 0; i < 3; i++)
            mesh.Extrude([new(-.2f, .36f - i * .42f), new(-.21f, .24f - i * .42f), new(.21f, .5f - i * .42f), new(.2f, .62f - i * .42f)], .03f, .045f, stripe, 0);
        mesh.Tube([.. Enumerable.Range(0, 25).Select(i => new Vector3(MathF.Sin(i * MathF.Tau / 24) * .42f, 1.66f - MathF.Cos(i * MathF.Tau / 24) * .46f, MathF.Sin(i * MathF.Tau / 24) * .12f))],
            .06f, red, sides: 10);
    }
}
