using System.Numerics;

namespace Offers;

/// <summary>Cuts a model in two, each half closed where it was cut.</summary>
static class Saw
{
    /// <summary>Corners that are less than a two-thousandth of a metre apart count as the same one.</summary>
    const float Grain = 2000;

    record struct Corner(Vector3 Position, Vector3 Normal, Vector2 Uv, uint Color);

    /// <summary>Keeps the part of the model on the side of the plane to which its normal points.</summary>
    public static Mesh Keep(this Mesh mesh, Plane plane)
    {
        var (kept, edges) = (new List<Corner>(), new List<(Corner From, Corner To)>());
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            Clip([At(mesh.Indices[i]), At(mesh.Indices[i + 1]), At(mesh.Indices[i + 2])]);
        Close();
        return new(mesh.Name, [.. kept.Select(corner => corner.Position)], [.. kept.Select(corner => (Normal)corner.Normal)],
            [.. kept.Select(corner => corner.Uv)], [.. kept.Select(corner => corner.Color)], [.. Enumerable.Range(0, kept.Count)]);

        Corner At(int i) => new(mesh.Positions[i], mesh.Normals[i], mesh.Uv[i], mesh.Colors[i]);

        void Clip(Corner[] triangle)
        {
            var (rest, cut) = (new List<Corner>(4), new List<Corner>(2));
            foreach (var (i, corner) in triangle.Index())
            {
                var next = triangle[(i + 1) % 3];
                var (here, there) = (Plane.DotCoordinate(plane, corner.Position), Plane.DotCoordinate(plane, next.Position));
                if (here >= 0)
                    rest.Add(corner);
                if (here >= 0 == there >= 0)
                    continue;
                var between = Between(corner, next, here / (here - there));
                rest.Add(between);
                cut.Add(between);
            }
            for (var i = 2; i < rest.Count; i++)
                kept.AddRange([rest[0], rest[i - 1], rest[i]]);
            if (cut is [var from, var to])
                edges.Add((from, to));
        }

        // Each part that is cut is convex, so that a fan of triangles closes it.
        void Close()
        {
            var bodies = new Dictionary<Vector3, Vector3>();
            foreach (var (from, to) in edges)
                bodies[BodyOf(Place(from))] = BodyOf(Place(to));
            foreach (var body in edges.GroupBy(edge => BodyOf(Place(edge.From))))
            {
                var middle = body.Aggregate(Vector3.Zero, (sum, edge) => sum + edge.From.Position + edge.To.Position) / (2 * body.Count());
                foreach (var (from, to) in body)
                {
                    var isFront = Vector3.Dot(Vector3.Cross(from.Position - middle, to.Position - middle), plane.Normal) < 0;
                    foreach (var place in isFront ? [middle, from.Position, to.Position] : new[] { middle, to.Position, from.Position })
                        kept.Add(new(place, -plane.Normal, MeshBuilder.Blank, from.Color));
                }
            }

            Vector3 BodyOf(Vector3 place)
            {
                while (bodies.TryGetValue(place, out var next) && next != place)
                    place = next;
                return place;
            }
        }
    }

    static Vector3 Place(Corner corner) => Vector3.Round(corner.Position * Grain);

    static Corner Between(Corner one, Corner other, float share) => new(Vector3.Lerp(one.Position, other.Position, share),
        Vector3.Normalize(Vector3.Lerp(one.Normal, other.Normal, share)), Vector2.Lerp(one.Uv, other.Uv, share), one.Color);
}
