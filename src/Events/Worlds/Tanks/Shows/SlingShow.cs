using System.Numerics;

namespace Events;

/// <summary>Pulled back, let go, and up: once over, and down again exactly where it was.</summary>
sealed class SlingShow : ServiceShow
{
    const float Pull = .8f, Height = 5.5f;

    static readonly Color Dust = Color.Hex(0xE8DCF8);

    Node _band;

    protected override void Build()
    {
        Node.Add(_band = Part("band", mesh => mesh
            .Tube([new(-1.3f, .8f, -3.4f), new(-1, .9f, 1.9f), new(1, .9f, 1.9f), new(1.3f, .8f, -3.4f)], .1f, Toy.Pink, sides: 5)
            .Box(new(0, .6f, 1.95f), new(1.3f, .6f, .16f), Toy.Red, .03f)));
        _band.ActiveSelf = false;
    }

    public override void Begin(Service service)
    {
        var (body, time) = (service.Car.Stunts, service.Duration);
        _band.ActiveSelf = true;
        _band.Transform.LocalScale = new(1, 1, .9f);
        _ = new Sequence(body)
            .Append(body.MoveLocalZTo(Pull, time * .35f).Ease(Ease.OutSine)).Join(_band.ScaleTo(new Vector3(1, 1, 1.35f), time * .35f).Ease(Ease.OutSine))
            .Call(() => _band.ActiveSelf = false)
            .Append(body.MoveLocalZTo(0, time * .2f)).Join(body.MoveLocalYTo(Height, time * .2f).Ease(Ease.OutSine))
            .Join(body.RotateBy(new(-360, 0, 0), time * .4f).Ease(Ease.Linear))
            .Insert(time * .55f, body.MoveLocalYTo(0, time * .2f).Ease(Ease.InSine))
            .Call(time * .75f, () => Fx.Play(Node, Fx.Dust(new(2.4f, .2f, 3), Dust), Station.CarPoint))
            .Append(service.Car.FakeCar.Body.PunchScale(new Vector3(.15f, -.25f, .15f), time * .2f, 6))
            .Link(service.Car.Node, completes: true);
    }

    public override void End(Service service) => _band.ActiveSelf = false;
}
