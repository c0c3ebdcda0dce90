using System.Numerics;
using Engine;

namespace Game;

/// <summary>Loose stones, and the mesas that close off the horizon.</summary>
public static class Rocks
{
    public static Prop Stones(int seed, Finish finish) => new("stones", mesh => mesh
        .Rock(new(0, .3f, 0), new(1.3f, 1, 1.1f), finish, seed, .3f)
        .Rock(new(1.25f, .2f, .6f), new(.6f, .5f, .6f), finish.Shade(1.08f), seed + 3, .3f)
        .Rock(new(-.9f, .1f, .8f), new(.35f, .3f, .35f), finish.Shade(.94f), seed + 5, .3f));

    /// <summary>A small table mountain that stands where a plan wants it.</summary>
    public static Prop Butte(Land land, float radiusX, float radiusZ, float height, int seed) =>
        new("butte", mesh => Mesa(mesh, land, radiusX, radiusZ, height, seed));

    /// <summary>A table mountain in the layers of the land, its foot sunk a little into the ground.</summary>
    public static void Mesa(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        const int sides = 26;
        var random = new Random(seed * 31);
        var outline = new float[sides];
        for (var i = 0; i < sides; i++)
            outline[i] = .82f + random.NextSingle() * .34f;

        // Where each layer ends, and how far it stands out: hard layers form ledges.
        ReadOnlySpan<(float Height, float Reach)> layers =
            [(-.05f, 1.5f), (.2f, 1.08f), (.36f, .98f), (.38f, .94f), (.55f, .92f), (.57f, .87f), (.78f, .85f), (.8f, .81f), (.97f, .79f), (1, .74f)];
        var rings = new Vector3[layers.Length][];
        for (var layer = 0; layer < rings.Length; layer++)
        {
            var (level, reach) = layers[layer];
            rings[layer] = Ring.Shape(level * height, sides, i => reach * (layer == 0 ? 1 : outline[i]) * (1 + .03f * (random.NextSingle() - .5f)));
            for (var i = 0; i < sides; i++)
                rings[layer][i] *= new Vector3(radiusX, 1, radiusZ);
        }
        var bands = new Finish[rings.Length - 1];
        bands[0] = land.RockFoot;
        for (var i = 1; i < bands.Length; i++)
            bands[i] = land.RockBands[(i - 1 + seed) % land.RockBands.Count];
        mesh.Loft(rings, bands, Caps.Top, land.RockTop, 28);
    }
}
