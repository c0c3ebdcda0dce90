namespace Events;

/// <summary>The packs for money, which are pinned to the salesman's back.</summary>
static class ExchangePacks
{
    /// <summary>What each pack saves at least, in percent of what its goods cost one by one.</summary>
    public const int Discount = 25;

    /// <param name="offer">Names them in the event log.</param>
    /// <param name="title">The key of the event's name.</param>
    public static IReadOnlyList<Deal> With(RewardId coin, string offer, string title)
    {
        return
        [
            Pack("offer_199", 1, (coin, RewardType.Currency, 60), (RewardId.CurrencyGem, RewardType.Currency, 190)),
            Pack("offer_499", 2, (coin, RewardType.Currency, 150), (RewardId.CurrencyGem, RewardType.Currency, 300), (RewardId.ChestEpic, RewardType.Chest, 1)),
            Pack("offer_999", 3, (coin, RewardType.Currency, 300), (RewardId.CurrencyGem, RewardType.Currency, 600), (RewardId.ChestLegendary, RewardType.Chest, 1)),
        ];

        Deal Pack(string product, int number, params (RewardId, RewardType, int)[] goods) =>
            EventPack.Of(product, "event_exchange_shop", offer, title, goods) with { Bundle = $"bundle_{number}" };
    }
}
