using System.Numerics;

namespace Game;

/// <summary>The gun of a tank: it follows its target and shoots once.</summary>
public sealed class TankTurret(CarGun gun, Node barrel) : Component
{
    const float RotationSpeed = 5, Recoil = .47f;

    ShootingRangeTarget? _target;
    float _shotRange;

    /// <summary>Shows only on parts that have no paint of their own.</summary>
    public Color Tint { set => Node.Require<MeshRenderer>().Tint = barrel.Require<MeshRenderer>().Tint = value; }

    public static TankTurret Make(CarGun gun)
    {
        var (turret, barrel) = (gun.Turret.Moving(), gun.Barrel.Moving());
        turret.Transform.LocalPosition = gun.Ring;
        turret.Add(barrel);
        turret.Add(new TankTurret(gun, barrel));
        return turret.Require<TankTurret>();
    }

    /// <param name="range">It shoots as soon as the target is nearer; without one, only when it is told to.</param>
    public void SetTarget(ShootingRangeTarget target, float range = 0) => (_target, _shotRange) = (target, range);

    public void HitTarget()
    {
        _target?.GetHit();
        _target = null;
        Fx.Play(Node, Fx.Dust(new(.3f), Color.Hex(0xFFB020)), barrel.Transform.ToWorld(gun.Mouth));
        _ = new Sequence(Node)
            .Append(barrel.MoveLocalZTo(Recoil, .3f).Ease(Ease.OutBack))
            .Append(barrel.MoveLocalZTo(0, 1).Ease(Ease.Linear))
            .Append(this.RotateLocalTo(Quaternion.Identity, 1).Ease(Ease.Linear))
            .Link(Node, completes: true);
    }

    protected override void OnUpdate()
    {
        if (_target is null)
            return;
        var way = _target.Middle - Transform.Position;
        Transform.Rotation = Quaternion.Lerp(Transform.Rotation, Rotations.Look(way with { Y = 0 }), Math.Min(1, Delta * RotationSpeed));
        if (way.Length() < _shotRange)
            HitTarget();
    }
}
