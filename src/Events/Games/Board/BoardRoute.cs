using System.Numerics;

namespace Events;

/// <summary>The road around the board, and how its stops are spread along it.</summary>
static class BoardRoute
{
    /// <summary>Half of the board's way from corner to corner, across and in depth.</summary>
    const float Across = 4.12f, Deep = 4.72f;

    public static Vector3 At(int stop, int count)
    {
        // The way around the board, where 1 is the distance from corner to corner.
        var way = 4f * ((stop % count + count) % count) / count;
        var (side, share) = ((int)way, way % 1 * 2 - 1);
        return side switch
        {
            0 => new(share * Across, 0, -Deep),
            1 => new(Across, 0, share * Deep),
            2 => new(-share * Across, 0, Deep),
            _ => new(-Across, 0, -share * Deep),
        };
    }

    /// <summary>The direction of a car at a stop. In a corner, it is half turned.</summary>
    public static Quaternion Heading(int stop, int count)
    {
        var (before, here, after) = (At(stop - 1, count), At(stop, count), At(stop + 1, count));
        return Rotations.Look(Vector3.Normalize(here - before) + Vector3.Normalize(after - here));
    }
}
