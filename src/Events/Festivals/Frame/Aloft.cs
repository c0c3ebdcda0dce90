using System.Numerics;

namespace Events;

/// <summary>Lets something drift in the air over a fair.</summary>
/// <param name="way">How far it drifts to each side, and up.</param>
/// <param name="lean">How far it leans, in degrees.</param>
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
