using System.Numerics;

namespace Events;

/// <summary>The boat rocks, to sleep or to the music.</summary>
/// <param name="picture">Rises from the boat meanwhile.</param>
sealed class RockingShow(Sprite picture, float degrees, float period) : ServiceShow
{
    ParticleSystem _pictures;
    Tween? _rocking;

    protected override void Build() => _pictures = Add(Fx.Pictures(picture, 1.4f), new(0, 2, -.3f));

    public override void Begin(Service service)
    {
        var body = service.Car.FakeCar.Body;
        _pictures.Play();
        _rocking = Tween.Between(0, MathF.Tau, period, turn => body.LocalRotation = Rotations.Euler(0, 0, MathF.Sin(turn) * degrees), Node)
            .Ease(Ease.Linear).Forever(Loop.Restart).Link(service.Car.Node);
    }

    public override void End(Service service)
    {
        _pictures.Stop();
        _rocking?.Kill();
        service.Car.FakeCar.Body.LocalRotation = Quaternion.Identity;
    }
}
