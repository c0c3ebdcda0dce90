using LiveOps;

namespace Events;

/// <summary>The barbecue festival: its coins are sausages for the grill.</summary>
public sealed class Barbecue(GameDesk desk, ExchangeDesk trade, ICurrentLevel current, IEnumerable<ILadderRewards> guests) : Festival<BarbecuePage>(Plan, desk, trade, current, guests)
{
    public static new readonly FestivalPlan Plan = new(
        new("BBQ Season", ConcreteCalendarEventType.BarbecueSeason, "barbecue", new(FestivalKeys.BarbecueRun, FestivalKeys.BarbecueNumber, FestivalKeys.BarbecueAnnounced))
        {
            Name = "barbecue_title", Closing = static ui => ui.GetWindow<BarbecueClosingPopup>(), InChests = ManagerResourceType.Barbecue,
            Data = new BarbequePrefKeyAttribute(), Documents = 1, AmongCards = deck => (RewardId.CurrencyBbq, deck.Barbecue),
            Exchange = new(RewardId.CurrencyBbq, "bbq_season_shop", 10, 3, 5, 7)
            {
                Guise = Guises.Cook, Packs = ExchangePacks.With(RewardId.CurrencyBbq, "bbq_bundle", "barbecue_title"), Report = "BarbecueSeasonShop", Commercial = "BarbecueSeasonexchange_shop",
                StockKey = PrefKeys.BarbecueSoftShopSavesKey, DocumentKey = PrefKeys.LteSoftShopBarbecueKey, GiftsKey = FestivalKeys.BarbecueGifts, LastGiftKey = FestivalKeys.BarbecueLastGift,
            },
        },
        HybridEventType.Barbecue_season, GameScreenScrollElementType.Bbq, FestivalKeys.BarbecueSteps, FestivalKeys.BarbecueRest, FestivalKeys.BarbecueStar,
        "season_event_station_upgrade", "barbecue_season_main_screen", new("bbq_offer_main", AdViewType.BbqOfferMain),
        static ui => ui.GetWindow<BarbecueComingSoonPopup>(), static ui => ui.ShowWindowByFade<BarbecueRules>(WindowOpenSource.Manual),
        new("barbecue", 0x7A1E3A, static () => new BarbecueStage(), new SkewerLook()));
}

public sealed class BarbecuePage : FestivalPage
{
    public override FestivalPlan Plan => Barbecue.Plan;
    protected override SoundRecipe Song => Songs.Barbecue;
}

public sealed class BarbecueComingSoonPopup() : FestivalSoonPopup(Barbecue.Plan, HeaderLook.Red, BarbecueStage.Otis, "Waving");

public sealed class BarbecueRules() : FestivalRules(Barbecue.Plan), IPartOf<BarbecuePage>
{
    public override string WindowType => "BarbecueInfoScreen";
}

public sealed class BarbecueActiveAnnouncePopup() : FestivalPoster<Barbecue>(Barbecue.Plan, BarbecueStage.Alone, new(0x5A3CC0, 0xFF9A6E), new(0xE0512A, 0x9C2A1A));

public sealed class BarbecueClosingPopup() : FestivalClosingPopup(Barbecue.Plan, BarbecueStage.Closed, new(0x9C3A2A, 0x5A1A1E), 0x4A1016);

sealed class BarbecueGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins => 
    [
        new(RewardId.CurrencyBbq, new(FestivalIcons.Sausage, "festival_sausages"),
            new("BarbecueResource", ItemType.BarbecueCurrency, typeof(BarbequePrefKeyAttribute), Context: RewardContext.HybridEventBarbecue)),
    ];
}
