using System.Numerics;

namespace Events;

/// <summary>The record turns, and forty tons of heavy metal with it.</summary>
sealed class SpinShow : ServiceShow
{
    const float Round = 1.3f;

    ParticleSystem _notes, _smoke;
    Tween? _spin;

    protected override void Build() => (_notes, _smoke) =
        (Add(Fx.Pictures(Icon.Music, 1), new(0, 2, 0)), Add(Fx.Smoke(Color.Hex(0xF4E8DC), .7f), new(0, .2f, 1.4f)));

    public override void Begin(Service service)
    {
        _notes.Play();
        _smoke.Play();
        _spin = service.Car.Stunts.RotateBy(new(0, 360, 0), Round).Ease(Ease.Linear).Forever().Link(service.Car.Node);
    }

    public override void End(Service service)
    {
        _notes.Stop();
        _smoke.Stop();
        _spin?.Kill();
        _ = service.Car.Stunts.RotateLocalTo(Quaternion.Identity, .3f).Ease(Ease.OutBack).Link(service.Car.Node, completes: true);
    }
}
