using System.Numerics;

namespace Game;

/// <summary>Makes a car that is moved along a line look heavy: its body leans out of bends, nods when it brakes and bounces on dirt.</summary>
public sealed class FakeCar(CarWheelSet wheels) : Component
{
    const float FastestPush = 5, FurthestPush = .5f, MaxPitch = 30, MaxRoll = 40, StoneCooldownDistance = 2.5f;

    /// <summary>Longer steps would throw the spring from one limit to the other.</summary>
    const float LongestStep = 1 / 60f;

    TimeScaleService _time;
    Vector3 _previousDirection = -Vector3.UnitZ;
    Vector2 _velocity, _deflection;
    float _previousSpeed, _clock, _nextStone, _sway;
    SandTrails? _sand;

    /// <summary>The part that leans.</summary>
    public Transform Body { get; init; }

    public FakeCarConfig CurrentConfig { get; private set; } = FakeCarConfig.Road;

    /// <summary>Dust rises behind the wheels, and they leave tracks.</summary>
    public bool RaisesDust { get; private set; }

    public void Construct(TimeScaleService time) => _time = time;

    /// <summary>Before the car is moved in a frame.</summary>
    public void CacheCurrentState(float speed) => (_previousDirection, _previousSpeed) = (Transform.Forward, speed);

    /// <summary>After the car was moved.</summary>
    public void ApplyNewState(float speed, float deltaTime)
    {
        if (_time.AreFakeCarsEnabled)
            Step(speed, deltaTime);
    }

    /// <summary>In each frame in which it stands: its body comes to rest, and sways a little with the engine.</summary>
    public void Idle(float deltaTime)
    {
        if (!_time.AreFakeCarsEnabled)
            return;
        CacheCurrentState(0);
        Step(0, deltaTime);
        _sway = (_sway + deltaTime) % MathF.Tau;
        Body.LocalRotation *= Rotations.Euler(.12f * MathF.Sin(_sway * 8), 0, .4f * MathF.Sin(_sway * 5));
    }

    public void SetIsNonRoad(bool isNonRoad, bool allowDust)
    {
        CurrentConfig = isNonRoad ? FakeCarConfig.Dirt : FakeCarConfig.Road;
        if (RaisesDust == (isNonRoad && allowDust))
            return;
        RaisesDust = !RaisesDust;
        // Nobody misses dust that nobody sees.
        if (RaisesDust && Runtime.Current.World.MainCamera is not null)
            (_sand ??= new(Node, wheels)).Play();
        else
            _sand?.Stop();
    }

    /// <summary>Degrees that the car leans to the side of a flat tyre.</summary>
    public float Limp { get; set; }

    /// <summary>Lets the stones under the car knock it. After a knock it is left alone for some metres.</summary>
    /// <param name="driven">Metres since the visit began.</param>
    public void CheckStones(IReadOnlyList<GroundStone> stones, float driven)
    {
        if (driven < _nextStone || !_time.AreFakeCarsEnabled)
            return;
        for (var i = 0; i < stones.Count; i++)
        {
            var offset = Transform.ToLocal(stones[i].Position);
            if (GroundStone.CalculateImpact(new(offset.X, offset.Z)) is var impact && impact != Vector2.Zero)
                (_velocity, _nextStone) = (_velocity + impact, driven + StoneCooldownDistance);
        }
    }

    public void ResetCar()
    {
        (_velocity, _deflection, _previousSpeed, _clock, _nextStone) = (default, default, 0, 0, 0);
        SetIsNonRoad(false, false);
        (Body.LocalPosition, Body.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    void Step(float speed, float deltaTime)
    {
        var config = CurrentConfig;
        var direction = Transform.Forward;
        var turn = float.RadiansToDegrees(MathF.Atan2(
            _previousDirection.X * direction.Z - _previousDirection.Z * direction.X, _previousDirection.X * direction.X + _previousDirection.Z * direction.Z));
        _velocity += new Vector2(-turn * config.ForcePerDegree, (_previousSpeed - speed) * config.ForcePerSpeed);
        if (_velocity == Vector2.Zero && Body.LocalRotation.IsIdentity && _deflection.LengthSquared() < 1e-8f && config.BounceCurve is null && Limp == 0)
            return;
        for (var left = deltaTime; left > 1e-4f; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            _velocity = Limit(_velocity - (config.Spring * _deflection + config.Damp * _velocity) * step, FastestPush);
            _deflection = Limit(_deflection + _velocity * step, FurthestPush);
        }
        if (_velocity.LengthSquared() < 1e-6f && _deflection.LengthSquared() < 1e-6f)
            (_velocity, _deflection) = (default, default);

        Body.LocalRotation = Rotations.Euler(
            Math.Clamp(_deflection.Y * config.ForwardAnglePerDistance, -MaxPitch, MaxPitch), 0,
            Limp + Math.Clamp(_deflection.X * config.AnglePerDistance, -MaxRoll, MaxRoll));
        _clock = (_clock + deltaTime * config.TimeMul) % 1;
        Body.LocalPosition = new(0, speed > .5f ? config.BounceCurve?.At(_clock) ?? 0 : 0, 0);
    }

    static Vector2 Limit(Vector2 vector, float length) =>
        vector.LengthSquared() > length * length ? Vector2.Normalize(vector) * length : vector;
}
