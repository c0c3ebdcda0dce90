using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a scene's camera looks at what the scene is about.</summary>
/// <param name="Distance">Metres to the target.</param>
/// <param name="Pitch">Degrees downwards.</param>
/// <param name="Yaw">Degrees clockwise from north.</param>
public sealed record SceneShot(float Distance, float Pitch, float Yaw = -6)
{
    /// <summary>In a wide window, the camera steps back until it sees as much of the height as in an upright one: something matters at every edge.</summary>
    public bool ShowsAll { get; init; }

    internal CameraPose Pose
    {
        get
        {
            var rotation = Rotations.Euler(Pitch, Yaw);
            return new(Vector3.Transform(Vector3.UnitZ, rotation) * Distance, rotation, Lens.Default);
        }
    }
}
