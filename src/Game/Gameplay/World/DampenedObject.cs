using System.Numerics;

namespace Game;

/// <summary>Something that floats: it dips and leans under a finger, wobbles back, and bobs while it is left alone.</summary>
/// <param name="middle">The middle of what is touched, from the point around which it leans.</param>
/// <param name="reach">Metres from the middle at which a finger only tilts it.</param>
public sealed class DampenedObject(Vector3 middle, float reach) : Component, IMouseClickable
{
    const float Dip = .8f, Lean = 14, Bob = .18f;

    Spring _height = new(30, 3), _roll = new(22, 1.6f);
    Vector2? _touch;
    float _rest;
    double _time;

    public RaycastPriority Priority => RaycastPriority.Ball;

    public void OnPointerMove(Vector3 point)
    {
        var offset = Transform.ToLocal(point) - middle;
        _touch = new(offset.X / reach, Math.Clamp(1 - MathF.Abs(offset.X) / reach, 0, 1));
    }

    protected override void OnStart() => (_rest, _time) = (Transform.LocalPosition.Y, Transform.Position.Z);

    protected override void OnUpdate()
    {
        _time += Delta;
        _height.Step(_touch is { } touch ? -Dip * touch.Y : Bob * (float)Math.Sin(_time * 1.3), Delta);
        _roll.Step(-_touch?.X * Lean ?? (float)Math.Sin(_time * .7) * 2, Delta);
        _touch = null;
        Transform.LocalPosition = Transform.LocalPosition with { Y = _rest + _height.Value };
        Transform.LocalRotation = Rotations.Euler(0, 0, _roll.Value);
    }
}
