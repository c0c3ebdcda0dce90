namespace Events;

/// <summary>How the wheel gathers speed, runs and brakes. Its angle is worked out for each moment, so it stops at the same place at any frame rate.</summary>
sealed class SpinCurve
{
    const float GatherSeconds = .35f, FullTurn = 360, Running = 4 * FullTurn, Braking = 3 * FullTurn;

    /// <summary>By how many degrees it swings past its end before it comes back.</summary>
    const float Overshoot = 7;

    /// <summary>The full speed, in degrees a second.</summary>
    const float Speed = 2 * FullTurn / GatherSeconds;

    readonly float _brake, _brakeSeconds;
    readonly Ease _braking;

    /// <param name="way">The degrees to its end, without full turns.</param>
    public SpinCurve(float way)
    {
        _brake = way + Braking;
        // The strength at which the curve swings past its end by just that many degrees.
        var strength = 0f;
        for (var step = 0; step < 4; step++)
            strength = MathF.Cbrt(6.75f * Overshoot / _brake * (strength + 1) * (strength + 1));
        _braking = Ease.OutBackBy(strength);
        // Braking begins at the wheel's full speed.
        _brakeSeconds = _brake * (strength + 3) / Speed;
    }

    public float Duration => GatherSeconds + Running / Speed + _brakeSeconds;
    public float Way => FullTurn + Running + _brake;

    /// <summary>The angle in degrees after some seconds.</summary>
    public float At(float seconds)
    {
        if (seconds < GatherSeconds)
            return FullTurn * seconds * seconds / GatherSeconds / GatherSeconds;
        var running = seconds - GatherSeconds;
        if (running < Running / Speed)
            return FullTurn + Speed * running;
        return FullTurn + Running + _brake * _braking.At(Math.Min(running - Running / Speed, _brakeSeconds), _brakeSeconds);
    }
}
