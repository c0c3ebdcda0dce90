using LiveOps;

namespace Offers;

/// <summary>Bourbon straight from the barrel, for whoever lacked some.</summary>
public sealed class BourbonPopup : OfferPopup
{
    const float Top = 210, Height = 1560, Scale = 180;

    ModelView _cellar;
    Node _deal;
    Label _amount;

    protected override Node Build(Kit kit)
    {
        var scene = new Node("cellar")
        {
            Cellar.GreatBarrel.Placed(), Cellar.Canister.Placed(0, 0, 1.04f, .84f), Cellar.Pouring.Placed(0, 1.36f, 1.04f, .8f),
            Cellar.AlarmClock.Placed(1.95f, 5.86f, -1, .95f, -10, 0, -30),
        };
        _cellar = kit.Stage(scene, Poster.Width, Height, new(0, 3.95f, 0), Poster.Width / Scale, 3, 0, 12, Cellar.Candle).At(Corner.Top, 0, -Top);
        var wood = -(Top + Height / 2 - _cellar.Seen(new(0, 4.5f, -.1f)).Y);
        return kit.Poster(new("very_old_title", "very_old_joke", 0x4A1A08, Aside: 44), Cellar.Vault,
            kit.Shade(1250, 170, .9f).At(Corner.Top, Corner.Center, 0, -1690), _cellar,
            kit.Icon(Icon.Bourbon, 220).At(Corner.Top, Corner.Center, 0, wood + 166),
            (_amount = kit.Value("", Letters.Title(200, 0x5A220C))).Sized(900, 260).At(Corner.Top, Corner.Center, 0, wood - 50),
            kit.Effect(Ambience.Twinkles(new(900, 500))).At(Corner.Top, 0, -800).Free(),
            _deal = Node.Ui("deal").Sized(Poster.Width, 430).At(Corner.Bottom), kit.OfferTimer().At(Corner.TopLeft, 24, -36));
    }

    /// <summary>The middle bundle is written on the barrel; a smaller and a larger one stand beside its price.</summary>
    protected override void Show(Kit kit, OfferState offer)
    {
        if (offer.BundleStates is not [var small, var barrel, var large])
            return;
        _amount.Text = $"{OffersService.GetRewards(barrel)[0].GetIntAmount():N0}";
        _deal.Add(
            kit.Small(small, 370, 340).At(Corner.BottomLeft, 40, 64), kit.Small(large, 370, 340).At(Corner.BottomRight, -40, 64),
            kit.Price(barrel, _cellar.Node).Sized(470, 250).At(Corner.Bottom, 0, 64), kit.Seal(barrel, 200).At(Corner.Bottom, Corner.Center, 150, 350));
    }
}
