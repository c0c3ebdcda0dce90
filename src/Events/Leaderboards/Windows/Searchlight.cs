namespace Events;

/// <summary>Swings a beam of light from side to side.</summary>
/// <param name="lean">The middle of the swing, in degrees to the left.</param>
sealed class Searchlight(float lean) : Component
{
    const float Swing = 9, Period = 5;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Rotations.Euler(0, 0, lean + Swing * MathF.Sin(Clock.SwayTime() * MathF.Tau / Period + lean));
}
