using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a scene's camera looks at what the scene is about.</summary>
/// <param name="Distance">Metres to the target.</param>
/// <param name="Pitch">Degrees downwards.</param>
/// <param name="Yaw">Degrees clockwise from north.</param>
public sealed record SceneShot(float Distance, float Pitch, float Yaw = -6)
{
    static readonly SceneShot Scene = new(58, 32), Close = new(34, 22, -14), Closest = new(24, 16, -20), Far = new(112, 42), Farthest = new(165, 46);

    public static SceneShot Of(SceneCameraType type) => type switch
    {
        SceneCameraType.ArrestSceneClose or SceneCameraType.OregonLevel2SceneClose or SceneCameraType.OregonLevel3SceneClose or
            SceneCameraType.CaliforniaCloseCamera or SceneCameraType.CaliforniaClosCameraV2 or SceneCameraType.StarCityCloseCamera => Close,
        SceneCameraType.BadFuelClosestScene or SceneCameraType.BadFuelClosestScene1 => Closest,
        SceneCameraType.CaliforniaFarCamera or SceneCameraType.CaliforniaFarCameraFast or SceneCameraType.MafiaFarCamera => Far,
        SceneCameraType.CaliforniaFarthestCamera => Farthest,
        _ => Scene,
    };

    internal CameraPose Pose
    {
        get
        {
            var rotation = Rotations.Euler(Pitch, Yaw);
            return new(Vector3.Transform(Vector3.UnitZ, rotation) * Distance, rotation, Lens.Default);
        }
    }
}
