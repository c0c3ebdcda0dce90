using System.Numerics;

namespace Game;

/// <summary>Hangs on the tail of a car, and keeps its own wheels on the road that the car has come.</summary>
public sealed class CarTrailer(TrafficCar car) : Component
{
    public static CarTrailer Make(TrafficCar car, Prop model)
    {
        var node = model.Moving();
        node.Add(new GroundShadow());
        node.Add(new CarTrailer(car));
        node.Add(model.Life());
        node.Transform.LocalPosition = new(0, 0, car.Kind.Coupling);
        return node.Require<CarTrailer>();
    }

    /// <summary>After the car was moved.</summary>
    public void Follow()
    {
        var tail = car.CurrentTravelledRoadDistance - car.Kind.Back;
        // The first leg leads from the place where cars appear to their lane, at any angle.
        if (car.CurrentRoad is [var first, ..] && tail > first.Path.Length)
            Transform.Rotation = Rotations.Look((Transform.Position - car.GetWorldTargetPose(tail).Position) with { Y = 0 });
        else
            Transform.LocalRotation = Quaternion.Identity;
    }
}
