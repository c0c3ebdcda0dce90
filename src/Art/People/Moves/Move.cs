using static System.MathF;

namespace Art;

/// <summary>Everything that people do, as clips for any figure.</summary>
static partial class Move
{
    static Stance Stand => new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };

    /// <summary>From -1 to 1 and back, once a length.</summary>
    static float Swing(float time, float length, float delay = 0) => Sin((time / length - delay) * Tau);

    /// <summary>Through some moments and back to the first, again and again.</summary>
    static Clip Loop(string name, float length, params (float Time, Stance Stance)[] moments) =>
        Actor.Play(name, length, true, Stance.Through(true, [.. moments, (length, moments[0].Stance)]));

    /// <summary>Through some moments, once.</summary>
    static Clip Once(string name, params (float Time, Stance Stance)[] moments) =>
        Actor.Play(name, moments[^1].Time, false, Stance.Through(false, moments));
}
