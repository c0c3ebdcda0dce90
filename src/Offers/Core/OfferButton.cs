using LiveOps;
using R3;

namespace Offers;

/// <summary>The way to an offer, with the time that it is still there.</summary>
sealed class OfferButton(OfferState offer, OfferFace face, Action open) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.BackendOffer;

    /// <summary>There as soon as it has its place.</summary>
    public RoundButton? Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var button = Button = kit.RoundEventButton(face.Icon, face.Tones);
        button.Clicked += open;
        button.Node.Add(new Countdown(button, offer));
        return button;
    }

    sealed class Countdown(RoundButton button, OfferState offer) : Component
    {
        void Construct(ClocksService clocks) => Own(clocks.Seconds.Subscribe(_ => button.TimeLeft = OfferTimerView.TimeLeftOf(offer)));

        protected override void OnCreate() => button.TimeLeft = OfferTimerView.TimeLeftOf(offer);
    }
}
