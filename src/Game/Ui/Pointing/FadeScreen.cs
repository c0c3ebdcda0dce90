using System.Numerics;

namespace Game;

/// <summary>Darkens the screen except for what a tutorial is about. Taps pass only where it is light.</summary>
public sealed partial class FadeScreen : Window
{
    /// <summary>Seconds for which the screen stays dark after a step of a lesson, so that it doesn't become light before the next one.</summary>
    const float Hold = .3f;

    const float DefaultAlpha = .74f, BackAppearDur = .4f;

    readonly List<Spotlight> _additional = [];
    HoledCover _cover;
    Spotlight _light;
    float _backAlpha = DefaultAlpha;

    /// <summary>How dark the screen still is when the next step begins.</summary>
    float _left;

    /// <summary>Seconds until the light and its rings are complete.</summary>
    public static float AppearDur => Math.Max(Spotlight.Delay + Spotlight.Duration, BackAppearDur);
    /// <summary>During a lesson, keys are for the window below, as far as the lesson allows them.</summary>
    internal override bool HearsKeys => Runtime.Current.Ui.Admits is null;

    public static float BackDisappearDur => .4f;
    public static float RectExpandDur => .35f;

    /// <summary>Lies over the darkness: for speech bubbles and arrows.</summary>
    public Node TopPoint { get; private set; }

    /// <summary>Sets what the light shows when the screen opens.</summary>
    public void SetTarget(FadeMask mask) => _light.Show(mask);

    /// <summary>Adds another light, which stays until the screen closes. There is room for some of them.</summary>
    public void SetAdditionalTarget(FadeMask mask)
    {
        if (_additional.Count + 1 == HoledCover.MostHoles)
            return;
        var light = new Kit().Spotlight();
        _cover.Node.Add(light);
        light.Show(mask);
        _additional.Add(light);
    }

    /// <summary>Moves the light over to another target. A circle keeps its size.</summary>
    public void AnimateCurrentRectTo(Vector2 size, Transform target) => _light.MoveTo(target, size, RectExpandDur);

    /// <summary>If the screen is still closing after the last step of a lesson, it becomes dark again from there.</summary>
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
