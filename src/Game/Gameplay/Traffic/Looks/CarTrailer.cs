using System.Numerics;
using Engine;

namespace Game;

/// <summary>Hangs on the tail of a car, and keeps its own wheels on the road that the car has come.</summary>
public sealed class CarTrailer(TrafficCar car) : Component
{
    public static CarTrailer Make(TrafficCar car, Prop model)
    {
        var node = model.Moving();
        node.Add(new GroundShadow());
        node.Add(new CarTrailer(car));
        node.Transform.LocalPosition = new(0, 0, car.Kind.Coupling);
        return node.Require<CarTrailer>();
    }

    /// <summary>After the car was moved.</summary>
    public void Follow()
    {
        var way = (Transform.Position - car.GetWorldTargetPose(car.CurrentTravelledRoadDistance - car.Kind.Back).Position) with { Y = 0 };
        // At the start of a road there is none behind the car yet.
        if (Vector3.Dot(Vector3.Normalize(way), car.MovableTransform.Forward) > .7f)
            Transform.Rotation = Rotations.Look(way);
        else
            Transform.LocalRotation = Quaternion.Identity;
    }
}
