namespace Events;

/// <summary>The document of the leaderboard that runs beside the campaign: what chests count there.</summary>
public sealed class GeneralLeaderboardBalanceConfig
{
    readonly List<Pair<LootBoxType, int>> _tokensAmount = [];

    /// <exception cref="InvalidDataException">A chest is there twice.</exception>
    public static GeneralLeaderboardBalanceConfig Read(string text) => BalanceDocument.Read<GeneralLeaderboardBalanceConfig>(text,
        (config, report) => report.Require(!config._tokensAmount.HasDoubles(), "a chest has two amounts of tokens"));

    public int GetLeaderboardTokenAmount(LootBoxType chest) => _tokensAmount.Find(pair => pair.Key == chest)?.Value ?? 0;
}
