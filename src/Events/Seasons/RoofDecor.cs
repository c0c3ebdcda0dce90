using System.Numerics;

namespace Events;

/// <summary>A figure on the roof of a business, if there is room for one.</summary>
sealed class RoofDecor(BuildingView house, Prop guest) : Component
{
    /// <summary>How much even room a figure needs around it, how uneven that may be, and how far signs and the business's emblem have to be.</summary>
    const float Room = .75f, Uneven = .12f, LeastHeight = 2, FromEmblem = 2.1f, LowestSign = .6f;

    static readonly Vector2[] Around = [new(Room, Room), new(-Room, Room), new(Room, -Room), new(-Room, -Room), new(0, Room), new(Room, 0), new(-Room, 0), new(0, -Room)];

    /// <summary>The distances in front of the figure at which nothing may hide it.</summary>
    static readonly float[] Before = [1, 1.25f, 1.5f, 1.75f, 2];

    BuildingLook? _look;
    Node? _standing;

    protected override void OnUpdate()
    {
        if (_look == house.Look)
            return;
        _look = house.Look;
        _standing?.Destroy();
        _standing = null;
        if (_look > BuildingLook.Empty && FindPlace(house.Site, house.Look) is { } place)
            Node.Add(_standing = guest.Standing().At(place.X, place.Y, place.Z));
    }

    /// <summary>The free place on a roof that is nearest to the camera, which looks from the south.</summary>
    internal static Vector3? FindPlace(Site site, BuildingLook look)
    {
        var mesh = site.Model.Lot(site.Plot.Side, look);
        var emblem = site.Model.Emblem(site.Plot.Side, look)?.Pose.Translation ?? new(0, 0, float.MaxValue);
        for (var z = -1.5f; z > -Lot.Back; z -= .5f)
            foreach (var x in new[] { -3.8f, 3.8f, -3, 3, -2, 2 })
            {
                if (Vector2.Distance(new(x, z), new(emblem.X, emblem.Z)) < FromEmblem)
                    continue;
                var roof = HeightOf(mesh, x, z);
                if (roof > LeastHeight && Around.All(step => MathF.Abs(HeightOf(mesh, x + step.X, z + step.Y) - roof) < Uneven)
                    && Before.All(step => HeightOf(mesh, x, z + step) < roof + LowestSign))
                    return new(x, roof, z);
            }
        return null;
    }

    /// <summary>The height of a mesh at a point.</summary>
    static float HeightOf(Mesh mesh, float x, float z)
    {
        var highest = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Positions[mesh.Indices[i]], mesh.Positions[mesh.Indices[i + 1]], mesh.Positions[mesh.Indices[i + 2]]);
            var area = (b.Z - c.Z) * (a.X - c.X) + (c.X - b.X) * (a.Z - c.Z);
            var u = ((b.Z - c.Z) * (x - c.X) + (c.X - b.X) * (z - c.Z)) / area;
            var v = ((c.Z - a.Z) * (x - c.X) + (a.X - c.X) * (z - c.Z)) / area;
            if (u >= 0 && v >= 0 && u + v <= 1)
                highest = Math.Max(highest, u * a.Y + v * b.Y + (1 - u - v) * c.Y);
        }
        return highest;
    }
}
