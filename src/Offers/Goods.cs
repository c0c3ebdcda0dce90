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
}
