using System.Numerics;

namespace Events;

/// <summary>The camera for a window of any shape: the whole board is always seen, and the desert goes on around it.</summary>
/// <param name="Middle">The point that the camera looks at.</param>
/// <param name="Metre">Canvas units of a metre there.</param>
readonly record struct BoardSight(Vector3 Middle, float Metre)
{
    public const float Pitch = 51, Distance = 38.4f;

    /// <summary>The scale for which numbers and signs are drawn, in canvas units of a metre.</summary>
    public const float Drawn = 114;

    /// <param name="room">What the bars cover at each edge, in canvas units.</param>
    public static BoardSight In(Vector2 size, Edges room, bool lies)
    {
        // The roads lie above the board, or to the right of it.
        const float upright = 104, aside = 5.1f;
        if (!lies)
            return new(new(0, 0, -2.5f), upright);
        // The height from the front of the board to the lids of the chests, and its middle.
        const float high = 14.9f, middle = -2.7f;
        // The left edge of the board, and the least width from there to the ends of the roads.
        const float edge = -6.4f, wide = 20;
        var across = size.X - room.Left - room.Right;
        var metre = Math.Min((size.Y - room.Top - room.Bottom) / high, across / wide);
        var (left, down) = ((room.Left - room.Right) / 2 / metre, (room.Top - room.Bottom) / 2 / metre);
        return new(new(Math.Min(aside, edge + across / 2 / metre) - left, 0, middle - down / MathF.Sin(float.DegreesToRadians(Pitch))), metre);
    }
}
