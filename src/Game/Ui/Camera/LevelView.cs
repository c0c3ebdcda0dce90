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

    /// <summary>Where the level has the eye look down at another pitch.</summary>
    public IReadOnlyList<CameraAngleArea>? AngleAreas { get; init; }

    public CameraPose Pose
    {
        get
        {
            var near = Tilts ? Math.Clamp((Usual - Distance) / (Usual - Nearest), 0, 1) : 0;
            var rotation = Rotations.Euler(float.Lerp(CameraAngleArea.PitchAt(Ground, AngleAreas ?? [], Pitch), PitchNearby, near), Yaw);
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
    public LevelView Showing(Vector2 point, Vector2 viewport, float aspect)
    {
        // Among angle areas a move changes the pitch, and that asks for another, smaller move.
        var view = this;
        for (var moves = AngleAreas is { Count: > 0 } ? 10 : 1; moves > 0; moves--)
            view = view with { Ground = view.Ground + point - view.GroundAt(viewport, aspect) };
        return view;
    }

    public static LevelView Lerp(LevelView from, LevelView to, float t) =>
        to with { Ground = Vector2.Lerp(from.Ground, to.Ground, t), Distance = float.Lerp(from.Distance, to.Distance, t) };
}
