using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What flies over the grill.</summary>
static class FairSky
{
    static readonly int[] Cloth = [0xE8392F, 0xFFF4E4, 0x21B08A, 0xFFF4E4, 0xFFC62E];

    /// <summary>An airship in the shape of a sausage.</summary>
    public static void Sausage(MeshBuilder mesh)
    {
        Finish bun = Satin(0xF0B060), dark = Satin(0xC87A34), sausage = Satin(0xC8401E), mustard = Satin(0xFFD23A), red = Satin(0xE8392F);
        mesh.Ball(new(0, -.08f, .3f), new(1.5f, .34f, .34f), bun, 4).Ball(new(0, -.08f, -.3f), new(1.5f, .36f, .36f), dark, 4);
        Vector3[] line = [.. Enumerable.Range(0, 15).Select(i => new Vector3(-1.75f + i * .25f, .2f + MathF.Pow((i - 7) / 7f, 2) * .16f, .04f))];
        mesh.Tube(line, .3f, sausage, sides: 20).Ball(line[0], new(.3f), sausage, 3).Ball(line[^1], new(.3f), sausage, 3);
        mesh.Tube([.. Enumerable.Range(0, 45).Select(i => new Vector3(-1.5f + i * 3 / 44f, .5f + MathF.Pow((i - 22) / 22f, 2) * .1f, .14f + MathF.Sin(i * .9f) * .12f))], .045f, mustard, sides: 8);
        // The fins at its end, and a cabin with light in it.
        foreach (var (y, z) in new[] { (.42f, 0f), (-.42f, 0), (0, .42f) })
            mesh.Box(new(-1.78f, .1f + y, z), new(.42f, y == 0 ? .07f : .4f, z == 0 ? .07f : .4f), red, .03f);
        mesh.Box(new(.1f, -.74f, .1f), new(.9f, .28f, .4f), red, .1f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(-.2f + i * .2f, -.65f, .3f), new(.13f, .13f, .03f), Neon(0xFFE9A0), .02f);
        foreach (var x in new[] { -.3f, .5f })
            mesh.Tube([new(x, -.5f, .1f), new(x * 1.4f, -.3f, .2f)], .02f, 0x5A2A1E, sides: 6);
    }

    public static void Balloon(MeshBuilder mesh)
    {
        const int bands = 15;
        // A balloon's outline: round above, and longer below.
        (float, float)[] shape = [.. Enumerable.Range(0, bands + 1).Select(i => .35f + i * .182f).Select(angle => (MathF.Sin(angle), -MathF.Cos(angle) * (angle < MathF.PI / 2 ? 1.2f : 1)))];
        mesh.Lathe(default, shape, [.. Enumerable.Range(0, bands).Select(i => Satin(Cloth[i / 3 % Cloth.Length]))], 32, cap: Satin(Cloth[4]));
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .32f, -1.1f, .1f), new(side * .17f, -1.5f, .1f)], .02f, 0x5A2A1E, sides: 6);
        mesh.Box(new(0, -1.78f, 0), new(.42f, .32f, .36f), Satin(0xB8743A), .06f).Ball(new(0, -1.36f, 0), new(.1f, .16f, .1f), Neon(0xFFC25A), 2);
    }
}
