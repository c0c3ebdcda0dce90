using System.Numerics;

namespace Events;

/// <summary>Where the cells of a mine are in the scene. The ground above the mine, and the front of the mountain, are at 0.</summary>
static class MineGrid
{
    /// <summary>The width and height of a cell, in metres.</summary>
    public const float Size = 2;

    /// <summary>The height of the last row.</summary>
    public const float LastHeight = 2.4f;

    public static float Width(this MineField field) => field.Columns * Size;

    public static Vector3 Middle(this MineField field, Cell place) => place.Y >= field.Rows
        ? new(0, -field.Rows * Size - LastHeight / 2, 0)
        : new((place.X - (field.Columns - 1) / 2f) * Size, -(place.Y + .5f) * Size, 0);

    /// <summary>The height at which the miner stands in a cell.</summary>
    public static float Floor(this MineField field, Cell place) => -(place.Y + 1) * Size + (place.Y < 0 ? .03f : .1f);
}
