namespace Engine;

/// <summary>Particles that come all at once.</summary>
/// <param name="Time">Seconds after the start of the system's loop.</param>
/// <param name="Cycles">How often in a loop, at the interval.</param>
public readonly record struct Burst(float Time, CurveRange Count, int Cycles = 1, float Interval = .01f);
