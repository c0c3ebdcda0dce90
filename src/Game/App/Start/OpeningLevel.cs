using System.Numerics;
using Engine;

namespace Game;

/// <summary>The first stretch of road in the desert.</summary>
static class OpeningLevel
{
    public static readonly LevelPlan Plan = new("nevada_1", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 1),
        new(StationType.CarWash, RoadSide.East, 1),
        new(StationType.TireService, RoadSide.West, 2),
        new(StationType.Motel, RoadSide.East, 2),
    ]);

    public static Node Camera()
    {
        var camera = new Node("camera") { new Camera { Lighting = Plan.Light } };
        var rotation = Rotations.Euler(46, 6);
        camera.Transform.SetPose(new Vector3(-1, 0, -17) - Vector3.Transform(-Vector3.UnitZ, rotation) * 136, rotation);
        return camera;
    }
}
