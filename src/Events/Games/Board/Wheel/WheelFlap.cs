using static System.MathF;

namespace Events;

/// <summary>The springy flap of the wheel. Pegs push it aside, a fast wheel holds it up, and it swings on when the wheel has stopped.</summary>
sealed class WheelFlap(Transform blade)
{
    const float Stiffness = 260, Damping = 9, Quickest = 600, Furthest = 45;

    /// <summary>The wheel's speeds in degrees a second at which it begins to hold the flap up, and at which it holds it fully.</summary>
    const float LiftFrom = 500, LiftFull = 1500;

    /// <summary>The distance in metres at which pegs slip past below the flap, and half the width of a peg and the flap together.</summary>
    const float Reach = .62f, Touch = .19f;

    const float LongestStep = 1 / 120f;

    float _angle, _speed;

    /// <summary>Moves the flap for one frame. Slow frames are divided into small steps.</summary>
    public void Swing(float from, float to, float seconds)
    {
        if (from == to && Abs(_angle) < .05f && Abs(_speed) < .05f)
            return;
        seconds = Math.Min(seconds, .25f);
        var steps = Math.Max(1, (int)Ceiling(seconds / LongestStep));
        var step = seconds / steps;
        var lift = Furthest * .85f * Math.Clamp((Abs(to - from) / Math.Max(seconds, .008f) - LiftFrom) / (LiftFull - LiftFrom), 0, 1);
        for (var i = 1; i <= steps; i++)
        {
            _speed -= step * (Stiffness * _angle + Damping * _speed);
            _angle = Math.Clamp(_angle + step * _speed, -Furthest, Furthest);
            GiveWay(float.Lerp(from, to, (float)i / steps), step);
            if (lift > 0 && _angle < lift)
                Push(lift, step);
        }
        blade.LocalRotation = Rotations.Yaw(-_angle);
    }

    void GiveWay(float wheel, float step)
    {
        const float between = 360f / WheelModel.Sectors;
        // Only the peg nearest to the far side can touch the flap.
        var turn = float.DegreesToRadians(wheel - Round(wheel / between) * between);
        var (aside, down) = (Sin(turn) * WheelModel.Pegs, WheelModel.Pin - Cos(turn) * WheelModel.Pegs);
        var distance = Sqrt(aside * aside + down * down);
        if (distance > Reach)
            return;
        var (peg, half) = (float.RadiansToDegrees(Atan2(aside, down)), float.RadiansToDegrees(Asin(Math.Min(1, Touch / distance))));
        if (Abs(_angle - peg) < half)
            Push(Math.Min(peg + half, Furthest), step);
    }

    void Push(float to, float step) => (_angle, _speed) = (_angle + Math.Clamp(to - _angle, -Quickest * step, Quickest * step), 0);
}
