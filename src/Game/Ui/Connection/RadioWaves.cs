using System.Numerics;

namespace Game;

/// <summary>An antenna that sends out one wave after another, while the game waits for an answer.</summary>
public sealed class RadioWaves : Component
{
    const float GrowTime = .2f, GrowDelay = .05f, PulseTime = .6f, PulseDelay = .05f, Pause = .8f, PulseStrength = .1f;

    /// <summary>From the sender outwards.</summary>
    internal Image[] Parts { get; init; }

    protected override void OnEnable()
    {
        var appearing = new Sequence(this).Unscaled();
        foreach (var (i, part) in Parts.Index())
            appearing.Insert(i == 0 ? 0 : GrowTime + GrowDelay * (i - 1), part.ScaleTo(1, GrowTime).From(default));
        appearing.OnComplete(Pulse);
    }

    protected override void OnDisable()
    {
        this.KillTweens();
        foreach (var part in Parts)
            part.Transform.LocalScale = Vector3.One;
    }

    void Pulse()
    {
        var pulse = new Sequence(this).Unscaled();
        foreach (var (i, part) in Parts.Index())
            pulse.Insert(PulseDelay * i, part.PunchScale(PulseStrength, PulseTime));
        pulse.Interval(Pause).OnComplete(Pulse);
    }
}

partial class Kit
{
    public RadioWaves RadioWaves()
    {
        const float size = 300;
        Image[] parts = [.. Enumerable.Range(0, 4).Select(ring => Icon(Surfaces.RadioWave(ring), size))];
        var waves = Make("waves", new RadioWaves { Parts = parts }, size, size);
        return waves.With([.. parts.Select(part => part.Node)]);
    }
}
