using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>The old tyre rolls off the lifted car, a new one rolls on, and the fitter is everywhere at once.</summary>
sealed class TireShow : LiftShow
{
    const float Aside = .62f;

    /// <summary>Where the fitter stands for each of the wheels.</summary>
    static readonly Vector3[] Wheels = [new(-1.35f, 0, 1.7f), new(-1.35f, 0, -1.7f), new(1.35f, 0, -1.7f), new(1.35f, 0, 1.7f)];

    Node _old, _new;
    Tween? _round;
    int _side;

    protected override float Height => .42f;

    protected override void Build()
    {
        base.Build();
        _side = MathF.Sign(Worker.X);
        _old = Tire("old tyre", 0x4A4C55, 0x8A6A4A);
        _new = Tire("new tyre", 0x25262D, Satin(0xFFC62E));
        Node.Add(_old, _new);
    }

    public override void Begin(Service service)
    {
        base.Begin(service);
        var duration = service.Duration;
        var hub = new Vector3(_side * 1.02f, .4f, Worker.Z > 0 ? 1.35f : -1.35f);
        Roll(_old, hub, hub + new Vector3(_side * Aside, 0, 0), duration * .15f, duration * .3f);
        Roll(_new, hub + new Vector3(_side * Aside, 0, 0), hub, duration * .55f, duration * .3f);
        _round = service.Worker.DashAround([.. Wheels.Select(Transform.ToWorld)], Station.CarPoint, Station.Building.Service.Work, duration);
    }

    public override void End(Service service)
    {
        base.End(service);
        _round?.Kill();
    }

    static void Roll(Node tire, Vector3 from, Vector3 to, float delay, float duration)
    {
        tire.Transform.LocalPosition = from;
        _ = new Sequence(tire)
            .Interval(delay)
            .Call(() => tire.ActiveSelf = true)
            .Append(tire.Transform.MoveLocalTo(to, duration).Ease(Ease.OutBack))
            .Join(tire.Transform.RotateBy(new(300, 0, 0), duration))
            .Interval(duration * .3f)
            .Call(() => tire.ActiveSelf = false);
    }

    static Node Tire(string name, Finish rubber, Finish rim)
    {
        var tire = Part(name, mesh => mesh.Axle(default, .42f, .26f, rubber, 18, .06f).Axle(default, .24f, .28f, rim, 10, .02f));
        tire.ActiveSelf = false;
        return tire;
    }
}
