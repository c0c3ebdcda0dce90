using System.Globalization;
using LiveOps;

namespace Game;

/// <summary>Something that the store sells.</summary>
/// <param name="Name">The key of its name.</param>
/// <param name="Cents">Its price in US cents.</param>
/// <param name="IsLasting">Bought once, and given back after a new installation.</param>
/// <param name="Rewards">What is in it unless a <see cref="Deal"/> says otherwise.</param>
public sealed record StoreProduct(string Id, string Name, int Cents, IReadOnlyList<PackedReward> Rewards, bool IsLasting = false)
{
    public string Price => string.Create(CultureInfo.InvariantCulture, $"${Cents / 100m:F2}");
    public ProductType Type => IsLasting ? ProductType.NonConsumable : ProductType.Consumable;
}

/// <summary>One of the things in a product.</summary>
public sealed record PackedReward(RewardId Id, RewardType Type, int Amount)
{
    public Reward ToReward() => new(Id, Type, Amount, RewardSource.IAP);
}
