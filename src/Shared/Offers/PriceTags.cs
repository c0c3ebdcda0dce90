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

    /// <summary>The same number for a seal, rounded down: x2.8. Empty where the deal is no bargain.</summary>
    public string Times(Deal deal) => Math.Floor(Compare(deal) * 10) / 10 is > 1 and var times ? string.Create(CultureInfo.InvariantCulture, $"x{times}") : "";

    /// <summary>How much more there is in a deal, in whole steps of five percent: +55%. Empty where there isn't more.</summary>
    public string More(Deal deal) => (int)(Compare(deal) * 20 + .001) * 5 - 100 is > 0 and var percent ? $"+{percent}%" : "";

    /// <summary>What the player saves, in whole steps of five percent: -35%. Empty where he saves nothing.</summary>
    public string Discount(Deal deal) => (int)((1 - 1 / Compare(deal)) * 20) * 5 is > 0 and var percent ? $"-{percent}%" : "";

    /// <summary>All managers of a rarity cost the same.</summary>
    static RewardId Kind(Reward reward) => reward.Type == RewardType.Manager
        ? Enum.Parse<RewardId>($"ManagerRandom{ManagersConfig.GetCardConfig(RewardIdHelper.Managers.KeyOf(reward.ID))!.Rarity}", ignoreCase: true)
        : reward.ID;
}
