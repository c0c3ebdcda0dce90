using System.Numerics;

namespace Events;

/// <summary>Something in the air over a fair, on a slow wind.</summary>
/// <param name="way">How far it gets to each side, and up.</param>
/// <param name="lean">Degrees.</param>
sealed class Aloft(Vector3 way, float lean) : Component
{
    Vector3? _rest;

    protected override void OnUpdate()
    {
        var rest = _rest ??= Transform.LocalPosition;
        var time = (float)(Clock.UnscaledTime * .5 % (8 * Math.Tau));
        var (along, up) = (MathF.Sin(time), MathF.Sin(time * 1.75f));
        Transform.LocalPosition = rest + way * new Vector3(along, up, along);
        Transform.LocalRotation = Rotations.Euler(0, 0, lean * up);
    }
}
