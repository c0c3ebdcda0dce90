using System.Numerics;

namespace Events;

/// <summary>The road around the board, and how its stops are spread along it.</summary>
static class BoardRoute
{
    /// <summary>Half of the way from corner to corner.</summary>
    const float Across = 4.12f, Deep = 4.72f;

    public static Vector3 At(int stop, int count)
    {
        // From one corner to the next it counts 1.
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

    /// <summary>In a corner, a car looks half round it.</summary>
    public static Quaternion Heading(int stop, int count)
    {
        var (before, here, after) = (At(stop - 1, count), At(stop, count), At(stop + 1, count));
        return Rotations.Look(Vector3.Normalize(here - before) + Vector3.Normalize(after - here));
    }
}
