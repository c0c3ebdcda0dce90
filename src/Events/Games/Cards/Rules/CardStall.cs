namespace Events;

/// <summary>What Scarlett sells for money. Paid late, it waits for the next run.</summary>
sealed class CardStall : ISeller
{
    const string Source = "card_madness";

    public string Name => Source;

    public static Deal Tokens { get; } = Sell("offer_299", "tokens", (RewardId.CurrencyCardMadnessToken, RewardType.Currency, 60),
        (RewardId.CurrencyGem, RewardType.Currency, 250), (RewardId.MoneyBoosterX2For20, RewardType.MoneyBooster, 1));

    /// <summary>Whoever is asked to pay in the middle of a game gets his gems' worth with it.</summary>
    public static Deal Shield { get; } = Sell("offer_99", "shield", (RewardId.ProgressCardMadnessShield, RewardType.Progress, 1), (RewardId.CurrencyGem, RewardType.Currency, 120));

    public static Deal Chance { get; } = Sell("offer_99", "new_chance", (RewardId.ProgressCardMadnessNewChance, RewardType.Progress, 1), (RewardId.CurrencyGem, RewardType.Currency, 120));

    bool ISeller.OnSold(Purchase purchase) => true;

    static Deal Sell(string product, string offer, params (RewardId Id, RewardType Type, int Amount)[] goods) => new(product, Source)
    {
        Seller = Source, Offer = offer, Rewards = [.. goods.Select(reward => Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(Source)))],
    };
}
