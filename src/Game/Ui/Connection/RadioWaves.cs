using System.Numerics;
using Engine;

namespace Game;

/// <summary>A signal that goes out, and goes out again.</summary>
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
    public RadioWaves RadioWaves(float size)
    {
        Image[] parts = [.. Enumerable.Range(0, 4).Select(ring => Icon(Surfaces.RadioWave(ring), size))];
        var waves = Make("waves", new RadioWaves { Parts = parts }, size, size);
        return waves.With([.. parts.Select(part => part.Node)]);
    }
}

partial class Surfaces
{
    /// <summary>The sender, or an arc around it.</summary>
    public static Sprite RadioWave(int ring) => Once(ring, () => new(300, 300, canvas =>
    {
        const float foot = 230;
        if (ring == 0)
        {
            canvas.Part(Shape.Circle(150, foot, 28), 0xFFFFFF, 0xDCE6F8, outline: 9);
            return;
        }
        var radius = 20 + 52 * ring;
        var aside = radius * .74f;
        var up = foot - radius * .67f;
        using var arc = Shape.Path($"M{150 - aside} {up} A{radius} {radius} 0 0 1 {150 + aside} {up}");
        canvas.Tube(arc, 25, 0xFFFFFF, outline: 9);
    }) { Bleed = new(12) });
}
