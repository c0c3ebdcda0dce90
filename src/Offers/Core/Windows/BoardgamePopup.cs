using LiveOps;

namespace Offers;

/// <summary>Fuel for the road trip, by the truckload.</summary>
public sealed class BoardgamePopup : OfferPopup
{
    static readonly Tones Counter = new(0xFF8A5A, 0xD23A2E);

    ModelView _truck;
    Node _deal;

    protected override Node Build(Kit kit) => kit.Poster(
        new("one_for_the_road_title", "one_for_the_road_joke", 0x4A1A5E) { Style = Letters.Title(116, 0x4A1A5E) }, OneForTheRoad.Evening,
        kit.Shade(1060, 120, .6f).At(Corner.Top, Corner.Center, 40, -1452), _truck = OneForTheRoad.Push(kit, Poster.Width, 1300).At(Corner.Top, 0, -470),
        _deal = Node.Ui("deal").Sized(Poster.Width, 724).At(Corner.Bottom), kit.OfferTimer().At(Corner.BottomLeft, 84, 770),
        kit.Text("game_leftovers", Letters.Outlined(46, 0x4A1A5E)).Sized(640, 64).At(Corner.BottomRight, -84, 738));

    /// <summary>The passenger sits on the roof, for the load fills the rest.</summary>
    protected override void Take(Node passenger) => _truck.Model.Add(passenger.Placed(1.02f, 2.34f, .1f, 8, .56f));

    protected override void Show(Kit kit, OfferState offer) => _deal.Add(kit.Counter(offer.BundleStates[0], Counter).At(Corner.Bottom, 0, 84));
}
