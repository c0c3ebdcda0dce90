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

    /// <summary>Hammers and cards are for the vault. Whoever collects cars gets parts and car chests of the same worth.</summary>
    public static IEnumerable<PackedReward> For(this IEnumerable<PackedReward> packed, CollectionChoice collection) => !collection.IsCars ? packed : packed.Select(reward => reward.Id switch
    {
        RewardId.CurrencyHammer => new(RewardId.CurrencyAutoparkParts, RewardType.Currency, reward.Amount * 20 / 3),
        RewardId.VaultCardRandomEpic => new(RewardId.AutoparkChest, RewardType.AutoparkCar, Math.Max(1, reward.Amount * 7 / 8)),
        _ => reward,
    });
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
