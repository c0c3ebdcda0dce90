namespace Offers;

/// <summary>What is sold for real money holds exactly what it says: no booster makes more of it, and no level less.</summary>
static class Goods
{
    public static Reward[] Of(IEnumerable<PackedReward> packed, string source) =>
        [.. packed.Select(reward => Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(source)))];
}
