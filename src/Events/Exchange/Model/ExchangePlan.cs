namespace Events;

/// <summary>What the exchange of an event trades, and where it is saved.</summary>
/// <param name="Coin">The event's own currency. The salesman takes nothing else.</param>
/// <param name="Document">What he sells, in assets/balance. A run can name a newer one as the first of its keys.</param>
/// <param name="Handful">So many coins there are for gems at a time.</param>
/// <param name="Gifts">The coins for each commercial of a day.</param>
public sealed record ExchangePlan(RewardId Coin, string Document, int Handful, params IReadOnlyList<int> Gifts)
{
    public static readonly ExchangePlan
        Barbecue = new(RewardId.CurrencyBbq, "bbq_season_shop", 10, 3, 5, 7)
        {
            Report = "BarbecueSeasonShop", Packs = ExchangePacks.With(RewardId.CurrencyBbq),
            StockKey = PrefKeys.BarbecueSoftShopSavesKey, DocumentKey = PrefKeys.LteSoftShopBarbecueKey,
            GiftsKey = ExchangeKeys.BarbecueGifts, LastGiftKey = ExchangeKeys.BarbecueLastGift,
        },
        BurningFest = new(RewardId.CurrencyBurning, "burning_fest_shop", 10, 3, 5, 7)
        {
            Report = "BurningFestShop", Packs = ExchangePacks.With(RewardId.CurrencyBurning),
            StockKey = PrefKeys.BurningFestSoftShopSavesKey, DocumentKey = ExchangeKeys.BurningFestDocument,
            GiftsKey = ExchangeKeys.BurningFestGifts, LastGiftKey = ExchangeKeys.BurningFestLastGift,
        },
        GoldRush = new(RewardId.CurrencyGoldNugget, "gold_rush_shop", 100, 20, 30, 40)
        {
            Report = "gold_rush_soft_shop",
            StockKey = PrefKeys.GoldRushSoftShopSavesKey, DocumentKey = ExchangeKeys.GoldRushDocument,
            GiftsKey = ExchangeKeys.GoldRushGifts, LastGiftKey = ExchangeKeys.GoldRushLastGift,
        },
        CardMadness = new(RewardId.CurrencyCardMadnessToken, "card_madness_shop", 10, 5, 5)
        {
            Report = "card_madness_soft_shop",
            StockKey = PrefKeys.CardMadnessSoftShopSavesKey, DocumentKey = ExchangeKeys.CardMadnessDocument,
            GiftsKey = ExchangeKeys.CardMadnessGifts, LastGiftKey = ExchangeKeys.CardMadnessLastGift,
        },
        Backyard = new(RewardId.CurrencyShovel, "victors_backyard_shop", 10, 3, 3, 3)
        {
            Report = "victors_backyard_soft_shop",
            StockKey = PrefKeys.VictorsBackyardSoftShopSavesKey, DocumentKey = ExchangeKeys.BackyardDocument,
            GiftsKey = ExchangeKeys.BackyardGifts, LastGiftKey = ExchangeKeys.BackyardLastGift,
        };

    /// <summary>For money. Where there are any, he shows his back, too.</summary>
    public IReadOnlyList<Deal> Packs { get; init; } = [];

    /// <summary>What the log of events calls it.</summary>
    public required string Report { get; init; }

    /// <summary>What is left of each good. Like those of the gifts, it bears the event's mark: a new run begins without them.</summary>
    public required string StockKey { get; init; }

    /// <summary>The newest document that a server has sent.</summary>
    public required string DocumentKey { get; init; }

    /// <summary>How many commercials he has paid for on the day of the last one, and when that was.</summary>
    public required string GiftsKey { get; init; }

    public required string LastGiftKey { get; init; }
}
