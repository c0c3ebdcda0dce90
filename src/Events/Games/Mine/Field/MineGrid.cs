using System.Numerics;

namespace Events;

/// <summary>Where cells lie in the mountain: its front is at 0, and the ground above it too.</summary>
static class MineGrid
{
    /// <summary>Metres from cell to cell.</summary>
    public const float Size = 2;

    /// <summary>Of the row in which somebody lies.</summary>
    public const float LastHeight = 2.4f;

    public static float Width(this MineField field) => field.Columns * Size;

    public static Vector3 Middle(this MineField field, Cell place) => place.Y >= field.Rows
        ? new(0, -field.Rows * Size - LastHeight / 2, 0)
        : new((place.X - (field.Columns - 1) / 2f) * Size, -(place.Y + .5f) * Size, 0);

    /// <summary>What one stands on there.</summary>
    public static float Floor(this MineField field, Cell place) => -(place.Y + 1) * Size + (place.Y < 0 ? .03f : .1f);
}
