using System.Numerics;

namespace Game;

/// <summary>What the emblem on a roof does while its business serves.</summary>
/// <param name="Beat">One round of it, which ends as it began.</param>
/// <param name="Effect">What flies out of it meanwhile.</param>
public sealed record EmblemAct(Func<Node, Tween> Beat, Func<ParticleSystem>? Effect = null)
{
    /// <summary>Ducks, leaps and lands like jelly.</summary>
    public static Tween Hop(Node emblem) => new Sequence(emblem)
        .Append(emblem.ScaleTo(new Vector3(1.1f, .82f, 1.1f), .18f).Ease(Ease.OutSine))
        .Append(emblem.ScaleTo(new Vector3(.95f, 1.1f, .95f), .12f)).Join(emblem.MoveLocalYTo(.4f, .24f).Ease(Ease.OutSine))
        .Append(emblem.MoveLocalYTo(0, .2f).Ease(Ease.InSine))
        .Append(emblem.ScaleTo(1, .55f).Ease(Ease.OutElastic));

    /// <summary>Is wrung out, and fills again.</summary>
    public static Tween Squeeze(Node emblem) => new Sequence(emblem)
        .Append(emblem.ScaleTo(new Vector3(1.14f, .55f, 1.14f), .45f).Ease(Ease.InOutSine)).Append(emblem.ScaleTo(1, .7f).Ease(Ease.OutElastic));

    public static Tween Throb(Node emblem) => new Sequence(emblem).Append(emblem.PunchScale(.22f, .5f, 6)).Interval(.25);

    public static Tween Rattle(Node emblem) => new Sequence(emblem)
        .Append(emblem.ShakeRotation(new(3, 7, 6), .9f, 16, fades: false)).Join(emblem.PunchPosition(new(0, .22f, 0), .9f, 9, 0));

    /// <summary>Is thrown up, and comes down once around.</summary>
    public static Tween Toss(Node emblem) => new Sequence(emblem)
        .Append(emblem.RotateBy(new(0, 360, 0), .9f).Ease(Ease.OutSine)).Join(emblem.MoveLocalYTo(1.3f, .3f).Ease(Ease.OutSine))
        .Insert(.3, emblem.MoveLocalYTo(0, .7f).Ease(Ease.OutBounce)).Interval(.3);

    /// <summary>Once around its own axes.</summary>
    public static Func<Node, Tween> Spin(Vector3 degrees, float seconds) => emblem => emblem.RotateBy(degrees, seconds).Ease(Ease.Linear);

    /// <summary>Over to one side and back.</summary>
    public static Func<Node, Tween> Tilt(Vector3 degrees, float there, float back) => emblem => new Sequence(emblem)
        .Append(emblem.RotateLocalTo(Rotations.Euler(degrees), there).Ease(Ease.InOutSine))
        .Append(emblem.RotateLocalTo(Quaternion.Identity, back).Ease(Ease.OutBack));
}
