using System.Numerics;

namespace Engine;

/// <summary>A picture cut into equal frames that particles run through during their life.</summary>
/// <param name="Row">Only this row, or all from the first to the last.</param>
public readonly record struct SpriteSheet(int Columns, int Rows, int? Row = null)
{
    /// <summary>The corners of the frame at a part of the life, within the picture.</summary>
    internal (Vector2 Min, Vector2 Max) At(float life)
    {
        var frames = Row is null ? Columns * Rows : Columns;
        var frame = Math.Min((int)(life * frames), frames - 1);
        var size = new Vector2(1f / Columns, 1f / Rows);
        var corner = new Vector2(frame % Columns, Row ?? frame / Columns) * size;
        return (corner, corner + size);
    }
}
