using System.Numerics;
using Engine;

namespace Game;

/// <summary>The player's view of a level: the ground in the middle of the picture, and how far away it is.</summary>
/// <param name="Ground">East and south, in metres.</param>
/// <param name="Tilts">Coming closer, the eye sinks towards the fronts.</param>
public readonly record struct LevelView(Vector2 Ground, float Distance, bool Tilts = true)
{
    /// <summary>Closer up the player sees more of the fronts, further away everything at a glance.</summary>
    public const float Nearest = 62, Usual = 136, Farthest = 180;

    const float Pitch = 46, PitchNearby = 31, Yaw = -6;

    public CameraPose Pose
    {
        get
        {
            var near = Tilts ? Math.Clamp((Usual - Distance) / (Usual - Nearest), 0, 1) : 0;
            var rotation = Rotations.Euler(float.Lerp(Pitch, PitchNearby, near), Yaw);
            return new(new Vector3(Ground.X, 0, Ground.Y) + Vector3.Transform(Vector3.UnitZ, rotation) * Distance, rotation, Lens.Default);
        }
    }

    /// <summary>The point of the ground at a place of the picture, which counts from (0, 0) to (1, 1).</summary>
    public Vector2 GroundAt(Vector2 viewport, float aspect)
    {
        var pose = ScreenFit.Fit(Pose, aspect);
        var seen = pose.Lens.At(pose.Position, pose.Rotation, aspect).Through(viewport).ToHeight(0);
        return seen is { } point ? new(point.X, point.Z) : Ground;
    }

    /// <summary>From the same distance, with a point of the ground at a place of the picture.</summary>
    public LevelView Showing(Vector2 point, Vector2 viewport, float aspect) =>
        this with { Ground = Ground + point - GroundAt(viewport, aspect) };

    public static LevelView Lerp(LevelView from, LevelView to, float t) =>
        new(Vector2.Lerp(from.Ground, to.Ground, t), float.Lerp(from.Distance, to.Distance, t), to.Tilts);
}
