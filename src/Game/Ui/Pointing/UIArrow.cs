using System.Numerics;

namespace Game;

/// <summary>A large arrow that moves towards the thing that the player should look at. It comes from the pool, and the owner frees it.</summary>
public sealed class UIArrow(Follow follow, Image picture) : PooledBehaviour
{
    const float Step = 28;

    public static readonly Template<UIArrow> Template = new("arrow", static () => new Kit().PointingArrow());

    /// <summary>The thing that the arrow points at.</summary>
    public Transform? Target => follow.Target;

    /// <summary>Follows a part of the interface or of the world.</summary>
    /// <param name="offset">The place of the arrow's tip, measured from the middle of the target. The arrow points back from there.</param>
    public void SetFollowTarget(Transform target, Vector2 offset)
    {
        (follow.Target, follow.Offset) = (target, offset);
        follow.Camera = target.Node.IsUi ? null : Runtime.Current.World.MainCamera;
        // The picture shows an arrow that points down.
        Transform.LocalRotation = Rotations.Euler(0, 0, float.RadiansToDegrees(MathF.Atan2(-offset.X, offset.Y)));
        follow.Place();
    }

    protected override void OnSpawnFromPool()
    {
        base.OnSpawnFromPool();
        picture.ScaleTo(1, .3f).From(Vector3.Zero).Ease(Ease.OutBack).Unscaled();
        picture.SlideYTo(Step, .45f).From(0).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled();
    }

    protected override bool BeforeReturnToPool()
    {
        follow.Target = null;
        return base.BeforeReturnToPool();
    }
}

partial class Kit
{
    internal UIArrow PointingArrow()
    {
        const float size = 205;
        var picture = Icon(Art.Icon.Pointer, size).At(Corner.Bottom);
        var follow = Make("arrow", new Follow(), size, size);
        follow.Rect.Pivot = Corner.Bottom;
        var arrow = new UIArrow(follow, picture);
        follow.Node.Add(arrow);
        return arrow.With(picture);
    }
}
