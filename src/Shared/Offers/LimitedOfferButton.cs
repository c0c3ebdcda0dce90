using R3;

namespace Shared;

/// <summary>
/// Stands at the side of the main screen while an offer is there. It shows how much time is left, how much can be taken for nothing, and with some offers
/// how much is in them, or how much is saved.
/// </summary>
sealed class LimitedOfferButton(
    LimitedOffer offer, GameScreenScrollElementType type, OfferFace face, Func<string> tell, Func<WindowOpenSource?, Window> open, TipController tips, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => type;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(face.Icon, face.Tones);
        var words = kit.Value("", Letters.Outlined(36)).Sized(136, 44).At(Corner.Bottom, 0, 22);
        button.With(words).Clicked += () =>
        {
            if (button.IsLocked)
                tips.ShowTip("coming_soon", button.Rect);
            else
                open(WindowOpenSource.Manual);
        };
        level.Own(clocks.Seconds.AsUnitObservable().Merge(offer.Changed).Prepend(default(Unit)).Subscribe(_ =>
        {
            button.Node.ActiveSelf = offer.IsThere;
            button.TimeLeft = offer.Countdown;
            words.Text = offer.IsOnSale ? tell() : "";
            button.Badge.Count = offer.IsThere ? offer.Gifts : 0;
            button.IsLocked = offer.AwaitsLesson;
        }));
        return button;
    }
}
