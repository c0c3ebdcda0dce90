using LiveOps;

namespace Events;

/// <summary>The barbecue: sausages are grilled, and the guests pay in plates.</summary>
public sealed class Barbecue(GameDesk desk, ExchangeDesk trade, ICurrentLevel current, IEnumerable<ILadderRewards> guests) : Festival<BarbecuePage>(Plan, desk, trade, current, guests)
{
    public static new readonly FestivalPlan Plan = new(
        new("BBQ Season", ConcreteCalendarEventType.BarbecueSeason, "barbecue", new(FestivalKeys.BarbecueRun, FestivalKeys.BarbecueNumber, FestivalKeys.BarbecueAnnounced))
        {
            Data = new BarbequePrefKeyAttribute(), Documents = 1, AmongCards = deck => (RewardId.CurrencyBbq, deck.Barbecue),
            Exchange = new(RewardId.CurrencyBbq, "bbq_season_shop", 10, 3, 5, 7)
            {
                Guise = Guises.Cook, Packs = ExchangePacks.With(RewardId.CurrencyBbq), Report = "BarbecueSeasonShop",
                StockKey = PrefKeys.BarbecueSoftShopSavesKey, DocumentKey = PrefKeys.LteSoftShopBarbecueKey, GiftsKey = FestivalKeys.BarbecueGifts, LastGiftKey = FestivalKeys.BarbecueLastGift,
            },
        },
        HybridEventType.Barbecue_season, FestivalKeys.BarbecueSteps, new("barbecue", 0x7A1E3A, static () => new BarbecueStage(), new SkewerLook()));
}

public sealed class BarbecuePage : FestivalPage
{
    protected override FestivalPlan Plan => Barbecue.Plan;
    protected override SoundRecipe Song => Songs.Barbecue;
}

public sealed class BarbecueActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(BarbecueStage.Alone, new(0x5A3CC0, 0xFF9A6E), new(0xE0512A, 0x9C2A1A), Barbecue.Plan.Look.Dark, "barbecue_title", "barbecue_invitation", "announce_enter")
    {
        PrizesTitle = "barbecue_prizes", Prizes = [.. new[] { Icon.Gem, Icon.Chest, Icon.Hammer, Icon.Bourbon }.Select(prize => kit.Icon(prize, 200))],
    });
}

public sealed class BarbecueClosingPopup : ClosingPopup
{
    protected override Node Build(Kit kit) => Goodbye(kit, new(BarbecueStage.Closed, "barbecue_title", "barbecue_closing", new(0x9C3A2A, 0x5A1A1E), 0x4A1016)
    {
        Won = [new(RewardId.CurrencyGem, RewardType.Currency, 60), new(RewardId.ChestEpic, RewardType.Chest, 2), new(RewardId.CurrencyBourbon, RewardType.Currency, 90)], Letters = 1,
    });
}

sealed class BarbecueGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins => 
    [
        new(RewardId.CurrencyBbq, new(FestivalIcons.Sausage, "festival_sausages"),
            new("BarbecueResource", ItemType.BarbecueCurrency, typeof(BarbequePrefKeyAttribute), Context: RewardContext.HybridEventBarbecue)),
    ];
}
