namespace Events;

/// <summary>What is pinned to the salesman's back: packs for money. Paid late, their coins wait for the event's next run.</summary>
sealed class ExchangeStall : ISeller
{
    const string Source = "event_exchange_shop";

    public string Name => Source;

    public static IReadOnlyList<Deal> PacksWith(RewardId coin) =>
    [
        Sell("offer_199", coin, 1, (coin, RewardType.Currency, 60), (RewardId.CurrencyGem, RewardType.Currency, 190)),
        Sell("offer_499", coin, 2, (coin, RewardType.Currency, 150), (RewardId.CurrencyGem, RewardType.Currency, 300), (RewardId.ChestEpic, RewardType.Chest, 1)),
        Sell("offer_999", coin, 3, (coin, RewardType.Currency, 300), (RewardId.CurrencyGem, RewardType.Currency, 600), (RewardId.ChestLegendary, RewardType.Chest, 1)),
    ];

    bool ISeller.OnSold(Purchase purchase) => true;

    static Deal Sell(string product, RewardId coin, int number, params (RewardId Id, RewardType Type, int Amount)[] goods) => new(product, Source)
    {
        Seller = Source, Offer = $"{coin}", Bundle = $"bundle_{number}", Rewards = [.. goods.Select(reward => Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(Source)))],
    };
}
