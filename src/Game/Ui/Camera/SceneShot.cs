using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a scene's camera looks at what the scene is about.</summary>
/// <param name="Distance">Metres to the target.</param>
/// <param name="Pitch">Degrees downwards.</param>
/// <param name="Yaw">Degrees clockwise from north.</param>
public sealed record SceneShot(float Distance, float Pitch, float Yaw = -6)
{
    internal CameraPose Pose
    {
        get
        {
            var rotation = Rotations.Euler(Pitch, Yaw);
            return new(Vector3.Transform(Vector3.UnitZ, rotation) * Distance, rotation, Lens.Default);
        }
    }
}
