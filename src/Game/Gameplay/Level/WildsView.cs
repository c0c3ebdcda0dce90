using System.Numerics;
using Engine;

namespace Game;

/// <summary>What grows and lies beside the road, and the mountains around.</summary>
static class WildsView
{
    /// <summary>Metres from the road's middle between which things grow. Further out, mountains take over.</summary>
    const float Near = 6.5f, Far = 38;

    /// <summary>Where the lots end.</summary>
    const float Open = 17.8f;

    public static void Add(LevelMap map, Node level)
    {
        var (land, wilds) = (map.Plan.Land, map.Plan.Wilds);
        var random = new Random(wilds.Seed * 7919);
        var length = map.South - map.North;
        Mountains(map, level);
        Trails(map, level, random);
        Scatter(land.Trees, .55f * wilds.Trees, .75f, 1.35f, .9f);
        Scatter(land.Bushes, .9f * wilds.Bushes, .9f, 1.6f, .7f);
        Scatter(land.Stones, .4f * wilds.Stones, .7f, 1.7f, 1.1f);
        for (var (west, east) = (map.WesternGap, map.EasternGap); west > map.North; west -= Site.Row, east -= Site.Row)
        {
            Fill(-1, west);
            Fill(1, east);
        }

        void Scatter(IReadOnlyList<Prop> props, float perMetre, float smallest, float largest, float radius)
        {
            for (var i = 0; i < length * perMetre; i++)
            {
                var z = float.Lerp(map.North + 12, map.South, random.NextSingle());
                var far = float.Lerp(Near, Far, random.NextSingle());
                Place(Any(props), far * (random.Next(2) * 2 - 1), z, float.Lerp(smallest, largest, random.NextSingle()), radius);
            }
        }

        // The strips between the lots are narrow: small things only.
        void Fill(int side, float z)
        {
            for (var i = 0; i < 7 * (wilds.Bushes + wilds.Stones) / 2; i++)
                Place(Any(random.Next(4) == 0 ? land.Stones : land.Bushes), side * (6.6f + random.NextSingle() * 10),
                    z + random.NextSingle() - .5f, .55f + random.NextSingle() * .25f, .3f);
        }

        void Place(Prop prop, float east, float z, float scale, float radius)
        {
            var x = map.Road.X(z) + east;
            if (map.IsFree(x, z, radius * scale))
                Put(level, prop, x, GroundView.Height(map, x, z), z, random.Next(360), scale);
        }

        Prop Any(IReadOnlyList<Prop> props) => props[random.Next(props.Count)];
    }

    public static void Put(Node level, Prop prop, float x, float y, float z, float turn, float scale)
    {
        var node = new Node(prop.Name) { new MeshRenderer { Mesh = prop.Mesh, Material = SignPainter.Material } };
        node.Transform.LocalPosition = new(x, y, z);
        node.Transform.LocalRotation = Rotations.Yaw(turn);
        node.Transform.LocalScale = new(scale);
        level.Add(node);
    }

    /// <summary>Old wheel tracks that wind through the land.</summary>
    static void Trails(LevelMap map, Node level, Random random)
    {
        var mesh = new MeshBuilder();
        Finish dust = new Finish(map.Plan.Land.DarkGround).Shade(1.02f);
        for (var i = 0; i < 6; i++)
        {
            var middle = (i % 2 * 2 - 1) * (Open + 1.5f + random.NextSingle() * 8);
            var points = Enumerable.Range(0, 9).Select(step => new RoadPoint(
                map.Road.X(map.North + step * 22) + middle + random.NextSingle() * 5, map.North + 10 + step * 22));
            var trail = new RoadCourse([.. points]);
            foreach (var wheel in new[] { -.75f, .75f })
                Draw(trail, wheel);
        }
        level.Add(new Node("trails") { new MeshRenderer { Mesh = mesh.Build("trails"), Material = SignPainter.Material, CastsShadow = false } });

        void Draw(RoadCourse trail, float east)
        {
            const float width = .17f, step = 1.5f;
            for (var z = map.North + 20; z < map.South - 20; z += step)
                mesh.Quad(On(east - width, z + step), On(east + width, z + step), On(east + width, z), On(east - width, z), dust);

            Vector3 On(float offset, float z)
            {
                var point = trail.At(offset, z);
                return point with { Y = GroundView.Height(map, point.X, z) + .03f };
            }
        }
    }

    /// <summary>They close the view to the north.</summary>
    static void Mountains(LevelMap map, Node level)
    {
        var grown = map.Plan.Wilds.Mesas;
        if (grown <= 0)
            return;
        var mesh = new MeshBuilder();
        var (north, aside) = (map.NorthernLots, map.Aside);
        foreach (var (east, z, width, depth, height, seed) in new[]
        {
            (-21f, -14f, 12f, 9f, 13f, 1), (-34, -2, 9, 10, 10, 5), (29, -16, 11, 8, 12, 3), (38, -4, 8, 9, 11, 4),
            (-12, -42, 14, 9, 20, 2), (42, -40, 14, 11, 22, 7), (-30, -38, 14, 10, 19, 6), (8, -70, 22, 10, 30, 8), (-32, -76, 18, 12, 24, 15), (50, -74, 18, 12, 26, 16),
            (27, 24, 6, 7, 6.5f, 9), (-28, 32, 6, 6, 5.5f, 12), (28, 66, 5, 6, 5, 13), (-30, 80, 7, 7, 6, 14),
        })
        {
            var x = map.Road.X(Math.Max(north, north + z)) + east * aside;
            if (map.Offshore(x, north + z) > -width * 1.3f)
                continue;
            using (mesh.At(x, 0, north + z))
                Rocks.Mesa(mesh, map.Plan.Land, width, depth, height * grown, seed);
        }
        level.Add(new Node("mountains") { new MeshRenderer { Mesh = mesh.Build("mountains"), Material = SignPainter.Material } });
    }
}
