using System.Numerics;

namespace Events;

/// <summary>A cork flies at a target, which takes it to heart, and is pulled back by its string.</summary>
sealed class CorkShow : ServiceShow
{
    const float Aiming = .5f, Flight = .3f, Return = .6f;

    static readonly Prop Cork = new("cork", mesh => mesh.Tube([new(0, 0, .2f), new(0, 0, -.2f)], .17f, 0xD8A060, .14f, 8));

    static readonly Prop Board = new("target", mesh =>
    {
        mesh.Box(default, new(.16f, .6f, .12f), Toy.Wood, 0);
        using (mesh.At(0, 1.15f, pitch: -90))
        {
            mesh.Cylinder(default, .95f, .16f, Toy.Red, sides: 18);
            foreach (var (radius, finish) in new (float, Finish)[] { (.72f, 0xFFFFFF), (.48f, Toy.Red), (.24f, 0xFFFFFF) })
                mesh.Loft([Ring.Circle(.18f - radius * .01f, radius, 18)], [finish], Caps.Top);
        }
    });

    ShootingRangeTarget _target;
    Node _cork;
    Tween? _shots;

    protected override void Build()
    {
        Node.Add((_target = ShootingRangeTarget.Make(Board.Moving())).Node, _cork = Cork.Moving());
        _target.Transform.LocalPosition = Lot(Bay.X * 1.12f, CorkRange.ShelfHeight, CorkRange.Shelf);
        _target.Transform.Rotation = Quaternion.Identity;
        _cork.ActiveSelf = false;
    }

    public override void Begin(Service service)
    {
        service.Car.Turret?.SetTarget(_target);
        var (muzzle, target) = (Transform.ToWorld(ToyTank.Muzzle), _target.Transform.Position + new Vector3(0, 1.15f, .2f));
        var top = Vector3.Lerp(muzzle, target, .5f) + Vector3.UnitY;
        _shots = new Sequence(_cork)
            .Interval(Aiming).Call(() => _cork.ActiveSelf = true)
            .Append(_cork.MoveAlong(Flight, muzzle, top, target).Ease(Ease.Linear)).Call(_target.GetHit)
            .Append(_cork.MoveAlong(Return, target, top with { Y = 1 }, muzzle).Ease(Ease.InSine)).Call(() => _cork.ActiveSelf = false)
            .Interval(Aiming).Forever().Link(Node);
    }

    /// <summary>Ends with a last shot, after which the gun looks ahead again.</summary>
    public override void End(Service service)
    {
        service.Car.Turret?.HitTarget();
        _shots?.Kill();
        _cork.ActiveSelf = false;
    }
}
