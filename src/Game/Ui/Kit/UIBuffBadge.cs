using System.Numerics;

namespace Game;

/// <summary>A text that rises from a part and fades, to show what was just added there.</summary>
public sealed class UIBuffBadge(Label label) : PooledBehaviour
{
    const float MoveTime = .8f, MoveDistance = 130;

    public static readonly Template<UIBuffBadge> Template = new("buff badge", static () => new Kit().BuffBadge());

    /// <param name="offset">The distance from the middle of the anchor.</param>
    public void Show(string text, Rect anchor, Vector2 offset = default)
    {
        label.Text = text;
        var start = Rect.AnchoredPosition = Node.Parent!.Rect.From(anchor, anchor.Center + offset);
        new Sequence(this).Unscaled().OnComplete(() => TryFree())
            .Join(this.ScaleTo(1, MoveTime * .3f).From(new Vector3(.3f)).Ease(Ease.OutBack))
            .Join(this.SlideYTo(start.Y + MoveDistance, MoveTime).Ease(Ease.OutCubic))
            .Join(label.FadeTo(0, MoveTime).From(1).Ease(Ease.InCubic));
    }
}

partial class Kit
{
    internal UIBuffBadge BuffBadge()
    {
        var label = Value("", Letters.Outlined(66, 0x1B6B24) with { Color = Color.Hex(0x8CF05C) }).Sized(600, 90);
        var badge = new UIBuffBadge(label);
        label.Node.Add(badge);
        return badge;
    }
}
