using System.Numerics;

namespace Events;

/// <summary>Somebody on the roof of a business, wherever its looks leave him room.</summary>
sealed class RoofDecor(BuildingView house, Prop guest) : Component
{
    /// <summary>What he needs around him, and how uneven it may be.</summary>
    const float Room = .75f, Uneven = .12f, LeastHeight = 2, FromEmblem = 2.1f, LowestSign = .6f;

    static readonly Vector2[] Around = [new(Room, Room), new(-Room, Room), new(Room, -Room), new(-Room, -Room), new(0, Room), new(Room, 0), new(-Room, 0), new(0, -Room)];

    /// <summary>A sign before him would hide him.</summary>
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

    /// <summary>As near as possible to who looks from the south.</summary>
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

    /// <summary>The highest that there is at a point.</summary>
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
