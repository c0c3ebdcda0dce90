namespace Events;

/// <summary>The packs for money, which are pinned to the salesman's back.</summary>
static class ExchangePacks
{
    /// <summary>What each pack saves at least, in percent of what its goods cost one by one.</summary>
    public const int Discount = 25;

    public static IReadOnlyList<Deal> With(RewardId coin) =>
    [
        Pack("offer_199", coin, 1, (coin, RewardType.Currency, 60), (RewardId.CurrencyGem, RewardType.Currency, 190)),
        Pack("offer_499", coin, 2, (coin, RewardType.Currency, 150), (RewardId.CurrencyGem, RewardType.Currency, 300), (RewardId.ChestEpic, RewardType.Chest, 1)),
        Pack("offer_999", coin, 3, (coin, RewardType.Currency, 300), (RewardId.CurrencyGem, RewardType.Currency, 600), (RewardId.ChestLegendary, RewardType.Chest, 1)),
    ];

    static Deal Pack(string product, RewardId coin, int number, params (RewardId, RewardType, int)[] goods) =>
        EventPack.Of(product, "event_exchange_shop", $"{coin}", goods) with { Bundle = $"bundle_{number}" };
}
