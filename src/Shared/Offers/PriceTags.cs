using System.Globalization;

namespace Shared;

/// <summary>
/// Knows what goods would cost in the shop, piece by piece, from the remote value "gem_prices". Whatever an offer prints about its value
/// is worked out here, and therefore true.
/// </summary>
public sealed class PriceTags(MRemoteConfig remote, MIAPManager store)
{
    readonly Dictionary<RewardId, double> _gems = remote.GetRecord<Dictionary<RewardId, double>>("gem_prices", prices => prices.GetValueOrDefault(RewardId.CurrencyGem) > 0);

    /// <summary>What the goods cost in the shop, in gems.</summary>
    public double Add(IEnumerable<Reward> goods) => goods.Sum(reward => _gems.GetValueOrDefault(Kind(reward)) * double.Parse(reward.Amount, CultureInfo.InvariantCulture));

    /// <summary>How many times as much is in a deal as in the gem pack with the same price.</summary>
    public double Compare(Deal deal) => Add(deal.Rewards) / Add(store.Find(deal.ProductId)!.Rewards.Select(reward => reward.ToReward()));

    /// <summary>The same number for a seal, rounded down: x2.8.</summary>
    public string Times(Deal deal) => string.Create(CultureInfo.InvariantCulture, $"x{Math.Floor(Compare(deal) * 10) / 10}");

    /// <summary>How much more there is in a deal, in percent, in whole steps of five.</summary>
    public int More(Deal deal) => (int)(Compare(deal) * 20 + .001) * 5 - 100;

    /// <summary>What the player saves, in percent, in whole steps of five.</summary>
    public int Discount(Deal deal) => (int)((1 - 1 / Compare(deal)) * 20) * 5;

    /// <summary>All managers of a rarity cost the same.</summary>
    static RewardId Kind(Reward reward) => reward.Type == RewardType.Manager
        ? Enum.Parse<RewardId>($"ManagerRandom{ManagersConfig.GetCardConfig(RewardIdHelper.Managers.KeyOf(reward.ID))!.Rarity}", ignoreCase: true)
        : reward.ID;
}
