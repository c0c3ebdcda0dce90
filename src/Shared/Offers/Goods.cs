using System.Text.Json;
using System.Text.Json.Serialization;

namespace Shared;

/// <summary>
/// Makes rewards of what is sold for real money. They hold exactly what was promised: no level makes them larger or smaller. Only a gem booster doubles their gems.
/// </summary>
static class Goods
{
    /// <summary>Money is the exception, as it is a share of what the level earns.</summary>
    public static Reward[] Of(IEnumerable<PackedReward> packed, string source) =>
    [
        .. packed.Select(reward => reward.Type.IsMoney
            ? new Reward(reward.Id, reward.Type, reward.Amount, new(source))
            : Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(source))),
    ];
}

/// <summary>What is sold together, and the product of the store that names its price.</summary>
sealed record PricedGoods(string Product, PackedReward[] Rewards) : IJsonOnDeserialized
{
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (!StoreProduct.All.ContainsKey(Product))
            throw new JsonException($"The store has no {Product}");
        if (Rewards is [])
            throw new JsonException($"Nothing is sold for {Product}");
    }
}
