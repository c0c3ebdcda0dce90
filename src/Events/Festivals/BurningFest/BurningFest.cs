using LiveOps;

namespace Events;

/// <summary>The second festival: in the salt desert, a wooden alarm clock is burned, and its coins are the matches.</summary>
public sealed class BurningFest(GameDesk desk, ExchangeDesk trade, ICurrentLevel current, IEnumerable<ILadderRewards> guests) : Festival<BurningFestPage>(Plan, desk, trade, current, guests)
{
    public static new readonly FestivalPlan Plan = new(
        new("Duderod Ezed", ConcreteCalendarEventType.BurningFest, "burning-fest", new(FestivalKeys.BurningRun, FestivalKeys.BurningNumber, FestivalKeys.BurningAnnounced))
        {
            Name = "burning_title", Closing = static ui => ui.GetWindow<BurningFestClosingPopup>(), InChests = ManagerResourceType.BurningFest,
            Data = new BurningFestPrefKeyAttribute(), Documents = 1, AmongCards = deck => (RewardId.CurrencyBurning, deck.BurningFest),
            Exchange = new(RewardId.CurrencyBurning, "burning_fest_shop", 10, 3, 5, 7)
            {
                Guise = Guises.Dancer, Packs = ExchangePacks.With(RewardId.CurrencyBurning, "burning_fest_bundle", "burning_title"), Report = "BurningFestShop", Commercial = "BurningFestexchange_shop",
                StockKey = PrefKeys.BurningFestSoftShopSavesKey, DocumentKey = FestivalKeys.BurningExchange, GiftsKey = FestivalKeys.BurningGifts, LastGiftKey = FestivalKeys.BurningLastGift,
            },
        },
        HybridEventType.Burning_fest, GameScreenScrollElementType.BurningFest, FestivalKeys.BurningSteps, FestivalKeys.BurningRest, FestivalKeys.BurningStar,
        "burning_fest_station_upgrade", "burning_fest_main_screen", new("burning_offer_main", AdViewType.BurningOfferMain),
        static ui => ui.GetWindow<BurningFestComingSoonPopup>(), static ui => ui.ShowWindowByFade<BurningFestRules>(WindowOpenSource.Manual),
        new("burning", 0x5A1E8A, static () => new SaltDesert(), new FuseLook()));
}

public sealed class BurningFestPage : FestivalPage
{
    public override FestivalPlan Plan => BurningFest.Plan;
    protected override SoundRecipe Song => Songs.BurningFest;
}

public sealed class BurningFestComingSoonPopup() : FestivalSoonPopup(BurningFest.Plan, HeaderLook.Purple, SaltDesert.Dancer, "Dance");

public sealed class BurningFestRules() : FestivalRules(BurningFest.Plan), IPartOf<BurningFestPage>
{
    public override string WindowType => "BurningFestInfoScreen";
}

public sealed class BurningFestActiveAnnouncePopup() : FestivalPoster<BurningFest>(BurningFest.Plan, SaltDesert.Alone, new(0x1E1468, 0xB03A9A), new(0x5A2A9A, 0x2A1468));

public sealed class BurningFestClosingPopup() : FestivalClosingPopup(BurningFest.Plan, SaltDesert.Closed, new(0x4A2A8A, 0x26124E), 0x1A0A3A);

sealed class BurningFestGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins => 
    [
        new(RewardId.CurrencyBurning, new(FestivalIcons.Match, "festival_matches"),
            new("Firewood", ItemType.BurningFestCurrency, typeof(BurningFestPrefKeyAttribute), Context: RewardContext.HybridEventBurning)),
    ];
}
