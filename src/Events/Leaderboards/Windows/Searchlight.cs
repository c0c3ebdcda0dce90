namespace Events;

/// <summary>Swings a beam of light about its foot.</summary>
/// <param name="lean">Degrees to the left, around which it swings.</param>
sealed class Searchlight(float lean) : Component
{
    const float Swing = 9, Period = 5;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Rotations.Euler(0, 0, lean + Swing * MathF.Sin((float)Clock.UnscaledTime * MathF.Tau / Period + lean));
}
