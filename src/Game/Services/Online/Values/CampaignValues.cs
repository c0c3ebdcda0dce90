using LiveOps;

namespace Game;

/// <summary>What rules can ask about the player wherever he is.</summary>
sealed class CampaignValues(GameStats stats) : IClientValueSource
{
    public const string Context = "Core";

    public IEnumerable<string> GetPlayingEventExternalIds() => [Context];

    public int? GetGameLevel() => stats.LevelNumber;

    public int? GetCurrencyBalance(ItemType currency) =>
        BackendIds.Currencies.TryGetValue(currency, out var id) && CurrencyStatsData.AllCurrencyStats.ContainsKey(id) ? stats.Get(id).CurrentAmount : null;
}
