using System.Numerics;

namespace Engine.Tests;

public class MeshBuilderTests
{
    static readonly Vector2[] Star = [.. Enumerable.Range(0, 10).Select(i =>
        new Vector2(MathF.Cos(i * MathF.Tau / 10), MathF.Sin(i * MathF.Tau / 10)) * (i % 2 == 0 ? 1.5f : .7f))];

    public static TheoryData<string, Action<MeshBuilder>> Bodies => new()
    {
        { "bevelled box", m => m.Box(default, new(2, 1, 3), 0xFF0000, taper: new(.8f, .6f)) },
        { "thin box", m => m.Box(default, new(2, .1f, 3), 0xFF0000) },
        { "cone", m => m.Cylinder(new(1, 2, 3), 1, 2, 0xFF0000, topRadius: .2f) },
        { "axle", m => m.Axle(default, 1, .5f, 0xFF0000) },
        { "car body", m => m.Loft([Ring.Rectangle(0, -1, 1, -2, 2, .3f), Ring.Rectangle(1, -.8f, .8f, -1.5f, 1, .2f)], [0xFF0000]) },
        { "ribs", m => m.Loft([Ring.Star(0, 1, .7f, 12), Ring.Star(1, .5f, .4f, 12)], [0xFF0000]) },
        { "star board", m => m.Extrude(Star, -.2f, .2f, 0xFF0000) },
        { "board with corners on a straight edge", m => m.Extrude([new(0, 0), new(1, 0), new(2, 0), new(3, 0), new(3, 1), new(0, 1)], 0, 1, 0xFF0000) },
        { "clockwise board", m => m.Extrude([new(0, 0), new(0, 1), new(1, 1), new(1, 0)], 0, 1, 0xFF0000) },
        { "rock", m => m.Rock(default, Vector3.One, 0xFF0000, seed: 7) },
        { "ball", m => m.Ball(default, new(1, 2, 1), 0xFF0000) },
        { "bent tube", m => m.Tube([new(0, 0, 0), new(0, 1, 0), new(1, 2, 0), new(3, 2, 1)], .1f, 0xFF0000) },
    };

    [Theory, MemberData(nameof(Bodies))]
    public void Bodies_are_closed_and_look_outwards(string name, Action<MeshBuilder> build)
    {
        var builder = new MeshBuilder();
        using (builder.At(5, 1, -3, turn: 40, scale: 2, pitch: 20, roll: -70))
            build(builder);
        var mesh = builder.Build(name);

        var edges = new Dictionary<(Vector3, Vector3), int>();
        var volume = 0f;
        foreach (var corners in mesh.Indices.Chunk(3))
        {
            Vector3 a = mesh.Positions[corners[0]], b = mesh.Positions[corners[1]], c = mesh.Positions[corners[2]];
            volume += Vector3.Dot(a - mesh.Bounds.Center, Vector3.Cross(b - mesh.Bounds.Center, c - mesh.Bounds.Center));
            var face = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            Assert.All(corners, i => Assert.InRange(Vector3.Dot(mesh.Normals[i], face), .4f, 1.002f));
            foreach (var (from, to) in new[] { (a, b), (b, c), (c, a) })
            {
                edges[(from, to)] = edges.GetValueOrDefault((from, to)) + 1;
                edges[(to, from)] = edges.GetValueOrDefault((to, from)) - 1;
            }
        }
        Assert.All(edges, edge => Assert.Equal(0, edge.Value));
        Assert.True(volume > 0);
    }

    [Fact]
    public void Equal_vertices_are_merged_only_where_the_surface_is_smooth()
    {
        Assert.Equal(162, new MeshBuilder().Ball(default, Vector3.One, 0xFF0000).Build("ball").Positions.Length);
        Assert.Equal(24, new MeshBuilder().Box(default, Vector3.One, 0xFF0000, bevel: 0).Build("cube").Positions.Length);
    }

    [Fact]
    public void Poses_nest_and_turn_as_scene_objects_do()
    {
        var builder = new MeshBuilder();
        using (builder.At(10, turn: 90))
        using (builder.At(z: -1))
            builder.Triangle(default, Vector3.UnitX, Vector3.UnitY, 0xFF0000);
        builder.Triangle(default, Vector3.UnitX, Vector3.UnitY, 0xFF0000);
        var mesh = builder.Build("turned");

        // Ahead is -Z; after a quarter turn clockwise it is +X.
        Assert.Equal(0, Vector3.Distance(new(11, 0, 0), mesh.Positions[0]), 5);
        Assert.Equal(Vector3.Zero, mesh.Positions[3]);
    }
}
