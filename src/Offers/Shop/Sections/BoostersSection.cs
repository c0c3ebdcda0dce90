using R3;

namespace Offers;

/// <summary>The pit lane: boosters for all businesses. Those that the player has in stock are started here, too.</summary>
sealed class BoostersSection(
    ShopOfferController boosters, GameBalanceService balance, DiscountsPurchasesService discounts, GameStats stats, MAudio audio, TipController tips)
    : IShopSection
{
    const float Height = 510, TimeHeight = 126;

    readonly List<Bay> _bays = [];

    public ShopPlace Place => ShopPlace.Boosters;
    public bool IsAvailable => true;

    /// <summary>The button that starts a booster, for the lesson that points at it. None before the shelf is built.</summary>
    public Node? UseButtonOf(OfferMultiplierType type) => _bays.Find(bay => bay.Booster.Type == type)?.Use.Node;

    public Node Build(Kit kit)
    {
        var lane = Node.Ui("pit lane").Sized(IShopSection.Width, Height).At(Corner.Bottom).With(
            Picture(Surfaces.Block(new(0x5A4AD8, 0x2E1F86), 46), 0, 0).Fill(),
            kit.Surface(StoreWalls.PitLane(IShopSection.Width - 24, Height - 24)).Fill(new(12)));
        _bays.Clear();
        foreach (var booster in ProfitBooster.All)
            AddBay(kit, lane, booster, (_bays.Count - 1) * 400);
        _bays[0].Buy.Own(boosters.Changed.Subscribe(_ => Show()));
        return Node.Ui("boosters").Sized(IShopSection.Width, Height + 37).With(lane, kit.EnamelSign("shop_boosters", 560).At(Corner.Top));
    }

    public void Refresh() => Show();

    /// <summary>Boosters in stock count as new until the player has scrolled here.</summary>
    public void OnSeen() => boosters.OnInventorySeen();

    void AddBay(Kit kit, Node lane, ProfitBooster booster, float x)
    {
        var bottle = kit.Ware(NitroWares.All[booster.Type], 256 + 35 * _bays.Count).At(Corner.Bottom, x, 176);
        var time = kit.Value("", Letters.Outlined(54, Letters.Night)).Sized(300, 64).At(Corner.Bottom, x, TimeHeight);
        var (buy, use, stock, old) = (kit.PriceButton(Look.Blue, Icon.Gem, ""), kit.Button(Look.Green, "shop_use"), kit.Badge(), kit.OldPrice(36));
        foreach (var button in new[] { buy, use })
            lane.Add(button.Sized(330, 108).At(Corner.Bottom, x, 16));
        var bay = new Bay(booster, time, buy.With(old.At(Corner.BottomRight, Corner.Center, -30, 18).Free()), use.With(stock.At(Corner.TopRight, Corner.Center, 2, 4)), stock, old);
        buy.Clicked += () => Buy(bay);
        use.Clicked += () => Start(bay, bottle);
        lane.Add(bottle, time);
        _bays.Add(bay);
    }

    void Buy(Bay bay)
    {
        var booster = bay.Booster;
        var purpose = new Purpose("shop", "stations_profit", $"stations_profit_x{booster.Multiplier}") { Sale = discounts.GetSaleIndex(DiscountsPurchasesType.Boosters) };
        var isSold = stats.Get(RewardId.CurrencyGem).TryPay(PriceOf(booster), purpose, () =>
        {
            discounts.IncrementPurchasesCount(DiscountsPurchasesType.Boosters);
            boosters.AddOffer(booster.Type, 1, ("shop", "shop"));
            boosters.ActivateOffer(booster.Type);
            boosters.OnInventorySeen();
        });
        if (isSold)
            audio.Play(Effects.Purchase);
        else
            tips.ShowMissingGems(bay.Buy.Rect);
    }

    /// <summary>The bottle shoots off to the right, and another one rolls in.</summary>
    void Start(Bay bay, Node bottle)
    {
        Runtime.Current.Pointers.LetRest();
        boosters.ActivateOffer(bay.Booster.Type);
        audio.PlaySound(AudioEvent.GetMoney);
        bottle.Transform.KillTweens(completes: true);
        var x = bottle.Rect.AnchoredPosition.X;
        new Sequence(bottle.Transform).Unscaled()
            .Append(bottle.SlideXTo(x + 1400, .4f).Ease(Ease.InBack))
            .Append(bottle.SlideXTo(x, .35f).From(x - 900).Ease(Ease.OutBack));
    }

    void Show()
    {
        foreach (var bay in _bays)
        {
            var type = bay.Booster.Type;
            var stock = boosters.GetAmountInInventory(type);
            var isRunning = boosters.IsOfferActive(type);
            // While one runs, its time stands in the button's place: the next one waits until it is empty.
            (bay.Use.Node.ActiveSelf, bay.Buy.Node.ActiveSelf, bay.Stock.Count) = (!isRunning && stock > 0, !isRunning && stock == 0, stock);
            bay.Buy.Text = $"{PriceOf(bay.Booster):N0}";
            bay.Old.Show(FullPriceOf(bay.Booster), PriceOf(bay.Booster));
            bay.Time.Text = isRunning ? boosters.GetOfferRemainingDuration(type).TotalSeconds.FormatTimeMMSS() : "shop_minutes".Localized(bay.Booster.Duration.TotalMinutes);
            bay.Time.Color = isRunning ? Color.Hex(0x9CF05C) : Color.White;
            bay.Time.Rect.AnchoredPosition = bay.Time.Rect.AnchoredPosition with { Y = isRunning ? 38 : TimeHeight };
        }
    }

    int PriceOf(ProfitBooster booster) => discounts.GetPrice(DiscountsPurchasesType.Boosters, FullPriceOf(booster));
    int FullPriceOf(ProfitBooster booster) => balance.BalanceConfig.GetAllProfitMultiplierPrice(booster.Type);

    sealed record Bay(ProfitBooster Booster, Label Time, KitButton Buy, KitButton Use, Badge Stock, DiscountsView Old);
}
