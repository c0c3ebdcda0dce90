using System.Collections.Concurrent;
using System.Numerics;

namespace Game;

/// <summary>Splashes of dirt that follow the shape of a car.</summary>
static class Mud
{
    const int Splashes = 34, Corners = 9;

    static readonly ConcurrentDictionary<CarModel, Mesh> Meshes = [];
    static readonly Finish[] Dirt = [0x7D6146, 0x8F7152, 0x6A5039];

    public static Mesh On(CarModel car) => Meshes.GetOrAdd(car, Throw);

    static Mesh Throw(CarModel car)
    {
        var (body, random, splashes) = (car.Mesh(CarPaint.All[0]), new Random(car.Name.Length), new MeshBuilder());
        var (min, max) = (body.Bounds.Min, body.Bounds.Max);
        for (var i = 0; i < Splashes; i++)
        {
            // Most of it comes from below and sticks near the edges.
            var side = random.Next(2) * 2 - 1;
            var middle = new Vector3(side * float.Lerp(max.X * .3f, max.X * .86f, MathF.Sqrt(random.NextSingle())), 0,
                float.Lerp(min.Z + .2f, max.Z - .2f, random.NextSingle()));
            var size = .15f + random.NextSingle() * .24f;
            var edge = new Vector3?[Corners];
            for (var corner = 0; corner < Corners; corner++)
            {
                var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Corners);
                edge[corner] = Land(body, middle + new Vector3(cos, 0, sin) * (size * (.6f + random.NextSingle() * .7f)));
            }
            if (Land(body, middle) is not { } center)
                continue;
            var finish = Dirt[random.Next(Dirt.Length)];
            for (var corner = 0; corner < Corners; corner++)
                if (edge[corner] is { } a && edge[(corner + 1) % Corners] is { } b && MathF.Abs(a.Y - center.Y) < .25f && MathF.Abs(b.Y - center.Y) < .25f)
                    splashes.Triangle(center, b, a, finish);
        }
        return splashes.Build($"mud on {car.Name}");
    }

    /// <summary>Where something that falls straight down hits the car.</summary>
    static Vector3? Land(Mesh body, Vector3 place)
    {
        var height = 0f;
        for (var i = 0; i < body.Indices.Length; i += 3)
        {
            var (a, b, c) = (body.Positions[body.Indices[i]], body.Positions[body.Indices[i + 1]], body.Positions[body.Indices[i + 2]]);
            var area = (b.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (b.Z - a.Z);
            if (area == 0)
                continue;
            var v = ((place.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (place.Z - a.Z)) / area;
            var w = ((b.X - a.X) * (place.Z - a.Z) - (place.X - a.X) * (b.Z - a.Z)) / area;
            if (v >= 0 && w >= 0 && v + w <= 1)
                height = Math.Max(height, a.Y + v * (b.Y - a.Y) + w * (c.Y - a.Y));
        }
        return height == 0 ? null : place with { Y = height + .012f };
    }
}
