using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets the wheels of a car roll, and those in front look into the bends.</summary>
public sealed class CarWheels
{
    /// <summary>Metres ahead on the road, and degrees.</summary>
    const float LookAhead = 2.2f, FullLock = 32;

    /// <summary>Radians in a frame. Any faster, and the wheels would seem to turn backwards.</summary>
    const float FastestSpin = .7f;

    readonly TrafficCar _car;
    readonly CarWheelSet _set;
    readonly List<(Transform Hub, Quaternion Side, bool Steers)> _wheels = [];
    float _spin;

    public CarWheels(TrafficCar car, Node body)
    {
        (_car, _set) = (car, car.Kind.Model.Wheels);
        foreach (var ahead in _set.Axles)
            foreach (var side in (Span<int>)[-1, 1])
            {
                var wheel = _set.Wheel.Moving();
                wheel.Require<MeshRenderer>().CastsShadow = false;
                (wheel.Transform.LocalPosition, wheel.Transform.LocalRotation) =
                    (new(side * _set.HalfTrack, _set.Radius, -ahead), Rotations.Yaw(side < 0 ? 180 : 0));
                _wheels.Add((wheel.Transform, wheel.Transform.LocalRotation, ahead == _set.Axles[0] && car.Kind.CarType != CarType.Tank));
                body.Add(wheel);
            }
    }

    /// <summary>After the car was moved so many metres.</summary>
    public void Roll(float distance)
    {
        if (distance <= 0)
            return;
        _spin = (_spin - Math.Min(distance / _set.Radius, FastestSpin)) % MathF.Tau;
        var ahead = _car.GetWorldTargetPose(_car.CurrentTravelledRoadDistance + LookAhead).Rotation;
        var way = Vector3.Transform(-Vector3.UnitZ, Quaternion.Inverse(_car.MovableTransform.LocalRotation) * ahead);
        var steering = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(-way.X, -way.Z)), -FullLock, FullLock);
        var spin = Quaternion.CreateFromAxisAngle(Vector3.UnitX, _spin);
        var steered = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(steering)) * spin;
        foreach (var (hub, side, steers) in _wheels)
            hub.LocalRotation = (steers ? steered : spin) * side;
    }
}
