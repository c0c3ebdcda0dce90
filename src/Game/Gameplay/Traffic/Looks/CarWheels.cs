using System.Numerics;

namespace Game;

/// <summary>Lets the wheels of a car roll, and those in front look into the bends.</summary>
public sealed class CarWheels
{
    /// <summary>Metres ahead on the road, and degrees.</summary>
    const float LookAhead = 2.2f, FullLock = 32;

    /// <summary>Radians in a frame. Any faster, and the wheels would seem to turn backwards.</summary>
    const float FastestSpin = .7f;

    /// <summary>Turns the left wheels around, so that their hubs look outwards.</summary>
    static readonly Quaternion Left = Rotations.Yaw(180);

    readonly TrafficCar _car;
    readonly List<Axle> _axles = [];

    public CarWheels(TrafficCar car, Node body)
    {
        _car = car;
        foreach (var axle in car.Kind.Model.Wheels.Axles)
        {
            var steers = _axles.Count == 0 && car.Kind.CarType != CarType.Tank;
            _axles.Add(new(Put(axle, 1), Put(axle, -1), axle.Radius, steers));
        }

        Transform Put(CarAxle axle, int side)
        {
            var wheel = axle.Wheel.Moving();
            wheel.Require<MeshRenderer>().CastsShadow = false;
            wheel.Transform.LocalPosition = new(side * axle.HalfTrack, axle.Radius, -axle.Ahead);
            wheel.Transform.LocalRotation = side < 0 ? Left : Quaternion.Identity;
            body.Add(wheel);
            return wheel.Transform;
        }
    }

    /// <summary>After the car was moved so many metres.</summary>
    public void Roll(float distance)
    {
        if (distance <= 0)
            return;
        var ahead = _car.GetWorldTargetPose(_car.CurrentTravelledRoadDistance + LookAhead).Rotation;
        var way = Vector3.Transform(-Vector3.UnitZ, Quaternion.Inverse(_car.MovableTransform.LocalRotation) * ahead);
        var steering = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(-way.X, -way.Z)), -FullLock, FullLock);
        foreach (var axle in _axles)
        {
            axle.Spin = (axle.Spin - Math.Min(distance / axle.Radius, FastestSpin)) % MathF.Tau;
            var turned = Quaternion.CreateFromAxisAngle(Vector3.UnitX, axle.Spin);
            if (axle.Steers)
                turned = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(steering)) * turned;
            (axle.Right.LocalRotation, axle.Left.LocalRotation) = (turned, turned * Left);
        }
    }

    sealed record Axle(Transform Right, Transform Left, float Radius, bool Steers)
    {
        public float Spin { get; set; }
    }
}
