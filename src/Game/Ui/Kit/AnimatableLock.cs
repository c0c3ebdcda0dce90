using System.Numerics;

namespace Game;

/// <summary>A padlock on something that the player can't have yet. When he can, it rattles and is gone.</summary>
public sealed class AnimatableLock(Image picture) : Component
{
    public void Show()
    {
        this.KillTweens();
        (Transform.LocalRotation, Transform.LocalScale, picture.Alpha) = (Quaternion.Identity, Vector3.One, 1);
        Node.ActiveSelf = true;
    }

    public Tween AnimateUnlock()
    {
        Show();
        return new Sequence(this).Unscaled().Link(Node, completes: true)
            .Join(Tween.Between(0, 3.75f, .6f, swings => Transform.LocalRotation = Rotations.Euler(0, 0, -20 * MathF.Sin(swings * MathF.Tau))).Ease(Ease.Linear))
            .Insert(.32, this.ScaleTo(1.2f, .23f).Ease(Ease.Linear))
            .Insert(.55, this.ScaleTo(.8f, .17f).Ease(Ease.Linear))
            .Insert(.55, picture.FadeTo(0, .17f).Ease(Ease.Linear))
            .OnComplete(() => Node.ActiveSelf = false);
    }
}

partial class Kit
{
    public AnimatableLock AnimatableLock(float size)
    {
        var picture = Icon(Art.Icon.Lock, size);
        var padlock = new AnimatableLock(picture);
        picture.Node.Add(padlock);
        return padlock;
    }
}
