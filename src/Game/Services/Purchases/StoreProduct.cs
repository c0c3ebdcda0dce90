using System.Globalization;
using LiveOps;

namespace Game;

/// <summary>Something that the store sells.</summary>
/// <param name="Name">The key of its name.</param>
/// <param name="Cents">Its price in US cents.</param>
/// <param name="IsLasting">Bought once, and given back after a new installation.</param>
/// <param name="Rewards">What is in it, where that is always the same.</param>
public sealed record StoreProduct(string Id, string Name, int Cents, bool IsLasting = false, IReadOnlyList<PackedReward>? Rewards = null)
{
    public string Price => string.Create(CultureInfo.InvariantCulture, $"${Cents / 100m:F2}");
    public ProductType Type => IsLasting ? ProductType.NonConsumable : ProductType.Consumable;
}

/// <summary>One of the things in a product.</summary>
public sealed record PackedReward(RewardId Id, RewardType Type, int Amount)
{
    public Reward ToReward() => new(Id, Type, Amount, RewardSource.IAP);
}
