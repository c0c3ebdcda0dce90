using LiveOps;
using static Game.RewardContext;
using static Game.RewardId;

namespace Game;

/// <summary>What there is to know of each currency that is counted in whole numbers.</summary>
public static class CurrencyStatsData
{
    /// <param name="Item">As what the backend knows it.</param>
    /// <param name="Mark">That of the keys with which it is forgotten. None: never.</param>
    /// <param name="LogSpend">Analytics hears what each payment was for, not only that there was one.</param>
    public sealed record Data(
        string AnalyticsName, ItemType Item = ItemType.None, Type? Mark = null, bool LogSpend = false, RewardContext Context = Everywhere)
    {
        /// <summary>As those call it who write letters into remote values.</summary>
        public string MailName { get; init; } = "";

        /// <summary>As what the managers of an event work for it, and chests hold it.</summary>
        public ManagerResourceType Wage { get; init; } = ManagerResourceType.None;

        /// <summary>Who brings it to the level of its event.</summary>
        public CurrencyInvestorTheme? Investor { get; init; }
    }

    public static IReadOnlyDictionary<RewardId, Data> AllCurrencyStats { get; } = new Dictionary<RewardId, Data>
    {
        [CurrencyGem] = new("gems", ItemType.Gem, LogSpend: true),
        [CurrencyAdTicket] = new("adTicket"),
        [CurrencyBourbon] = new("bourbon", ItemType.Bourbon, LogSpend: true),
        [CurrencyChargingCell] = new("charging_cell", ItemType.ChargingCell),
        [CurrencyGeneralLeaderboardToken] = new("general_leaderboard_tokens", ItemType.GlobalLeaderboardToken, typeof(GeneralLeaderboardPrefKeyAttribute)),
        [CurrencyHammer] = new("hammers", ItemType.Hammer, LogSpend: true),
        [CurrencyKey] = new("keys", ItemType.Key),
        [CurrencyPrestigeToken] = new("prestige_token", LogSpend: true),
        [CurrencyAutoparkParts] = new("parts", ItemType.CurrencyAutoparkParts, LogSpend: true),
    }.WithPlugIns();
}
