using R3;

namespace Offers;

/// <summary>
/// Offers what a manager lacks, in the window of his station: who it is, to which level he rises, for how many gems, and how long the offer
/// lasts.
/// </summary>
sealed class ManagerContextOfferBanner(
    ManagerContextOfferService offer, ManagerContextOfferPurchase purchase, IManagerLevelCurve curve, GameStats stats, TipController tips, ClocksService clocks)
    : IAssignBanner
{
    const float Height = 262;
    const uint Dark = 0x4A1E8A;

    Node _banner, _face;
    Label _title, _gain;
    Pill _timer;
    KitButton _buy;
    ManagerContextOfferEntry? _entry;

    public Observable<Unit> Changed => purchase.Done;

    public Node Build(Kit kit)
    {
        _buy = kit.PriceButton(Look.Green, Icon.Gem, "").Sized(330, 112).At(Corner.BottomRight, -26, 24);
        _buy.Clicked += Buy;
        _banner = kit.Surface(Surfaces.Block(RarityLook.Epic.Tones, 44)).Sized(IAssignBanner.Width, Height).With(
            _face = Node.Ui("face").Sized(270, Height + 30).At(Corner.BottomLeft, 12, 0),
            _title = kit.Text("", Letters.Outlined(54, Dark) with { Align = TextAlign.Left }).Sized(440, 66).At(Corner.TopLeft, 300, -14),
            kit.Text("context_offer_joke", Letters.Outlined(36, Dark) with { Align = TextAlign.Left }).Sized(680, 44).At(Corner.TopLeft, 300, -82),
            _gain = kit.Value("", Letters.Outlined(52, Dark) with { Align = TextAlign.Left }).Sized(340, 66).At(Corner.BottomLeft, 300, 46),
            _buy, _timer = kit.Timer(isOffer: true, size: 34).At(Corner.TopRight, -26, -21)).Node;
        _face.Add(new Mask());
        // The layout leaves no gap for it while it has nothing to say.
        _banner.ActiveSelf = false;
        _timer.Own(clocks.Seconds.Where(_ => _entry is not null).Subscribe(_ => ShowTime()));
        _buy.Own(stats.Get(RewardId.CurrencyGem).Balance.Subscribe(_ => ShowPrice()));
        return _banner;
    }

    public void Show(StationId station)
    {
        _entry = offer.Find(station);
        _banner.ActiveSelf = _entry is not null;
        if (_entry is not { } entry)
            return;
        _face.Holding(new Kit().Bust(ManagerLooks.All[entry.Manager.ID]).Sized(320, 320).At(Corner.Bottom, 0, -16));
        _title.Text = "context_offer_title".Localized(entry.Manager.Name, entry.Target + 1);
        _gain.Text = $"{"Profit".Localized()} {curve.GetManagerProfitMultiplier(entry.Target, entry.Manager).Times()}";
        ShowTime();
        ShowPrice();
        offer.Tell("show", station, entry);
    }

    void ShowTime()
    {
        _timer.Text = offer.Left.FormatTimeEV4Max2();
        if (offer.Station.CurrentValue is null)
            (_entry, _banner.ActiveSelf) = (null, false);
    }

    void ShowPrice()
    {
        if (_entry is { GemPrice: var price })
            _buy.Text = stats.Get(RewardId.CurrencyGem).CurrentAmount >= price ? $"{price:N0}" : $"<color=#FFB0A8>{price:N0}</color>";
    }

    void Buy()
    {
        // The price may have changed since it was shown. Then the new one is shown first, and nothing is sold yet.
        if (_entry is not { } shown || offer.Find(shown.Station) is not { } entry)
            return;
        offer.Tell("click", entry.Station, entry);
        if (entry.GemPrice != shown.GemPrice)
            Show(entry.Station);
        else if (purchase.TryPurchase(entry))
            (_entry, _banner.ActiveSelf) = (null, false);
        else
            tips.ShowMissingGems(_buy.Rect);
    }
}
