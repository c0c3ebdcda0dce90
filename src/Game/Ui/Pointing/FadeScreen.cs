using System.Numerics;
using Engine;

namespace Game;

/// <summary>Darkens the screen except for what a tutorial is about. Taps pass only where it is light.</summary>
public sealed partial class FadeScreen : Window
{
    /// <summary>Seconds that it stays dark between two steps of a lesson, while a window leaves.</summary>
    const float Hold = .3f;

    const float DefaultAlpha = .74f, BackAppearDur = .4f;

    readonly List<Spotlight> _additional = [];
    HoledCover _cover;
    Spotlight _light;
    float _backAlpha = DefaultAlpha;

    /// <summary>How dark it still is when the next step comes.</summary>
    float _left;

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

    /// <summary>The next step of a lesson keeps the darkness of the last one.</summary>
    public override void ContinueOpenByFade()
    {
        if (IsClosing)
        {
            _left = _cover.Alpha;
            Close();
        }
        base.ContinueOpenByFade();
        _left = 0;
    }

    protected override Tween FadeIn()
    {
        _light.CloseIn(isDark: _left > 0);
        return _cover.FadeTo(_backAlpha, BackAppearDur).From(_left).Ease(Ease.OutSine).Unscaled();
    }

    protected override Tween FadeOut()
    {
        _cover.KillTweens();
        _light.Rest();
        foreach (var light in _additional.Prepend(_light))
            light.HideRings();
        return _cover.FadeTo(0, BackDisappearDur).Ease(Ease.InSine).Delay(Runtime.Current.Ui.Admits is null ? 0 : Hold).Unscaled();
    }

    protected override void OnOpened() => _cover.Alpha = _backAlpha;

    protected override void OnClosed()
    {
        _backAlpha = DefaultAlpha;
        foreach (var light in _additional)
            light.Node.Destroy();
        _additional.Clear();
    }
}
