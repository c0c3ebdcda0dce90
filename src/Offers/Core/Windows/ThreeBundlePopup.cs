using LiveOps;

namespace Offers;

/// <summary>Luggage for a road trip, in three sizes.</summary>
public sealed class ThreeBundlePopup : OfferPopup
{
    ModelView _car;
    Node _deal;

    protected override Node Build(Kit kit) => kit.Poster(
        new("travel_light_title", "travel_light_joke", 0x0C4A6A, Aside: 60) { Style = Letters.Title(108, 0x0C4A6A) }, TravelLight.Coast,
        kit.Shade(1100, 150, .5f).At(Corner.Top, Corner.Center, 0, -1430), _car = TravelLight.Leave(kit, Poster.Width, 1300).At(Corner.Top, 0, -370),
        kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -800).Free(),
        _deal = Node.Ui("deal").Fill(), kit.OfferTimer().At(Corner.TopLeft, 24, -36));

    /// <summary>The passenger stands beside the car, for there is no seat left.</summary>
    protected override void Take(Node passenger) => _car.Model.Add(passenger.Placed(2.3f, 0, -1.4f, -10, .66f));

    /// <summary>The largest stands in the middle.</summary>
    protected override void Show(Kit kit, OfferState offer)
    {
        if (offer.BundleStates is [var small, var medium, var large])
            _deal.Add(kit.Small(small, 384, 640).At(Corner.BottomLeft, 24, 84), kit.Small(medium, 384, 640).At(Corner.BottomRight, -24, 84), kit.Best(large, 500, 780).At(Corner.Bottom, 0, 64));
    }
}
