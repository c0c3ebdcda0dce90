using System.Numerics;

namespace Game;

/// <summary>How a popup comes and goes.</summary>
/// <param name="Slowness">Multiplies all durations.</param>
public abstract record PopupMotion(float Slowness)
{
    public static readonly PopupMotion Default = new PopMotion();

    internal abstract Sequence Open(Popup popup);
    internal abstract Sequence Close(Popup popup);
}

/// <summary>Pops up, wider before it is taller, with the close button a moment behind; shrinks away.</summary>
public sealed record PopMotion(float Slowness = 1) : PopupMotion(Slowness)
{
    const float CloseButtonWay = 155.8f;

    internal override Sequence Open(Popup popup)
    {
        var duration = .33f * Slowness;
        var panel = popup.Panel;
        panel.LocalScale = new(.5f, .5f, 1);
        return new Sequence(popup)
            .Join(popup.Dim.FadeTo(popup.DimAlpha, duration * .5f).From(0).Ease(Ease.Linear))
            .Join(Scale(0, duration * .82f))
            .Join(Scale(1, duration))
            .Join(popup.CloseButton.SlideYTo(popup.CloseButtonRest.Y, duration * 1.15f)
                .From(popup.CloseButtonRest.Y - CloseButtonWay).Ease(Ease.OutBack));

        Tween Scale(int axis, float time) => Tween.To(panel, () => panel.LocalScale[axis], value =>
        {
            var scale = panel.LocalScale;
            scale[axis] = value;
            panel.LocalScale = scale;
        }, 1, time).Ease(Ease.OutBack);
    }

    internal override Sequence Close(Popup popup)
    {
        var duration = .22f * Slowness;
        return new Sequence(popup)
            .Join(popup.Panel.ScaleTo(new Vector3(.2f, .2f, 1), duration).Ease(Ease.InBackBy(1)))
            .Join(popup.Dim.FadeTo(0, duration * .5f).Ease(Ease.Linear))
            .Insert(duration * .45f, popup.Body.FadeTo(0, duration * .35f).Ease(Ease.Linear));
    }
}

/// <summary>Comes down from above the screen, and goes back there.</summary>
public sealed record SlideMotion(float Slowness = 1) : PopupMotion(Slowness)
{
    internal override Sequence Open(Popup popup) => new Sequence(popup)
        .Join(popup.Panel.SlideYTo(0, .45f * Slowness).From(Above(popup)).Ease(Ease.OutBack));

    internal override Sequence Close(Popup popup)
    {
        var duration = .4f * Slowness;
        return new Sequence(popup)
            .Join(popup.Dim.FadeTo(0, duration * .5f).Ease(Ease.Linear))
            .Join(popup.Panel.SlideYTo(Above(popup), duration).Ease(Ease.InBack));
    }

    static float Above(Popup popup) => (popup.Rect.Height + popup.Panel.Height) / 2;
}

/// <summary>Appears for a moment's news: grows out of almost nothing while it brightens.</summary>
public sealed record AppearMotion(float Slowness = 1) : PopupMotion(Slowness)
{
    const float StartScale = .2f, Delay = .05f;

    internal override Sequence Open(Popup popup)
    {
        popup.Panel.LocalScale = new(StartScale, StartScale, 1);
        return new Sequence(popup)
            .Join(popup.Dim.FadeTo(popup.DimAlpha, .24f * Slowness).From(0))
            .Insert(Delay, popup.Body.FadeTo(1, .24f * Slowness).From(.07f).Ease(Ease.OutCubic))
            .Insert(Delay, popup.Panel.ScaleTo(1, .4f * Slowness).Ease(Ease.OutBackBy(1.1)));
    }

    internal override Sequence Close(Popup popup) => new Sequence(popup)
        .Join(popup.Dim.FadeTo(0, .25f * Slowness))
        .Join(popup.Panel.ScaleTo(new Vector3(StartScale, StartScale, 1), .25f * Slowness).Ease(Ease.InSine))
        .Insert(.07f * Slowness, popup.Body.FadeTo(0, .17f * Slowness).Ease(Ease.InOutSine));
}
