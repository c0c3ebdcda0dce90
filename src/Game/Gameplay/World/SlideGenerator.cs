using System.Numerics;

namespace Game;

/// <summary>Builds a water slide along a path: the chute on its legs, an arch at each end, and the water that runs down it.</summary>
public static class SlideGenerator
{
    const float Radius = .9f, Wall = .14f, Step = .4f, BetweenLegs = 4.5f;

    /// <summary>Of the water: how high it stands in the chute, how wide it is there, and the metres over which it fades at its ends.</summary>
    const float Level = .2f, HalfWidth = .58f, Fade = 1.2f;

    static readonly Finish White = Finish.Satin(0xFFFFFF);

    /// <summary>The outline of the chute: down one rim and up the other, then back around the outside.</summary>
    static readonly Vector2[] Section = [.. Arc(Radius), .. Arc(Radius + Wall).Reverse(), Arc(Radius).First()];

    /// <param name="path">The bottom of the chute, in the direction in which the water runs.</param>
    public static Node Make(BezierPath path, Color color)
    {
        var chute = new MeshBuilder().Sweep(path, Section, Finish.Paint(color), Step);
        for (var distance = .3f; distance < path.Length; distance += BetweenLegs)
            if (path.PointAt(distance) is { Y: > .6f } top)
                chute.Cylinder(top with { Y = 0 }, .17f, top.Y - Wall / 2, White, sides: 8).Cylinder(top with { Y = 0 }, .36f, .2f, White, sides: 8);
        foreach (var end in new[] { 0, path.Length })
            chute.Tube([.. Arc(Radius + Wall / 2).Select(point => On(path, end, point with { Y = 2 * Radius - point.Y }))], .17f, White, sides: 8);
        return new("slide")
        {
            new MeshRenderer { Mesh = chute.Build("slide"), Material = SignPainter.Material },
            new Node("water") { Water(path) },
        };
    }

    static MeshRenderer Water(BezierPath path)
    {
        var (mesh, count) = (new MeshBuilder(), (int)MathF.Ceiling(path.Length / Step));
        Vector2 left = new(-HalfWidth, Level), right = new(HalfWidth, Level);
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (path.Length * i / count, path.Length * (i + 1) / count);
            mesh.Picture(new(On(path, from, left), On(path, from, right), On(path, to, right), On(path, to, left)), new(0, to), new(1, from),
                Finish.Satin(0x46C3E8));
        }
        var material = new Material("world_stream") { Transparent = true, DepthWrite = false, CastsShadow = false };
        material.Set("_Stream", new Vector4(path.Length, Fade, 0, 0));
        return new() { Mesh = mesh.Build("water"), Material = material, CastsShadow = false, Moves = true };
    }

    static IEnumerable<Vector2> Arc(float radius) =>
        Enumerable.Range(0, 9).Select(i => new Vector2(-MathF.Cos(i * MathF.PI / 8) * radius, Radius - MathF.Sin(i * MathF.PI / 8) * radius));

    static Vector3 On(BezierPath path, float distance, Vector2 point) =>
        path.PointAt(distance) + Vector3.Transform(new Vector3(point, 0), path.RotationAt(distance));
}
