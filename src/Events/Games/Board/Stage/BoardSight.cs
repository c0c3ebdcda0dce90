using System.Numerics;

namespace Events;

/// <summary>How the stage is seen in a window of any shape: the board is always whole, and the desert goes on around it.</summary>
/// <param name="Middle">What the camera looks at.</param>
/// <param name="Metre">Canvas units of a metre there.</param>
/// <param name="Course">Between which places the road can grow.</param>
readonly record struct BoardSight(Vector3 Middle, float Metre, (float Start, float End) Course)
{
    public const float Pitch = 51, Distance = 38.4f;

    /// <summary>What numbers and signs are drawn for.</summary>
    public const float Drawn = 114;

    /// <param name="room">What the bars cover at each edge, in canvas units.</param>
    public static BoardSight In(Vector2 size, Edges room, bool lies)
    {
        if (!lies)
            return new(new(0, 0, -1.2f), Drawn, CourseIn(size.X / Drawn));
        // From the lids of the chests to the front of the board.
        const float high = 14.9f, middle = -2.7f;
        var metre = (size.Y - room.Top - room.Bottom) / high;
        var (aside, down) = ((room.Left - room.Right) / 2 / metre, (room.Top - room.Bottom) / 2 / metre);
        return new(new(-aside, 0, middle - down / MathF.Sin(float.DegreesToRadians(Pitch))), metre, CourseIn((size.X - room.Left - room.Right) / metre - 2));
    }

    /// <summary>Both builders have room behind its start, and the roller before its end. It doesn't get longer than one sees at a glance.</summary>
    static (float Start, float End) CourseIn(float width)
    {
        // More is seen back there.
        const float farther = 1.13f, widest = 8.2f;
        var half = Math.Min(width / 2 * farther, widest);
        return (3.5f - half, half - 1.66f);
    }
}
