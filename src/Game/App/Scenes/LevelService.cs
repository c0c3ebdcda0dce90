using System.Numerics;
using Engine;

namespace Game;

/// <summary>Puts the prepared level into its scene.</summary>
public sealed class LevelService(Scene scene, MPrefabLoader levels)
{
    public void LoadLevel()
    {
        scene.Add(levels.LoadedLevel!);
        var camera = new Node("camera") { new Camera { Lighting = levels.Plan.Light } };
        var rotation = Rotations.Euler(46, 6);
        camera.Transform.SetPose(new Vector3(-1, 0, -17) + Vector3.Transform(Vector3.UnitZ, rotation) * 136, rotation);
        scene.Add(camera);
    }
}
