using Game;

namespace Balance;

/// <summary>Rewards as documents have them.</summary>
static class Rewards
{
    public static object Of(RewardId id, RewardType type, string amount) => new { Par0 = id, Par1 = type, Par2 = amount };

    public static object Currency(RewardId currency, int amount) => Of(currency, RewardType.Currency, $"{amount}");

    public static object Gems(int amount) => Currency(RewardId.CurrencyGem, amount);

    /// <summary>Money, as minutes of what the level earns when the player gets it.</summary>
    public static object Minutes(int amount) => Of(RewardId.InvestorMoney, RewardType.InvestorMoney, $"{amount}");

    public static object Chest(RewardId chest) => Of(chest, RewardType.Chest, "1");
}
