namespace Events;

/// <summary>The tank sinks in until only its flag is seen, and comes up again with balls in its ears.</summary>
sealed class SinkShow : ServiceShow
{
    const float Deep = -1.35f;

    Node _wave;
    Tween? _bubbles;

    protected override void Build()
    {
        Node.Add(_wave = Part("wave", mesh =>
        {
            for (var i = 0; i < 16; i++)
            {
                var ((sin, cos), outer) = (MathF.SinCos(i * .79f), i % 2);
                mesh.Ball(new(cos * (.5f + outer * .65f), outer * -.12f, sin * (.8f + outer * .95f)), new(.36f), Toy.All[i * 3 % Toy.All.Length], 1);
            }
        }));
        _wave.Transform.LocalPosition = new(0, -1, 0);
    }

    public override void Begin(Service service)
    {
        var (body, time) = (service.Car.Stunts, service.Duration);
        _bubbles = new Sequence(body)
            .Append(body.MoveLocalYTo(Deep, time * .3f).Ease(Ease.InOutSine)).Join(_wave.MoveLocalYTo(.12f, time * .3f).Ease(Ease.InOutSine))
            .Append(_wave.PunchPosition(new(0, .25f, 0), time * .35f, 4))
            .Append(body.MoveLocalYTo(.9f, time * .14f).Ease(Ease.OutBack)).Join(_wave.MoveLocalYTo(-1, time * .14f))
            .Call(() => Fx.Play(Node, Fx.Confetti(Toy.Red.Color, Toy.Yellow.Color), Station.CarPoint))
            .Append(body.MoveLocalYTo(0, time * .18f).Ease(Ease.OutBounce))
            .Link(service.Car.Node, completes: true);
    }

    public override void End(Service service) => _bubbles?.Complete();
}
