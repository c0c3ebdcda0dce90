using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using LiveOps;

namespace Game;

/// <summary>Something that the store sells.</summary>
/// <param name="Name">The key of its name.</param>
/// <param name="Cents">Its price in US cents.</param>
/// <param name="IsLasting">Bought once, and given back after a new installation.</param>
/// <param name="Rewards">What is in it unless a <see cref="Deal"/> says otherwise.</param>
/// <param name="Days">It pays for so long, and is given back for what is left of that.</param>
/// <param name="PaysAtOnce">The first day's share comes with the purchase, and the next after midnight.</param>
public sealed record StoreProduct(string Id, string Name, int Cents, IReadOnlyList<PackedReward> Rewards, bool IsLasting = false, int Days = 0, bool PaysAtOnce = false)
{
    /// <summary>Argument of rewards that are given back: how many days are left of them, 0 if they are the player's for good.</summary>
    public const string DaysLeft = "days_left";

    /// <summary>By their ids.</summary>
    public static IReadOnlyDictionary<string, StoreProduct> All { get; } =
        AssetLibrary.Require("balance/products.json", Json.FromText<Dictionary<string, StoreProduct>>)!
            .ToDictionary(product => product.Key, product => product.Value with { Id = product.Key });

    public string Price => string.Create(CultureInfo.InvariantCulture, $"${Cents / 100m:F2}");

    /// <summary>As many as offers at this price are worth. The player gets them for what he has paid for when he has it already.</summary>
    public int Gems => All[$"offer_{Cents}"].Rewards[0].Amount;

    /// <summary>Never more than there was, wherever the clock is or has been.</summary>
    internal int GetDaysLeft(Purchase purchase, FairClock clock) =>
        Math.Clamp(Days - (PaysAtOnce ? clock.CountDaysSince(purchase.PaidAt) : (int)(clock.Now - purchase.PaidAt).TotalDays), 0, Days - purchase.DaysUsed);

    public ProductType Type => IsLasting ? ProductType.NonConsumable : ProductType.Consumable;
}

/// <summary>One of the things in a product.</summary>
public sealed record PackedReward(RewardId Id, RewardType Type, int Amount) : IJsonOnDeserialized
{
    public Reward ToReward(IReadOnlyDictionary<string, int>? args = null) => new(Id, Type, Amount, RewardSource.IAP, args);

    /// <summary>Refuses a document with an unknown reward, or with none.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (Id == RewardId.None || Type == RewardType.None || Amount <= 0)
            throw new JsonException($"{this} is nothing");
    }
}
