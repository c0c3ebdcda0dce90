using System.Numerics;
using Engine;

namespace Game;

/// <summary>Darkens the screen except for what a tutorial is about. Taps pass only where it is light.</summary>
public sealed partial class FadeScreen : Window
{
    const float DefaultAlpha = .74f, BackAppearDur = .4f, Beat = .05f;

    readonly List<Spotlight> _additional = [];
    HoledCover _cover;
    Spotlight _light;
    float _backAlpha = DefaultAlpha;

    /// <summary>How dark it was when it closed, and when that was: what follows at once goes on from there.</summary>
    (float Alpha, double Time) _last;

    /// <summary>Seconds until everything stands, once the screen was opened or <see cref="ReanimateThings"/> called.</summary>
    public static float AppearDur => Math.Max(Spotlight.Delay + Spotlight.Duration, BackAppearDur);
    /// <summary>A lesson says itself what is dead. Keys mean the window below.</summary>
    internal override bool HearsKeys => Runtime.Current.Ui.Admits is null;

    public static float BackDisappearDur => .4f;
    public static float RectExpandDur => .35f;

    /// <summary>Lies over the darkness: for speech bubbles and arrows.</summary>
    public Node TopPoint { get; private set; }

    /// <summary>What the screen opens with. While it is open, <see cref="ReanimateThings"/> leads over to it.</summary>
    public void SetTarget(FadeMask mask) => _light.Show(mask);

    /// <summary>Shines on one thing more, at once, until the screen closes.</summary>
    public void SetAdditionalTarget(FadeMask mask)
    {
        var light = new Kit().Spotlight();
        _cover.Node.Add(light);
        light.Show(mask);
        _additional.Add(light);
    }

    /// <summary>Moves the light over to another target. A circle keeps its size.</summary>
    public void AnimateCurrentRectTo(Vector2 size, Transform target) => _light.MoveTo(target, size, RectExpandDur);

    protected override Tween FadeIn()
    {
        _light.CloseIn();
        return _cover.FadeTo(_backAlpha, BackAppearDur).From(Runtime.Current.Clock.UnscaledTime - _last.Time < Beat ? _last.Alpha : 0).Ease(Ease.OutSine).Unscaled();
    }

    protected override Tween FadeOut()
    {
        _cover.KillTweens();
        _light.Rest();
        foreach (var light in _additional.Prepend(_light))
            light.HideRings();
        return _cover.FadeTo(0, BackDisappearDur).Ease(Ease.InSine).Unscaled();
    }

    protected override void OnOpened() => _cover.Alpha = _backAlpha;

    protected override void OnClosed()
    {
        _last = (_cover.Alpha, Runtime.Current.Clock.UnscaledTime);
        _backAlpha = DefaultAlpha;
        foreach (var light in _additional)
            light.Node.Destroy();
        _additional.Clear();
    }
}
