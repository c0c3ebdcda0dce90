using System.Numerics;

namespace Events;

/// <summary>A number that flies from the board to where it counts.</summary>
sealed class FlyingNumber
{
    readonly Label _label = new Kit().Value("", Letters.OnGold(110)).Sized(420, 150);

    public FlyingNumber() => Hide();

    public Label Label => _label;

    /// <summary>The scale of the stage's signs.</summary>
    public float Size { get; set; } = 1;

    public void Hide() => _label.Node.ActiveSelf = false;

    /// <summary>Pops up, waits to be read, and flies off. The number shrinks on the way, and is gone when it lands.</summary>
    public Sequence Fly(string text, Func<Vector2> from, Func<Vector2> to, float wait = .35f, float fly = .5f)
    {
        const float pop = .25f, rise = 150;
        Vector2 start = default, end = default;
        const float margin = 200;
        var up = new Vector2(0, rise * Size);
        return new Sequence(_label)
            .Call(() =>
            {
                (_label.Text, _label.Node.ActiveSelf, _label.Alpha) = (text, true, 1);
                (start, end) = (from(), to());
                // Keeps the number within the window.
                var half = Math.Max(0, _label.Node.Parent!.Rect.Width / 2 - margin * Size);
                start.X = Math.Clamp(start.X, -half, half);
            })
            .Insert(0, Tween.Between(0, 1, pop, share => Place(start + up * share, 1.25f * share)).Ease(Ease.OutBack))
            .Insert(pop + wait, Tween.Between(0, 1, fly, share =>
            {
                // The flight begins sideways, and falls later.
                var from = start + up;
                Place(new(float.Lerp(from.X, end.X, share), float.Lerp(from.Y, end.Y, share * share * (2 - share))), float.Lerp(1.25f, .6f, share));
            }).Ease(Ease.InOutSine))
            .Call(pop + wait + fly, Hide);
    }

    void Place(Vector2 at, float share) => (_label.Rect.AnchoredPosition, _label.Rect.LocalScale) = (at, new(share * Size));
}
