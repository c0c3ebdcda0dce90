using System.Numerics;

namespace Game;

/// <summary>Lets the player tilt a model in its window. It springs back, and sways a little while nobody touches it.</summary>
public sealed class TouchRotator(ModelView view) : Component, IPressable
{
    /// <summary>Degrees for a way as long as the screen is wide or high, and at most.</summary>
    const float TouchSensitivity = 80, MaxAngle = 12;

    const float IdleAngle = 5, Stiffness = 55, Damping = 7;

    readonly Quaternion _rest = view.Model.Transform.LocalRotation;
    Spring _pitch = new(Stiffness, Damping), _yaw = new(Stiffness, Damping);
    Vector2 _wanted;
    bool _isHeld;
    float _time;

    protected override void OnEnable() => (_pitch.Value, _yaw.Value, _time) = (-MaxAngle, MaxAngle * 2, 0);

    void IPressable.OnPress(Pointer pointer) => (_isHeld, _wanted) = (true, default);

    void IPressable.OnMove(Pointer pointer)
    {
        _wanted += pointer.Delta / Runtime.Current.Screen.Size * TouchSensitivity;
        if (_wanted.Length() > MaxAngle)
            _wanted *= MaxAngle / _wanted.Length();
    }

    void IPressable.OnRelease(Pointer pointer) => _isHeld = false;

    protected override void OnUpdate()
    {
        var seconds = Clock.UnscaledDelta;
        _time += seconds;
        if (!_isHeld)
            _wanted = new Vector2(MathF.Sin(_time), MathF.Cos(_time) * .5f) * IdleAngle;
        _yaw.Step(_wanted.X, seconds);
        _pitch.Step(-_wanted.Y, seconds);
        view.Model.Transform.LocalRotation = Rotations.Euler(_pitch.Value, -_yaw.Value) * _rest;
    }
}
