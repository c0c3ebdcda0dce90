using System.Text.Json;
using System.Text.Json.Serialization;

namespace Shared;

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

/// <summary>Goods with the product of the store at whose price they are sold.</summary>
sealed record PricedGoods(string Product, PackedReward[] Rewards) : IJsonOnDeserialized
{
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (!StoreProduct.All.ContainsKey(Product))
            throw new JsonException($"The store has no {Product}");
    }
}
