using Engine;

namespace Game;

/// <summary>Lets a picture or text grow pale and strong again.</summary>
/// <param name="period">Seconds from strong to strong.</param>
public sealed class Pulse(IFadable part, float palest = .4f, float period = 1) : Component
{
    float _time;

    protected override void OnEnable() => _time = 0;

    protected override void OnUpdate()
    {
        _time += Clock.UnscaledDelta;
        part.Alpha = palest + (1 - palest) * (MathF.Cos(_time / period * MathF.Tau) + 1) / 2;
    }

    protected override void OnDisable() => part.Alpha = 1;
}
