using System.Numerics;

namespace Game;

/// <summary>The walls of a gorge in the layers of the land, with the sea at their feet and a bridge for the road.</summary>
static class GorgeView
{
    const float Step = 1.1f, Lip = 3;

    /// <summary>The gorge is as long as the ground. In the west there is nothing but sea before the walls end.</summary>
    const float West = -64, East = GroundView.Reach;

    public static void Add(LevelMap map, Node level)
    {
        var (gorge, land, mesh) = (map.Plan.Gorge!, map.Plan.Land, new MeshBuilder());
        var random = new Random(5);
        // From the rim down: how deep, and how far a ledge stands out.
        (float Down, float Out)[] layers = [(0, 0), (.05f, .15f), (.2f, .1f), (.22f, .5f), (.42f, .45f), (.45f, .85f), (.68f, .8f), (.71f, 1.25f),
            (1, 1.4f)];
        var count = (int)((East - West) / Step);
        var rough = new float[count + 2, layers.Length];
        for (var i = 0; i <= count + 1; i++)
            for (var layer = 1; layer < layers.Length; layer++)
                rough[i, layer] = layer % 2 == 0 ? rough[i, layer - 1] : (random.NextSingle() - .35f) * .8f;

        using (mesh.Soft(18))
            for (var i = 0; i < count; i++)
                for (var layer = 1; layer < layers.Length; layer++)
                {
                    mesh.Quad(North(i, layer), North(i + 1, layer), North(i + 1, layer - 1), North(i, layer - 1),
                        land.RockBands[(layer - 1) / 2 % land.RockBands.Count]);
                    mesh.Quad(South(i + 1, layer), South(i, layer), South(i, layer - 1), South(i + 1, layer - 1),
                        land.RockBands[(layer - 1) / 2 % land.RockBands.Count]);
                }
        // Turf hangs over the edge, and more ground hides where the coarse cells end.
        foreach (var side in new[] { -1, 1 })
        {
            float Edge(float x) => side < 0 ? gorge.North(x) : gorge.South(x);
            // Where the edge runs north, the cells end further from it.
            Vector3 At(float x, float away, float y) => new(x, y, Edge(x) + side * away
                * MathF.Sqrt(1 + MathF.Pow(Edge(x + .5f) - Edge(x - .5f), 2)));
            for (var i = 0; i < count; i++)
            {
                Vector3 a = At(X(i), -.35f, .014f), b = At(X(i + 1), -.35f, .014f), c = At(X(i + 1), .6f, .014f), d = At(X(i), .6f, .014f);
                mesh.Quad(side < 0 ? a : d, side < 0 ? b : c, side < 0 ? c : b, side < 0 ? d : a, land.Shoulder);
            }
            // Far away, those cells are larger.
            var posts = Enumerable.Range(0, count + 1).Select(i => (Near: At(X(i), .5f, .006f), Far: At(X(i), X(i) > GroundView.HalfWidth - 2 ? 2 * Lip : Lip, .006f)))
                .Select(post => side < 0 ? (post.Far, post.Near) : post).ToArray();
            level.Add(new Node("lip") { new MeshRenderer { Mesh = GroundView.Strip(map, posts), Material = GroundView.Material } });
        }
        // The sea, paler at the foot of the rocks.
        var sea = land.Sea;
        for (var i = 0; i < count; i++)
        {
            float a = X(i), b = X(i + 1), last = 0;
            foreach (var (end, finish) in sea)
            {
                float Share(float x, float away) => Math.Min(gorge.North(x) + 1 + away, gorge.South(x));
                if (Share(a, last) >= gorge.South(a) && Share(b, last) >= gorge.South(b))
                    break;
                float wave(float x, float away) => away < .1f ? 0 : MathF.Sin(x * 1.3f + away) * .22f;
                var y = -gorge.Depth - last * .002f;
                mesh.Quad(new(a, y, Share(a, end + wave(a, end))), new(b, y, Share(b, end + wave(b, end))),
                    new(b, y, Share(b, last + wave(b, last))), new(a, y, Share(a, last + wave(a, last))),
                    last < 2 ? finish : Finish.Satin(finish));
                last = end;
            }
        }
        var (deep, depth) = (Finish.Satin(sea[^1].Finish), -gorge.Depth - sea[^2].End * .002f);
        mesh.Quad(new(-GroundView.Reach, depth, gorge.South(West)), new(West, depth, gorge.South(West)), new(West, depth, gorge.North(West)), new(-GroundView.Reach, depth, gorge.North(West)), deep);
        level.Add(new Node("gorge") { new MeshRenderer { Mesh = mesh.Build("gorge"), Material = SignPainter.Material } });
        level.Add(new Node("bridge") { new MeshRenderer { Mesh = Bridge(map, gorge), Material = SignPainter.Material } });

        float X(int i) => West + i * Step;
        Vector3 North(int i, int layer) => new(X(i), -layers[layer].Down * gorge.Depth, gorge.North(X(i)) + layers[layer].Out + rough[i, layer]);
        Vector3 South(int i, int layer) => new(X(i), -layers[layer].Down * gorge.Depth, gorge.South(X(i)) - layers[layer].Out - rough[i, layer]);
    }

    static Mesh Bridge(LevelMap map, Gorge gorge)
    {
        var mesh = new MeshBuilder();
        Finish red = Finish.Satin(0xE8442C), dark = 0xB8301E, stone = 0xF0DCC0;
        var x = map.Road.X(gorge.Z);
        float north = gorge.North(x) - .9f, south = gorge.South(x) + .9f, middle = (north + south) / 2, length = south - north;
        const float side = RoadCourse.HalfWidth + .95f, tower = 7.4f;
        foreach (var edge in new[] { -1, 1 })
        {
            mesh.Box(new(x + edge * side, -.9f, middle), new(.5f, 1.15f, length), dark, .05f);
            // Towers at both ends, and the cables that hang between them.
            Vector3[] cable = [.. Enumerable.Range(0, 13).Select(i =>
                new Vector3(x + edge * side, 1.5f + MathF.Pow((i - 6) / 6f, 2) * (tower - 2), float.Lerp(north, south, i / 12f)))];
            mesh.Tube(cable, .15f, red, sides: 6);
            for (var i = 1; i < 12; i++)
                mesh.Box(cable[i] with { Y = .2f }, new(.09f, cable[i].Y - .2f, .09f), red, 0);
            mesh.Box(new(x + edge * side, 1, middle), new(.14f, .16f, length), red, 0);
            foreach (var z in new[] { north, south })
                mesh.Box(new(x + edge * side, -1, z), new(1.5f, 1.5f, 1.5f), stone, .08f)
                    .Box(new(x + edge * side, .4f, z), new(.85f, tower - .2f, .85f), red, .06f, new(.75f, .75f))
                    .Box(new(x + edge * side, tower + .1f, z), new(.95f, .3f, .95f), 0xFFF4DF, .05f);
        }
        foreach (var z in new[] { north, south })
            mesh.Box(new(x, tower - .75f, z), new(side * 2, .62f, .5f), red, .08f).Box(new(x, tower - 1.75f, z), new(side * 2, .26f, .34f), dark, 0);
        // Boards instead of asphalt, so that one feels it.
        for (var z = north + .4f; z < south - .3f; z += .92f)
            mesh.Flat(Side.Lying(new(x, .058f, z), RoadCourse.HalfWidth * 2 - .9f, .8f), (int)(z * 3) % 2 == 0 ? 0xC08A5C : 0xB27C50);
        return mesh.Build("bridge");
    }
}
