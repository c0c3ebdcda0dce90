using R3;

namespace Shared;

/// <summary>
/// Stands at the side of the main screen while an offer is there. It shows how much time is left, and how much can be taken for nothing.
/// </summary>
sealed class LimitedOfferButton(LimitedOffer offer, GameScreenScrollElementType type, OfferFace face, Func<WindowOpenSource?, Window> open, ClocksService clocks, Linker level)
    : ISideButton
{
    public GameScreenScrollElementType Type => type;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(face.Icon, face.Tones);
        button.Clicked += () => open(WindowOpenSource.Manual);
        level.Own(clocks.Seconds.AsUnitObservable().Merge(offer.Changed).Prepend(default(Unit)).Subscribe(_ =>
        {
            button.Node.ActiveSelf = offer.IsThere;
            button.TimeLeft = offer.Countdown;
            button.Badge.Count = offer.IsThere ? offer.Gifts : 0;
        }));
        return button;
    }
}
