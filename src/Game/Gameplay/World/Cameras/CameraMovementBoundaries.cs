using System.Numerics;

namespace Game;

/// <summary>What the camera can see while a level has come so far: one for each step of its stars.</summary>
/// <param name="DefaultPosition">The middle of the picture when the step begins.</param>
/// <param name="DefaultHeight">How high the camera is then.</param>
/// <param name="Near">The rectangle for the middle of the picture when the camera is lowest, and when it is highest.</param>
public sealed record CameraMovementBoundaries(Vector3 DefaultPosition, float DefaultHeight, CameraArea Near, CameraArea Far, float MinHeight, float MaxHeight)
{
    /// <summary>That of the level in all pictures of the game.</summary>
    public static readonly Vector3 UsualAngles = new(46, -6, 0);

    /// <summary>Pitch, yaw and roll outside all angle areas.</summary>
    public Vector3 DefaultCameraAngles { get; init; } = UsualAngles;
    public IReadOnlyList<CameraAngleArea> AngleAreas { get; init; } = [];

    /// <summary>The rectangle at a height.</summary>
    public CameraArea GetCameraBound(float height)
    {
        var share = MaxHeight == MinHeight ? 0 : Math.Clamp((height - MinHeight) / (MaxHeight - MinHeight), 0, 1);
        return new(Vector2.Lerp(Near.Min, Far.Min, share), Vector2.Lerp(Near.Max, Far.Max, share));
    }

    /// <summary>The angles that the camera strives for at a place: the mean of all areas there.</summary>
    public Vector3 GetAngles(Vector3 place)
    {
        var areas = AngleAreas.Where(area => area.Inside(place)).ToList();
        return areas.Count == 0 ? DefaultCameraAngles
            : areas.Aggregate(Vector3.Zero, (sum, area) => sum + area.GetResultedAngle(place, DefaultCameraAngles)) / areas.Count;
    }
}

/// <summary>A rectangle on the ground: x to the east, y to the south.</summary>
public readonly record struct CameraArea(Vector2 Min, Vector2 Max);
