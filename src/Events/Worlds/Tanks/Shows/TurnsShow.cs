using System.Numerics;

namespace Events;

/// <summary>"After you." A tank bows as deep as its springs allow, until somebody gives in.</summary>
sealed class TurnsShow : ServiceShow
{
    const float Bow = .55f;

    ParticleSystem _hearts;
    Tween? _bows;

    protected override void Build() => _hearts = Add(Fx.Pictures(Icon.Heart, .8f), new(0, 2, 0));

    public override void Begin(Service service)
    {
        _hearts.Play();
        _bows = new Sequence(service.Car.Stunts)
            .Append(service.Car.Stunts.RotateLocalTo(Rotations.Euler(13, 0), Bow).Ease(Ease.InOutSine))
            .Append(service.Car.Stunts.RotateLocalTo(Quaternion.Identity, Bow).Ease(Ease.OutBack)).Interval(Bow * (1 + Station.Index * .3f))
            .Forever().Link(service.Car.Node);
    }

    public override void End(Service service)
    {
        _hearts.Stop();
        _bows?.Kill();
        _ = service.Car.Stunts.RotateLocalTo(Quaternion.Identity, .2f).Link(service.Car.Node, completes: true);
    }
}
