using static Engine.Finish;

namespace Events;

/// <summary>Stones that still grow.</summary>
static class Crystals
{
    static readonly float[] Sides = [1, .82f, .68f, .8f, 1.12f, 1.2f], Tip = [1.35f, 1.05f, .85f, 1, 1.4f, 1.6f];

    /// <summary>A few around a tall one, in a nest of rubble.</summary>
    public static Prop Cluster(int seed, int color) => new("crystals", mesh =>
    {
        var (random, finish) = (new Random(seed), Jewels.Colors[color]);
        mesh.Crystal(.62f, 3.1f, finish, seed * 20, random.Next(-8, 8));
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.26f + seed);
            using (mesh.At(cos * .85f, 0, sin * .85f))
                mesh.Crystal(.3f + random.NextSingle() * .2f, 1.1f + random.NextSingle() * 1.2f, finish, i * 72, -cos * 24);
        }
        for (var i = 0; i < 4; i++)
            mesh.Rock(new(MathF.Cos(i * 1.7f) * 1.2f, 0, MathF.Sin(i * 1.7f) * 1.2f), new(.55f, .36f, .5f), 0xB493D0, seed + i, .25f, 0);
    });

    /// <summary>Three that have only just looked out of the ground.</summary>
    public static Prop Sprouts(int color) => new("small crystals", mesh =>
    {
        foreach (var (x, z, height, lean) in new[] { (0, 0, 1.1f, 6), (.38f, .15f, .7f, -24), (-.3f, .25f, .6f, 26) })
            using (mesh.At(x, 0, z))
                mesh.Crystal(.24f, height, Jewels.Colors[color], height * 90, lean);
    });

    /// <summary>A prism with a cut tip, standing on its foot.</summary>
    public static MeshBuilder Crystal(this MeshBuilder mesh, float radius, float height, Finish color, float turn = 0, float lean = 0)
    {
        using (mesh.At(turn: turn, roll: lean))
        {
            var rings = new[] { Ring.Circle(-.3f, radius * .8f, 6), Ring.Circle(height * .72f, radius, 6), Ring.Circle(height, radius * .12f, 6) };
            foreach (var (band, light) in new[] { Sides, Tip }.Index())
                for (var i = 0; i < 6; i++)
                    mesh.Quad(rings[band][i], rings[band + 1][i], rings[band + 1][(i + 1) % 6], rings[band][(i + 1) % 6], Paint(color).Shade(light[i]));
        }
        return mesh;
    }
}
