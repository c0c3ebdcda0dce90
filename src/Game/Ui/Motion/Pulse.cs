namespace Game;

/// <summary>Lets a picture or text grow pale and strong again.</summary>
/// <param name="period">Seconds from strong to strong.</param>
public sealed class Pulse(IFadable part, float palest = .4f, float period = 1) : Component
{
    double _began;

    protected override void OnEnable() => _began = Clock.UnscaledTime;

    protected override void OnUpdate() =>
        part.Alpha = palest + (1 - palest) * (MathF.Cos(Clock.SwayTime(_began) / period * MathF.Tau) + 1) / 2;

    protected override void OnDisable() => part.Alpha = 1;
}
