using System.Numerics;

namespace Game;

/// <summary>Puts the prepared level into its scene.</summary>
public sealed class LevelService(Scene scene, MPrefabLoader levels, MRemoteConfig remote)
{
    public void LoadLevel()
    {
        var level = levels.TakeLevel();
        scene.Add(level);
        // The camera is off until the level stands and its place is known: any picture before that would be wrong.
        var camera = new Node("camera") { new Camera { Lighting = level.Plan.GetLight(remote.GetBooleanValue(RemoteConfigNames.CameraZoomTilt)), Enabled = false } };
        var rotation = Rotations.Euler(46, 6);
        camera.Transform.SetPose(new Vector3(-1, 0, -17) + Vector3.Transform(Vector3.UnitZ, rotation) * 136, rotation);
        scene.Add(camera);
    }
}
