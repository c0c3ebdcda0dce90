using System.Numerics;

namespace Events;

/// <summary>The number of nuggets that were in a block. It rises out of it, and vanishes.</summary>
sealed class FoundTag(Pill amount) : Component
{
    const float Seconds = 1.7f;

    readonly Group _fade = new();
    float _risen;

    /// <summary>The block; null while no number rises.</summary>
    public Cell? Block { get; private set; }

    public void Rise(Cell block, string text)
    {
        (Block, amount.Text, Node.ActiveSelf) = (block, text, true);
        Transform.KillTweens();
        this.ScaleTo(1, .3f).From(new(.4f)).Ease(Ease.OutBack).Unscaled();
        Tween.Between(0, 1, Seconds, share => (_risen, _fade.Alpha) = (share, Math.Min(1, 4 - 4 * share)), Transform)
            .Ease(Ease.OutQuad).Unscaled().OnComplete(() => (Block, Node.ActiveSelf) = (null, false));
    }

    /// <param name="block">The block's middle, from the middle of the picture.</param>
    internal void Stand(Vector2 block, float size) => this.At(Corner.Center, block.X, block.Y + size * (.1f + .45f * _risen));

    protected override void OnCreate()
    {
        Node.Add(amount.At(Corner.Center).Node);
        Node.Add(_fade);
        Node.ActiveSelf = false;
    }
}
