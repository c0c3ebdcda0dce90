using System.Numerics;

namespace Game;

/// <summary>The ground that the middle of the picture never leaves on a level, and how high its camera can rise.</summary>
public sealed record CameraLevelMovementBoundaries(IReadOnlyList<Vector2> Points)
{
    /// <summary>Metres above the ground: the nearest look, and the widest.</summary>
    public float MinHeight { get; init; } = 52;
    public float MaxHeight { get; init; } = 104;

    /// <summary>The corners as a closed ring at a height, the first one again at the end.</summary>
    public Vector3[] GetPoints(float height) => [.. Points.Append(Points[0]).Select(point => new Vector3(point.X, height, point.Y))];

    /// <summary>The upright box around them.</summary>
    public (Vector3 Min, Vector3 Max) GetCameraBound(float height) =>
        (new(Points.Min(point => point.X), height, Points.Min(point => point.Y)), new(Points.Max(point => point.X), height, Points.Max(point => point.Y)));
}
