using System.Numerics;

namespace Game;

/// <summary>The bars of a film above and below a scene, a warning sign, and the card that says how much time has passed.</summary>
public sealed partial class CinematicEffectWindow : Window
{
    const float BarsDuration = 2, ShakeDuration = 2.5f;

    Sequence? _bars;

    public override string WindowType => "CinematicFX";

    /// <summary>Shakes the warning sign. Ends as it begins to leave.</summary>
    public async Task ShowCautionImage(CancellationToken token)
    {
        var hidden = (Rect.Width + _cautionImage.Rect.Width) / 2;
        _cautionImage.KillTweens();
        _cautionImage.Node.ActiveSelf = true;
        _ = _cautionImage.SlideXTo(0, .2f).From(hidden).Link(Node);
        _ = _cautionImage.ShakeRotation(new(0, 0, 14), ShakeDuration).Link(Node);
        _ = _cautionImage.PunchScale(.25f, ShakeDuration, 10).Link(Node);
        try
        {
            await Wait.Seconds(ShakeDuration, token);
        }
        finally
        {
            _cautionImage.KillTweens();
            (_cautionImage.Rect.LocalScale, _cautionImage.Rect.LocalRotation) = (Vector3.One, Quaternion.Identity);
            _ = _cautionImage.SlideXTo(hidden, 1).Ease(Ease.InBack).Link(Node).OnComplete(() => _cautionImage.Node.ActiveSelf = false);
        }
    }

    /// <summary>Darkens the scene, says something for <paramref name="delay"/> seconds, and shows the scene again.</summary>
    public async Task ShowFader(string key, float delay, CancellationToken token)
    {
        _transitionText.SetText(key);
        (_centerImage.Alpha, _transitionText.Alpha) = (0, 0);
        _centerImage.Node.ActiveSelf = true;
        var card = new Sequence(_centerImage).Link(Node)
            .Append(_centerImage.FadeTo(1, 1)).Append(_transitionText.FadeTo(1, 1))
            .Interval(delay)
            .Append(_transitionText.FadeTo(0, 1)).Append(_centerImage.FadeTo(0, 1));
        using var skipped = token.Register(() => card.Kill());
        await card;
        _centerImage.Node.ActiveSelf = false;
        token.ThrowIfCancellationRequested();
    }

    /// <summary>When one scene follows another, the bars may still be leaving.</summary>
    public override void ContinueOpenByFade()
    {
        if (IsClosing)
            Close();
        base.ContinueOpenByFade();
    }

    protected override void OnOpened() => _cautionImage.Node.ActiveSelf = _centerImage.Node.ActiveSelf = false;

    protected override Tween FadeIn()
    {
        (_topImage.Rect.AnchoredPosition, _bottomImage.Rect.AnchoredPosition) = (new(0, BarHeight), new(0, -BarHeight));
        return SlideBars(0);
    }

    protected override Tween FadeOut() => SlideBars(BarHeight);

    Sequence SlideBars(float outside)
    {
        _bars?.Kill();
        return _bars = new Sequence(this).Link(Node)
            .Join(_topImage.SlideYTo(outside, BarsDuration).Ease(Ease.OutCubic))
            .Join(_bottomImage.SlideYTo(-outside, BarsDuration).Ease(Ease.OutCubic));
    }
}
