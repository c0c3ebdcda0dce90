using System.Numerics;
using Engine;

namespace Game;

partial class CameraMover
{
    /// <summary>A finger that moves less than this, in canvas units, only taps.</summary>
    const float DeadZone = 50;

    /// <summary>What a notch of the wheel takes of the whole range of distances.</summary>
    const float WheelStep = .12f;

    int _fingers;
    bool _holds, _hasZoomed;

    /// <summary>The point of the ground that is held, and where on the screen.</summary>
    Vector2 _held, _place;
    Vector2 _speed;
    float _wantedDistance, _pinchSpread, _pinchDistance;

    static Vector2 Pixels => Runtime.Current.Screen.Size;
    static float Range => LevelView.Farthest - LevelView.Nearest;

    void Steer(float seconds)
    {
        var fingers = zone.Fingers;
        if (fingers.Count != _fingers)
            Regrip(fingers);
        switch (fingers)
        {
            case []:
                FollowWheelAndGamepad();
                Glide(seconds);
                break;
            case [var finger]:
                Drag(finger, seconds);
                break;
            default:
                Pinch(fingers[0].Position, fingers[1].Position);
                break;
        }
        if (_hasZoomed && fingers.Count < 2 && Math.Abs(_view.Distance - _wantedDistance) < .01f)
            KeepZoom();
    }

    /// <summary>Fingers came or went: the others hold on to what is under them now.</summary>
    void Regrip(IReadOnlyList<Pointer> fingers)
    {
        if (fingers.Count == 0 && _holds)
            _rest = _limits.Clamp(_view.Ground + _speed / Decay);
        _holds &= fingers.Count > 0 && _fingers > 0;
        _fingers = fingers.Count;
        _wantedDistance = _view.Distance;
        if (fingers.Count > 1)
            GripPinch(fingers[0].Position, fingers[1].Position);
        else if (_holds)
            Hold(fingers[0].Position);
    }

    void LetGo() => (_fingers, _holds, _speed) = (0, false, default);

    void Hold(Vector2 pixel)
    {
        (_held, _place, _holds) = (_view.GroundAt(pixel / Pixels, Aspect), pixel, true);
        _speed = default;
    }

    void Drag(Pointer finger, float seconds)
    {
        if (!_holds)
        {
            if (Vector2.Distance(finger.Position, finger.PressPosition) > DeadZone * CanvasScale.For(Pixels))
                Hold(finger.Position);
            else
                Glide(seconds);
            return;
        }
        var before = _view.Ground;
        Show(_held, finger.Position);
        // Over a few frames: the last one before a release is often shorter or empty.
        if (seconds > 0)
            _speed = Vector2.Lerp(_speed, (_view.Ground - before) / seconds, Smoothing.Share(.3f, seconds));
    }

    void GripPinch(Vector2 one, Vector2 other)
    {
        Hold((one + other) / 2);
        (_pinchSpread, _pinchDistance) = (Math.Max(Vector2.Distance(one, other), 1), _view.Distance);
    }

    void Pinch(Vector2 one, Vector2 other)
    {
        var wanted = _pinchDistance * _pinchSpread / Math.Max(Vector2.Distance(one, other), 1);
        var distance = CameraLimits.ClampDistance(wanted);
        _hasZoomed |= distance != _view.Distance;
        _view = _view with { Distance = distance };
        _wantedDistance = distance;
        Show(_held, (one + other) / 2);
        // Turning back at the end of the range works at once.
        if (distance != wanted)
            GripPinch(one, other);
    }

    void FollowWheelAndGamepad()
    {
        var input = Runtime.Current.Input;
        if (input.State.Wheel.Y != 0 && zone.IsUnder(input.Position))
            ZoomTo(_wantedDistance - input.State.Wheel.Y * WheelStep * Range, input.Position);
        if (input.Source is not GamepadCursor gamepad || gamepad.ZoomDelta == 0 && gamepad.PanDelta == default || !zone.IsUnder(Pixels / 2))
            return;
        if (gamepad.ZoomDelta != 0)
            ZoomTo(_wantedDistance + gamepad.ZoomDelta * Range, Pixels / 2);
        Show(_view.Ground, Pixels / 2 - gamepad.PanDelta);
        _rest = _limits.Clamp(_view.Ground);
    }

    void ZoomTo(float distance, Vector2 pixel)
    {
        _wantedDistance = CameraLimits.ClampDistance(distance);
        (_held, _place) = (_view.GroundAt(pixel / Pixels, Aspect), pixel);
        _hasZoomed = true;
    }

    /// <summary>Comes to rest inside the limits, and at the distance that the wheel asked for.</summary>
    void Glide(float seconds)
    {
        if (_view.Distance != _wantedDistance)
        {
            var distance = _wantedDistance + (_view.Distance - _wantedDistance) * MathF.Exp(-ZoomDecay * seconds);
            _view = _view with { Distance = Math.Abs(distance - _wantedDistance) < .01f ? _wantedDistance : distance };
            Show(_held, _place);
            _rest = _limits.Clamp(_view.Ground);
        }
        _view = _view with { Ground = _rest + (_view.Ground - _rest) * MathF.Exp(-Decay * seconds) };
    }

    /// <summary>Brings a point of the ground to a place of the screen, as far as the edges of the level give way.</summary>
    void Show(Vector2 point, Vector2 pixel) =>
        _view = _view with { Ground = _limits.Resist(_view.Showing(point, pixel / Pixels, Aspect).Ground) };

    void KeepZoom()
    {
        _hasZoomed = false;
        if (_zoomKey is not null)
            PrefsManager.SetFloat(_zoomKey, _wantedDistance);
    }
}
