namespace Offers;

/// <summary>What is sold for real money holds exactly what it says: no booster makes more of it, and no level less.</summary>
static class Goods
{
    /// <summary>Money is the exception: it is a share of what the level earns.</summary>
    public static Reward[] Of(IEnumerable<PackedReward> packed, string source) =>
    [
        .. packed.Select(reward => reward.Type.IsMoney
            ? new Reward(reward.Id, reward.Type, reward.Amount, new(source))
            : Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(source))),
    ];

    /// <summary>Hammers are for the vault. Whoever collects cars gets parts of the same worth.</summary>
    public static IEnumerable<PackedReward> For(this IEnumerable<PackedReward> packed, CollectionChoice collection) => packed.Select(reward =>
        collection.IsCars && reward.Id == RewardId.CurrencyHammer ? new(RewardId.CurrencyAutoparkParts, RewardType.Currency, reward.Amount * 20 / 3) : reward);
}
