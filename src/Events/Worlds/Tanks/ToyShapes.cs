using System.Numerics;

namespace Events;

/// <summary>What a playground is furnished with.</summary>
static class ToyShapes
{
    static readonly Finish Band = 0x2B2C45;

    /// <summary>Stuck into the ground, tip upwards.</summary>
    public static MeshBuilder Crayon(this MeshBuilder mesh, float x, float z, Finish wax, float height = 4, float radius = .55f, float lean = 0)
    {
        using (mesh.At(x, 0, z, roll: lean))
            mesh.Lathe(default,
                [
                    (radius * .95f, 0), (radius * .95f, height * .14f), (radius, height * .15f), (radius, height * .24f), (radius, height * .3f),
                    (radius, height * .34f), (radius, height * .56f), (radius, height * .62f), (radius, height * .72f), (radius * .9f, height * .75f),
                    (radius * .38f, height * .97f), (radius * .2f, height),
                ],
                [wax, wax, wax.Shade(1.12f), Band, wax.Shade(1.12f), Toy.Cream, Band, wax.Shade(1.12f), wax, wax, wax], 12, Caps.Top);
        return mesh;
    }

    /// <summary>A wooden cube with a letter on it.</summary>
    public static MeshBuilder Block(this MeshBuilder mesh, Vector3 foot, float size, float turn, Finish paint, string letter, SignColors colors)
    {
        var sign = SignPainter.Word(letter, 1, 1, colors);
        using (mesh.At(foot.X, foot.Y, foot.Z, turn, size))
            mesh.Box(default, new(1, 1, 1), paint, .09f)
                .Picture(Side.Upright(new(0, .1f, .506f), .8f, .8f), sign.UpperLeft, sign.LowerRight, Finish.Sign(0xFFFFFF))
                .Picture(Side.Lying(new(0, 1.006f, 0), .8f, .8f), sign.UpperLeft, sign.LowerRight, Finish.Sign(0xFFFFFF));
        return mesh;
    }

    /// <summary>A fat ring around a rectangle, blown up in two colours.</summary>
    public static MeshBuilder Pool(this MeshBuilder mesh, float width, float depth, float thick, float corner, Finish first, Finish second)
    {
        var rim = Ring.Rectangle(0, -width / 2, width / 2, -depth / 2, depth / 2, corner, 5);
        List<Vector3> points = [];
        foreach (var (i, point) in rim.Index())
        {
            var next = rim[(i + 1) % rim.Length];
            var steps = Math.Max(1, (int)(Vector3.Distance(point, next) / 1.2f));
            for (var step = 0; step < steps; step++)
                points.Add(Vector3.Lerp(point, next, (float)step / steps));
        }
        for (var i = 0; i < points.Count; i++)
            mesh.Tube([points[i], points[(i + 1) % points.Count], Vector3.Lerp(points[(i + 1) % points.Count], points[(i + 2) % points.Count], .05f)],
                thick, i % 4 < 2 ? first : second, sides: 10);
        return mesh;
    }

    /// <summary>A layer of balls in many colours, each in the gap between two others.</summary>
    public static MeshBuilder Balls(this MeshBuilder mesh, Random random, float halfWidth, float halfDepth, float y, float radius, Finish[] paints)
    {
        var (pitch, row) = (radius * 1.8f, 0);
        for (var z = -halfDepth; z <= halfDepth; z += pitch * .87f, row++)
            for (var x = row % 2 * pitch / 2 - halfWidth; x <= halfWidth; x += pitch)
                mesh.Ball(new(x + random.NextSingle() * .1f, y, z + random.NextSingle() * .1f), new(radius), paints[random.Next(paints.Length)], 1);
        return mesh;
    }
}
