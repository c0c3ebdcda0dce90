using System.Numerics;

namespace Game;

/// <summary>A target that falls over when it is hit, and gets up again.</summary>
public sealed class ShootingRangeTarget(Transform board) : Component
{
    /// <summary>Metres from the middle of the track.</summary>
    const float Aside = 4.5f;

    const float Reach = .8f;

    static readonly Prop Board = new("target", mesh =>
    {
        mesh.Box(default, new(.18f, 1.2f, .18f), 0xC98A4B);
        using (mesh.At(0, 1.7f, pitch: -90))
        {
            mesh.Cylinder(default, 1, .16f, 0xE0343A, sides: 18);
            foreach (var (radius, finish) in new (float, Finish)[] { (.76f, 0xFFFFFF), (.52f, 0xE0343A), (.26f, 0xFFFFFF) })
                mesh.Loft([Ring.Circle(.18f - radius * .01f, radius, 18)], [finish], Caps.Top);
        }
    });

    Tween? _swing;

    public bool IsDown { get; private set; }

    /// <summary>Where guns aim.</summary>
    public Vector3 Middle => board.ToWorld(new(0, 1.7f, 0));

    /// <summary>Beside the track of a business, at a distance from the middle of its lot towards the road.</summary>
    public static ShootingRangeTarget Make(Site site, float x)
    {
        var board = Board.Moving();
        var target = Make(board);
        target.Transform.LocalPosition = site.At(x, site.Exit + Aside * site.Flow, 0) - site.Center;
        return target;
    }

    /// <param name="board">Falls backwards around its foot.</param>
    public static ShootingRangeTarget Make(Node board) => new Node("target") { new ShootingRangeTarget(board.Transform), board }.Require<ShootingRangeTarget>();

    /// <summary>Swings from side to side, until the target is hit.</summary>
    public void Swing()
    {
        _swing?.Kill();
        _swing = board.MoveLocalXTo(Reach, .5f).Link(Node)
            .OnComplete(() => _swing = board.MoveLocalXTo(-Reach, 1).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Link(Node));
    }

    public void GetHit()
    {
        if (IsDown)
            return;
        IsDown = true;
        _swing?.Kill();
        Fx.Play(Node, Fx.Hit(), Middle);
        _ = new Sequence(board)
            .Append(board.RotateLocalTo(Rotations.Euler(85, 0), .4f).Ease(Ease.OutElastic))
            .Interval(2)
            .Append(board.RotateLocalTo(Quaternion.Identity, 1).Ease(Ease.Linear))
            .OnComplete(GetUp).Link(Node);
    }

    void GetUp()
    {
        IsDown = false;
        if (_swing is not { IsActive: true })
            _swing = board.MoveLocalXTo(0, .5f).Link(Node);
    }
}
