using System.Numerics;

namespace Art;

/// <summary>Builds a mountain around the middle of its foot. Another seed gives another shape.</summary>
public delegate void Mountain(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed);

/// <summary>Loose stones, and the mountains that close off the horizon.</summary>
public static class Rocks
{
    public static Prop Stones(int seed, Finish finish) => new("stones", mesh => mesh
        .Rock(new(0, .3f, 0), new(1.3f, 1, 1.1f), finish, seed, .3f)
        .Rock(new(1.25f, .2f, .6f), new(.6f, .5f, .6f), finish.Shade(1.08f), seed + 3, .3f)
        .Rock(new(-.9f, .1f, .8f), new(.35f, .3f, .35f), finish.Shade(.94f), seed + 5, .3f));

    /// <summary>A small mountain of the land that stands where a plan wants it.</summary>
    public static Prop Butte(Land land, float radiusX, float radiusZ, float height, int seed) =>
        new("butte", mesh => land.Mountain(mesh, land, radiusX, radiusZ, height, seed));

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
            [(-.05f, 1.35f), (.2f, 1.08f), (.36f, .98f), (.38f, .94f), (.55f, .92f), (.57f, .87f), (.78f, .85f), (.8f, .81f), (.97f, .79f), (1, .74f)];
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

    /// <summary>What the wind has left of a table mountain: a few towers on a heap of rubble.</summary>
    public static void Towers(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        var depth = radiusZ / radiusX;
        mesh.Loft([Ragged(-.3f, radiusX * 1.3f, depth, seed, .1f), Ragged(height * .22f, radiusX * .85f, depth, seed, .2f)], [land.RockFoot], Caps.Top,
            land.RockTop, 28);
        foreach (var (x, z, width, tall) in new[] { (-.25f, -.1f, .46f, 1.15f), (.4f, .15f, .24f, .95f), (.12f, .5f, .15f, .6f) })
            using (mesh.At(x * radiusX * (seed % 2 * 2 - 1), height * .15f, z * radiusZ))
                Mesa(mesh, land, radiusX * width, radiusZ * width, height * tall, seed);
    }

    /// <summary>Two summits with ridges; the land's <see cref="Land.RockTop"/> is their snow.</summary>
    public static void Peaks(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        foreach (var (x, z, size) in new[] { (-.15f, -.1f, 1), (.5f, .35f, .62f) })
            using (mesh.At(x * radiusX * (seed % 2 * 2 - 1), 0, z * radiusZ, scale: size))
                mesh.Loft(
                    [.. new (float Up, float Reach)[] { (-.04f, 1.25f), (.16f, .95f), (.5f, .6f), (.85f, .33f), (1.35f, .02f) }
                        .Select((layer, i) => Ragged(layer.Up * height, layer.Reach * radiusX, radiusZ / radiusX, seed + i / 3, .34f, i * height * .03f))],
                    [land.RockFoot, land.RockBands[seed % 3], land.RockBands[seed % 3 + 1], land.RockTop], Caps.None, smoothing: 0);
    }

    /// <summary>A ring whose points stray inwards by a share of its radius, and up and down by some metres.</summary>
    static Vector3[] Ragged(float y, float radius, float depth, int seed, float share, float metres = 0)
    {
        var random = new Random(seed * 31);
        var ring = Ring.Shape(y, 14, i => radius * (1 - share * (i % 2 + random.NextSingle()) / 2), depth);
        for (var i = 0; i < ring.Length && radius > 1; i++)
            ring[i].Y += i % 2 == 0 ? -metres : metres * random.NextSingle();
        return ring;
    }
}
