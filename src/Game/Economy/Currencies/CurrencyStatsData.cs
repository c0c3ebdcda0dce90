using LiveOps;
using static Game.RewardContext;
using static Game.RewardId;

namespace Game;

/// <summary>Facts about each currency that is counted in whole numbers.</summary>
public static class CurrencyStatsData
{
    /// <param name="Item">The backend's name for the currency.</param>
    /// <param name="Mark">The attribute of the save keys together with which the currency is forgotten. Null: it is never forgotten.</param>
    /// <param name="LogSpend">Whether analytics hears what each payment was for, not only its amount.</param>
    public sealed record Data(
        string AnalyticsName, ItemType Item = ItemType.None, Type? Mark = null, bool LogSpend = false, RewardContext Context = Everywhere)
    {
        /// <summary>The name by which letters in remote values call the currency.</summary>
        public string MailName { get; init; } = "";

        /// <summary>The type under which chests hold the currency, if it upgrades the managers of an event.</summary>
        public ManagerResourceType Wage { get; init; } = ManagerResourceType.None;

        /// <summary>Who brings the currency to the level of its event.</summary>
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
