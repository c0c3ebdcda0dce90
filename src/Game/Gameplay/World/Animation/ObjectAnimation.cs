using System.Numerics;

namespace Game;

/// <summary>A step of an <see cref="ObjectAnimator"/>. It can be any action; those that things of the level do often have names.</summary>
/// <param name="SetStartView">Puts the thing as it is before the show.</param>
public sealed record ObjectAnimation(Action Play, Action? SetStartView = null)
{
    const float PunchDuration = .22f;

    /// <summary>How a thing is squashed when it lands.</summary>
    static readonly Vector3 PunchForce = new(.2f, -.4f, .2f);

    /// <summary>Seconds from the beginning of the previous step to that of this one.</summary>
    public float JoinInterval { get; private init; }

    public ObjectAnimation After(float seconds) => this with { JoinInterval = seconds };

    /// <summary>Drops from the sky, growing on its way.</summary>
    public static ObjectAnimation FallWithBounce(Node thing) => Entrance(thing, (rest, size) =>
    {
        (thing.Transform.LocalPosition, thing.Transform.LocalScale) = (rest + new Vector3(0, 7.5f, 0), size * .11f);
        return new Sequence(thing).Append(thing.ScaleTo(size, .22f).Ease(Ease.OutSine)).Insert(.044, thing.MoveLocalTo(rest, .25f).Ease(Ease.InSine));
    });

    /// <summary>Leaps to its place from a point of the world, growing on its way.</summary>
    public static ObjectAnimation ScaleUp(Node thing, Vector3 start, float height = 6) => Entrance(thing, (rest, size) =>
    {
        const float duration = .5f;
        (thing.Transform.Position, thing.Transform.LocalScale) = (start with { Y = thing.Transform.Position.Y }, Vector3.Zero);
        return new Sequence(thing)
            .Append(thing.ScaleTo(size, duration))
            .Join(thing.MoveLocalXTo(rest.X, duration).Ease(Ease.Linear)).Join(thing.MoveLocalZTo(rest.Z, duration).Ease(Ease.Linear))
            .Join(thing.MoveLocalYTo(rest.Y + height, duration / 2).Ease(Ease.OutSine))
            .Insert(duration / 2, thing.MoveLocalYTo(rest.Y, duration / 2).Ease(Ease.InSine));
    });

    /// <summary>Tips over a little, and falls back.</summary>
    public static ObjectAnimation RotateWithBounce(Node thing, Vector3 degrees) => new(() => _ = new Sequence(thing)
        .Append(thing.RotateBy(degrees, .15f).Ease(Ease.OutSine)).Append(thing.RotateBy(-degrees, .45f).Ease(Ease.OutBounce)).Link(thing));

    /// <summary>Fades away and stays there unseen, or comes out of nothing.</summary>
    public static ObjectAnimation MaterialFade(MeshRenderer thing, float duration, bool fadesIn = false) => new(() =>
    {
        thing.Node.ActiveSelf = true;
        thing.Material = thing.Material.Copy("world_fade");
        thing.Material.Transparent = true;
        thing.Material.Set("_BaseColor", Color.White.WithAlpha(fadesIn ? 0 : 1));
        _ = thing.Material.ChangeTo("_BaseColor", Color.White.WithAlpha(fadesIn ? 1 : 0), duration).Link(thing.Node);
    }, () => thing.Node.ActiveSelf &= !fadesIn);

    /// <summary>Plays the first clip of a thing.</summary>
    /// <param name="hides">Whether the thing stays hidden until then.</param>
    public static ObjectAnimation AnimationClip(ClipPlayer thing, bool hides = false) => new(() =>
    {
        thing.Node.ActiveSelf |= hides;
        thing.Play();
    }, () =>
    {
        thing.Stop();
        thing.Node.ActiveSelf &= !hides;
    });

    public static ObjectAnimation BurstParticle(Node parent, ParticleSystem effect, Vector3 place) => new(() => Fx.Play(parent, effect, place));

    /// <param name="arrive">Gets the place and the size that the thing has to end with.</param>
    static ObjectAnimation Entrance(Node thing, Func<Vector3, Vector3, Sequence> arrive) => new(() =>
    {
        var size = thing.Transform.LocalScale;
        thing.ActiveSelf = true;
        _ = arrive(thing.Transform.LocalPosition, size)
            .Append(thing.ScaleTo(size + PunchForce * size, PunchDuration / 2).Ease(Ease.OutSine))
            .Append(thing.ScaleTo(size, PunchDuration / 2).Ease(Ease.InSine))
            .Link(thing, completes: true);
    }, () => thing.ActiveSelf = false);
}
