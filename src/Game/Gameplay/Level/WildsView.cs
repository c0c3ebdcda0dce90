using System.Numerics;

namespace Game;

/// <summary>What grows and lies beside the road, and the mountains around.</summary>
static class WildsView
{
    /// <summary>Metres from the road's middle between which things grow. Further out, mountains take over.</summary>
    const float Near = 6.5f, Far = 33;

    /// <summary>Up to here, wide windows show the land.</summary>
    const float Beyond = 52;

    /// <summary>The mountains, with their distances from the road and from the northernmost lots. Those in the north close the view.</summary>
    static readonly (float East, float South, float Width, float Depth, float Height, int Seed)[] Range =
    [
        (-23, -15, 12, 9, 13, 1), (-37, -2, 9, 10, 10, 5), (31, -15, 11, 8, 12, 3), (40, -2, 8, 9, 11, 4),
        (-12, -42, 14, 9, 20, 2), (45, -38, 14, 11, 22, 7), (-33, -38, 14, 10, 19, 6),
        (8, -70, 22, 10, 30, 8), (-32, -76, 18, 12, 24, 15), (50, -74, 18, 12, 26, 16),
        (33, 24, 6, 7, 6.5f, 9), (-34, 32, 6, 6, 5.5f, 12), (33, 66, 5, 6, 5, 13), (-34, 80, 7, 7, 6, 14),
    ];

    public static void Add(LevelMap map, Node level)
    {
        var (land, wilds) = (map.Plan.Land, map.Plan.Wilds);
        var random = new Random(wilds.Seed * 7919);
        var length = map.South - map.North;
        var mountains = Mountains(map, level);
        Grass(map, level, random, drifts: 170, 5, 28);
        // What only wide windows show.
        Grass(map, level, new(wilds.Seed), drifts: 70, 28, 46);
        if (land.IsDry)
            SandRipples.Add(map, level, new(wilds.Seed));
        // Plants keep each other company: a tree has bushes at its foot, and stones lie where bushes hold them.
        for (var i = 0; i < length * .3f; i++)
        {
            var (east, z) = (float.Lerp(Near, Far, random.NextSingle()) * (i % 2 * 2 - 1), float.Lerp(map.North + 22, map.South - 8, random.NextSingle()));
            Thicket(land.Trees, 1.8f * wilds.Trees, east, z, .8f, 1.45f, .9f);
            Thicket(land.Bushes, 2.4f * wilds.Bushes, east, z + 1, .9f, 1.6f, .7f);
            Thicket(land.Stones, wilds.Stones, east, z, .6f, 1.4f, 1.1f);
        }
        for (var i = 0; i < length * .16f; i++)
        {
            var (east, z) = (float.Lerp(Far - 3, Beyond, random.NextSingle()) * (i % 2 * 2 - 1), float.Lerp(map.NorthernLots, map.South - 20, random.NextSingle()));
            Thicket(land.Trees, 2.2f * wilds.Trees, east, z, 1, 1.6f, .9f);
            Thicket(land.Bushes, 2.2f * wilds.Bushes, east, z + 1, 1, 1.7f, .7f);
            Thicket(land.Stones, wilds.Stones, east, z, .8f, 1.6f, 1.1f);
        }
        for (var (west, east) = (map.WesternGap, map.EasternGap); west > map.NorthernLots - 2; west -= Site.Row, east -= Site.Row)
        {
            Fill(-1, west);
            Fill(1, east);
        }

        void Thicket(IReadOnlyList<Prop> props, float count, float east, float z, float smallest, float largest, float radius)
        {
            for (var i = random.NextSingle(); i < count; i++)
                Place(Any(props), east + random.NextSingle() * 5 - 2.5f, z + random.NextSingle() * 5 - 2.5f,
                    float.Lerp(smallest, largest, random.NextSingle()), radius);
        }

        // The strips between the lots are narrow: small things only.
        void Fill(int side, float z)
        {
            for (var i = 0; i < 5 * (wilds.Bushes + wilds.Stones) / 2; i++)
                Place(Any(random.Next(4) == 0 ? land.Stones : land.Bushes), side * (6.6f + random.NextSingle() * 10),
                    z + random.NextSingle() - .5f, .55f + random.NextSingle() * .25f, .3f);
        }

        void Place(Prop prop, float east, float z, float scale, float radius)
        {
            var x = map.Road.X(z) + east;
            if (map.IsFree(x, z, radius * scale) && mountains.TrueForAll(mountain => ((new Vector2(x, z) - mountain.Middle) / mountain.Radii).Length() > 1.15f))
                level.Add(prop.Standing().At(x, GroundView.Height(map, x, z), z).Turned(random.Next(360)).Scaled(scale));
        }

        Prop Any(IReadOnlyList<Prop> props) => props[random.Next(props.Count)];
    }

    /// <summary>Tufts of three blades, in drifts. They are too low to be in anybody's way.</summary>
    static void Grass(LevelMap map, Node level, Random random, int drifts, float near, float far)
    {
        var (mesh, colors) = (new MeshBuilder(), map.Plan.Land.Grass);
        for (var drift = 0; drift < drifts && colors.Count > 0; drift++)
        {
            var (east, south) = (float.Lerp(near, far, random.NextSingle()) * (drift % 2 * 2 - 1),
                float.Lerp(map.NorthernLots - 14, map.South - 18, random.NextSingle()));
            for (var i = 0; i < 5; i++)
            {
                var z = south + random.NextSingle() * 3;
                var x = map.Road.X(z) + east + random.NextSingle() * 3 - 1.5f;
                if (!map.IsOpenLand(x, z, .3f))
                    continue;
                using (mesh.At(x, GroundView.Height(map, x, z), z, scale: .7f + random.NextSingle() * .45f))
                    for (var blade = -1; blade <= 1; blade++)
                        mesh.Triangle(new(blade * .1f - .13f, 0, 0), new(blade * .1f + .13f, 0, 0), new(blade * .42f, .26f, Math.Abs(blade) * .25f - .62f),
                            colors[drift / 2 % colors.Count]);
            }
        }
        if (mesh.Triangles > 0)
            level.Add(new Node("grass") { new MeshRenderer { Mesh = mesh.Build("grass"), Material = SignPainter.Material, CastsShadow = false } });
    }

    /// <summary>Adds the mountains, and tells which ground they cover.</summary>
    static List<(Vector2 Middle, Vector2 Radii)> Mountains(LevelMap map, Node level)
    {
        var (grown, north) = (map.Plan.Wilds.Mesas, map.NorthernLots);
        List<(Vector2, Vector2)> covered = [];
        foreach (var (east, south, width, depth, height, seed) in Range)
        {
            var (x, z) = (map.Road.X(Math.Max(north, north + south)) + (east + (south > 0 ? MathF.CopySign(map.Plan.Wilds.Valley, east) : 0)) * map.Aside, north + south);
            if (grown <= 0 || map.BeyondLand(x, z) > -width * 1.4f)
                continue;
            var mountain = new Prop("mountain", mesh => map.Plan.Land.Mountain(mesh, map.Plan.Land, width, depth, height * grown, seed));
            level.Add(mountain.Standing().At(x, 0, z));
            covered.Add((new(x, z), new(width, depth)));
        }
        return covered;
    }
}
