using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>The car goes up on a lift, sparks fly and smoke rises until it runs again.</summary>
class LiftShow : ServiceShow
{
    const float RiseTime = .5f;
    static readonly Finish Yellow = Satin(0xFFC62E), Dark = 0x39404F;

    Node _platform, _legs;
    ParticleSystem _sparks, _smoke;

    protected virtual float Height => .8f;

    protected override void Build()
    {
        _platform = Part("platform", mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .62f, 0, 0), new(.42f, .09f, 3.1f), Yellow, .02f);
        });
        _legs = Part("legs", mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                foreach (var lean in new[] { -1, 1 })
                    mesh.Tube([new(side * .62f, 0, lean * .9f), new(side * .62f, 1, -lean * .9f)], .06f, Dark);
        });
        _legs.Transform.LocalScale = new(1, 0, 1);
        Node.Add(_platform, _legs);
        _sparks = Add(Fx.Sparks(), new(MathF.Sign(Worker.X) * 1.05f, .8f, Worker.Z));
        _smoke = Add(Fx.Smoke(Color.Hex(0x6B7080), .4f), new(0, 1.3f, -1.5f));
    }

    public override void Begin(Service service)
    {
        Rise(service.Car, Height);
        _sparks.Play();
        _smoke.Play();
    }

    public override void End(Service service)
    {
        Rise(service.Car, 0);
        _sparks.Stop();
        _smoke.Stop();
    }

    void Rise(TrafficCar car, float height)
    {
        var ground = Station.CarPoint.Y;
        _ = car.MovableTransform.MoveYTo(ground + height, RiseTime).Ease(Ease.InOutSine).Link(car.Node);
        _ = _platform.Transform.MoveYTo(ground + height, RiseTime).Ease(Ease.InOutSine);
        _ = _legs.Transform.ScaleTo(new Vector3(1, height, 1), RiseTime).Ease(Ease.InOutSine);
    }
}
