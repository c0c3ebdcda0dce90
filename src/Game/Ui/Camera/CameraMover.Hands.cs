using System.Numerics;

namespace Game;

partial class CameraMover
{
    /// <summary>A finger that moves less than this, in canvas units, only taps. A mouse is steadier.</summary>
    const float DeadZone = 50, MouseDeadZone = 16;

    /// <summary>How quickly the ground catches up with a finger that has left the dead zone.</summary>
    const float CatchUp = 40;

    /// <summary>What a notch of the wheel changes: a share of the range of distances or, when it turns sideways, of the screen's height.</summary>
    const float WheelStep = .12f, SidewaysStep = .04f;

    /// <summary>The fingers that have the view, the second one only in a pinch.</summary>
    (Pointer? One, Pointer? Other) _fingers;
    bool _holds, _hasZoomed;

    /// <summary>Whether a script moved the view in the frame before. Movements of fingers from that time don't count.</summary>
    bool _wasTaken;

    /// <summary>The point of the ground that is held.</summary>
    Vector2 _held;

    /// <summary>Pixels: the point around which the wheel zooms, the point where the finger began, and how far the ground is still behind the finger.</summary>
    Vector2 _place, _origin, _lag;
    Vector2 _speed;
    float _wantedDistance, _pinchSpread, _pinchDistance;

    static Vector2 Pixels => Runtime.Current.Screen.Size;
    static float Range => LevelView.Farthest - LevelView.Nearest;

    PanArea Area => _isAside ? PanArea.Everywhere : Limits.AreaOf(_view);

    void Steer(float seconds)
    {
        var fingers = (One: zone.Fingers.ElementAtOrDefault(0), Other: zone.Fingers.ElementAtOrDefault(1));
        if (fingers != _fingers)
            Regrip(fingers.One, fingers.Other);
        _wasTaken = false;
        switch (fingers)
        {
            case ({ } one, { } other):
                Pinch(one.Position, other.Position);
                break;
            case ({ } finger, _):
                Drag(finger, seconds);
                break;
            default:
                FollowWheel();
                FollowGamepad();
                Glide(seconds);
                break;
        }
        if (_hasZoomed && _fingers.Other is null && _view.Distance == _wantedDistance)
            KeepZoom();
    }

    /// <summary>Fingers came or went: the others hold on to what is under them now.</summary>
    void Regrip(Pointer? one, Pointer? other)
    {
        // A finger that comes down stops the view where it is; the last one that goes sends it on its way.
        _rest = Area.Clamp(_view.Ground + (one is null ? _speed / Decay : default));
        _holds &= one is not null;
        (_fingers, _wantedDistance, _speed) = ((one, other), _view.Distance, default);
        _origin = (_wasTaken ? one?.Position : one?.PressPosition) ?? default;
        if (other is not null)
            GripPinch(one!.Position, other.Position);
        else if (_holds)
            Hold(one!.Position);
    }

    void LetGo()
    {
        // The distance that the player has just asked for is his, even if he doesn't wait for it.
        if (_hasZoomed)
            KeepZoom();
        (_fingers, _holds, _speed, _wasTaken) = (default, false, default, true);
    }

    /// <summary>If the view is beyond the edge of the level, the finger holds a point further out, so that the picture doesn't jump.</summary>
    void Hold(Vector2 pixel)
    {
        _held = (_view with { Ground = Area.PullFor(_view.Ground) }).GroundAt(pixel / Pixels, Aspect);
        (_holds, _lag) = (true, default);
    }

    void Drag(Pointer finger, float seconds)
    {
        if (!_holds)
        {
            var way = finger.Position - _origin;
            if (way.Length() <= (finger.IsMouse ? MouseDeadZone : DeadZone) * CanvasScale.For(Pixels))
            {
                Glide(seconds);
                return;
            }
            Hold(_origin);
            _lag = way;
        }
        var before = _view.Ground;
        _lag *= MathF.Exp(-CatchUp * seconds);
        Show(_held, finger.Position - _lag);
        // The speed is measured over a few frames, because the last movement before a release is often shorter or missing.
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
        var distance = _view.ClampDistance(wanted);
        _hasZoomed |= distance != _view.Distance;
        _view = _view with { Distance = distance };
        _wantedDistance = distance;
        Show(_held, (one + other) / 2);
        // Turning back at the end of the range works at once.
        if (distance != wanted)
            GripPinch(one, other);
    }

    void FollowWheel()
    {
        var input = Runtime.Current.Input.State;
        if (input.Wheel == default && input.Pinch == 1 || !zone.IsUnder(input.Position))
            return;
        // Two fingers on a touchpad never go quite straight.
        if (Math.Abs(input.Wheel.X) > Math.Abs(input.Wheel.Y))
            Pan(new(input.Wheel.X * SidewaysStep * Pixels.Y, 0));
        else
            ZoomTo(_wantedDistance / input.Pinch - input.Wheel.Y * WheelStep * Range, input.Position);
    }

    void FollowGamepad()
    {
        if (Runtime.Current.Input.Source is not GamepadCursor gamepad || gamepad.ZoomDelta == 0 && gamepad.PanDelta == default || !zone.IsUnder(Pixels / 2))
            return;
        if (gamepad.ZoomDelta != 0)
            ZoomTo(_wantedDistance + gamepad.ZoomDelta * Range, Pixels / 2);
        Pan(gamepad.PanDelta);
    }

    /// <summary>Sends the view so many pixels to the right and up.</summary>
    void Pan(Vector2 pixels) => _rest = Area.Clamp(_rest + _view.GroundAt(new Vector2(.5f) + pixels / Pixels, Aspect) - _view.Ground);

    void ZoomTo(float distance, Vector2 pixel) => (_wantedDistance, _place, _hasZoomed) = (_view.ClampDistance(distance), pixel, true);

    /// <summary>Comes to rest inside the limits, and at the distance that the wheel asked for.</summary>
    void Glide(float seconds)
    {
        var left = (_view.Ground - _rest) * MathF.Exp(-Decay * seconds);
        if (_view.Distance != _wantedDistance)
        {
            var (before, place) = (_view.Ground, _place / Pixels);
            var distance = _wantedDistance + (_view.Distance - _wantedDistance) * MathF.Exp(-ZoomDecay * seconds);
            var zoomed = _view with { Distance = Math.Abs(distance - _wantedDistance) < .01f ? _wantedDistance : distance };
            _view = zoomed.Showing(_view.GroundAt(place, Aspect), place, Aspect);
            _rest += _view.Ground - before;
        }
        _rest = Area.Clamp(_rest);
        _view = _view with { Ground = left.Length() < .001f ? _rest : _rest + left };
    }

    /// <summary>Brings a point of the ground to a place of the screen, as far as the edges of the level give way.</summary>
    void Show(Vector2 point, Vector2 pixel) => _view = _view with { Ground = Area.Resist(_view.Showing(point, pixel / Pixels, Aspect).Ground) };

    void KeepZoom()
    {
        _hasZoomed = false;
        if (_zoomKey is not null)
            PrefsManager.SetFloat(_zoomKey, _wantedDistance);
    }
}
