using System.Numerics;

namespace Game;

/// <summary>The player's view of a level: the ground in the middle of the picture, and how far away it is.</summary>
/// <param name="Ground">East and south, in metres.</param>
/// <param name="Tilt">Null for the usual tilt.</param>
public readonly record struct LevelView(Vector2 Ground, float Distance, ZoomTilt? Tilt = null)
{
    /// <summary>Closer up the player sees more of the fronts, further away everything at a glance.</summary>
    public const float Nearest = 62, Usual = 136, Farthest = 180;

    /// <summary>Degrees downwards, and clockwise from north.</summary>
    public static readonly Vector2 UsualAngles = new(46, -6);

    /// <summary>The turn in a window that lies. The road runs from corner to corner then, which shows the most of it.</summary>
    const float TurnLying = 36;

    /// <summary>Degrees clockwise, on top of the usual ones.</summary>
    public float Turn { get; init; }

    /// <summary>The areas in which the level has other angles.</summary>
    public IReadOnlyList<CameraAngleArea>? AngleAreas { get; init; }

    /// <summary>How far out it is: 0 is nearest, 1 farthest.</summary>
    public float Zoom => Distance.Remap(Nearest, Farthest, 0, 1);

    public CameraPose Pose
    {
        get
        {
            var tilt = Tilt ?? ZoomTilt.Usual;
            var (near, far) = (Distance.Remap(Usual, Nearest, 0, 1), Distance.Remap(Usual, Farthest, 0, 1));
            var angles = CameraAngleArea.AnglesAt(Ground, AngleAreas ?? [], UsualAngles);
            var pitch = float.Lerp(angles.X, Math.Min(angles.X, UsualAngles.X + tilt.ClosePitch), near) + tilt.FarPitch * far;
            var rotation = Rotations.Euler(pitch, angles.Y + Turn);
            var lens = Lens.Default with { FieldOfView = Lens.Default.FieldOfView + tilt.CloseField * near + tilt.FarField * far };
            return new(new Vector3(Ground.X, 0, Ground.Y) + Vector3.Transform(Vector3.UnitZ, rotation) * Distance, rotation, lens);
        }
    }

    /// <param name="screen">The size of the screen in pixels.</param>
    public static float TurnFor(Vector2 screen) => Lying.Is(screen) ? TurnLying : 0;

    public float ClampDistance(float distance) => Math.Clamp(distance, Nearest + (Tilt?.CloseMetres ?? 0), Farthest + (Tilt?.FarMetres ?? 0));

    /// <summary>The camera for a screen of this shape.</summary>
    public CameraView Seen(float aspect)
    {
        var pose = ScreenFit.Fit(Pose, aspect);
        return pose.Lens.At(pose.Position, pose.Rotation, aspect);
    }

    /// <summary>The point of the ground at a place of the picture, which counts from (0, 0) to (1, 1).</summary>
    public Vector2 GroundAt(Vector2 viewport, float aspect) => Seen(aspect).Through(viewport).ToHeight(0) is { } point ? new(point.X, point.Z) : Ground;

    /// <summary>From the same distance, with a point of the ground at a place of the picture.</summary>
    public LevelView Showing(Vector2 point, Vector2 viewport, float aspect)
    {
        // Among angle areas a move changes the angles, and that asks for another, smaller move.
        var view = this;
        for (var moves = AngleAreas is { Count: > 0 } ? 10 : 1; moves > 0; moves--)
            view = view with { Ground = view.Ground + point - view.GroundAt(viewport, aspect) };
        return view;
    }

    public static LevelView Lerp(LevelView from, LevelView to, float t) =>
        to with { Ground = Vector2.Lerp(from.Ground, to.Ground, t), Distance = float.Lerp(from.Distance, to.Distance, t) };
}
