using LiveOps;

namespace Offers;

/// <summary>One bundle. A pickup brings it to whoever is new in the place.</summary>
public sealed class OneBundlePopup : OfferPopup
{
    static readonly Tones Counter = new(0xFFC94A, 0xF08A1C);

    Node _deal;

    protected override Node Build(Kit kit) => kit.Poster(
        new("welcome_wagon_title", "welcome_wagon_joke", 0x8A3408) { Style = Letters.Title(132, 0x8A3408) }, WelcomeWagon.Road,
        kit.Shade(1100, 150, .5f).At(Corner.Top, Corner.Center, 0, -1530),
        WelcomeWagon.Arrive(kit, Poster.Width, 1300).At(Corner.Top, 0, -470), kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -900).Free(),
        _deal = Node.Ui("deal").Sized(Poster.Width, 724).At(Corner.Bottom), kit.OfferTimer().At(Corner.BottomLeft, 84, 770));

    protected override void Show(Kit kit, OfferState offer) => _deal.Add(kit.Counter(offer.BundleStates[0], Counter).At(Corner.Bottom, 0, 84));
}
