using R3;

namespace Shared;

/// <summary>
/// Stands at the side of the main screen while an offer is there. It shows how much time is left, and how much can be taken for nothing.
/// </summary>
sealed class LimitedOfferButton(
    LimitedOffer offer, GameScreenScrollElementType type, OfferFace face, Func<WindowOpenSource?, Window> open, TipController tips, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => type;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(face.Icon, face.Tones);
        var (padlock, isLocked) = (kit.AnimatableLock(80), false);
        padlock.Node.ActiveSelf = false;
        button.With(padlock).Clicked += () =>
        {
            if (isLocked)
                tips.ShowTip("coming_soon", button.Rect);
            else
                open(WindowOpenSource.Manual);
        };
        level.Own(clocks.Seconds.AsUnitObservable().Merge(offer.Changed).Prepend(default(Unit)).Subscribe(_ =>
        {
            button.Node.ActiveSelf = offer.IsThere;
            button.TimeLeft = offer.Countdown;
            button.Badge.Count = offer.IsThere && !offer.AwaitsLesson ? offer.Gifts : 0;
            if (isLocked != offer.AwaitsLesson)
                Lock(offer.AwaitsLesson);
        }));
        return button;

        void Lock(bool awaitsLesson)
        {
            (isLocked, button.Picture.Alpha) = (awaitsLesson, awaitsLesson ? .45f : 1);
            if (awaitsLesson)
                padlock.Show();
            else
                padlock.AnimateUnlock();
        }
    }
}
