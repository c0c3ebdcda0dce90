using System.Numerics;

namespace Game;

/// <summary>How a scene's camera looks at what the scene is about.</summary>
/// <param name="Distance">Metres to the target.</param>
/// <param name="Pitch">Degrees downwards.</param>
/// <param name="Yaw">Degrees clockwise from north.</param>
public sealed record SceneShot(float Distance, float Pitch, float Yaw = -6)
{
    /// <summary>The least distance between camera and target, and the distance up to which the camera draws nothing. Both in metres.</summary>
    const float Nearest = 13, Near = 4;

    /// <summary>Whether the camera steps back in a wide window until it shows as much of the height as in an upright one, because something matters at every edge.</summary>
    public bool ShowsAll { get; init; }

    /// <summary>The same shot with the target higher in the picture, above the heads of people who talk about it. In a wide window it stands between them.</summary>
    public SceneShot AboveTalk => this with { Lift = Distance * .15f };

    /// <summary>Whether the target is too broad to stand between the speakers. Then it is above their heads in a wide window, too.</summary>
    public bool IsBroad { get; init; }

    /// <summary>Metres from the middle of the picture up to the target.</summary>
    float Lift { get; init; }

    /// <summary>How far the camera sinks, so that the target stands higher in the picture.</summary>
    internal Vector3 Sinking(bool isWide) => Vector3.Transform(Vector3.UnitY, Pose.Rotation) * (isWide ? Lift * (IsBroad ? .85f : .33f) : Lift);

    internal CameraPose Pose
    {
        get
        {
            // What is too near isn't drawn, so a close-up is taken from further away, through a longer lens.
            var (rotation, away) = (Rotations.Euler(Pitch, Yaw), Math.Max(Distance, Nearest));
            var half = MathF.Tan(float.DegreesToRadians(Lens.Default.FieldOfView / 2)) * Distance / away;
            return new(Vector3.Transform(Vector3.UnitZ, rotation) * away, rotation, Lens.Default with { Near = Near, FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(half)) });
        }
    }
}
