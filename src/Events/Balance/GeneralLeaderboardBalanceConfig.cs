namespace Events;

/// <summary>
/// What counts in the race beside the campaign, and what it pays: the document "general_leaderboard_balance", or the one that a run names.
/// A server's document is laid over the game's own, and holds only as a whole.
/// </summary>
public sealed class GeneralLeaderboardBalanceConfig
{
    const string Document = "general_leaderboard_balance";

    static readonly LootBoxType[] Chests =
    [
        LootBoxType.none, LootBoxType.liveOpsLeaderboard_general_leaderboard_bronze, LootBoxType.liveOpsLeaderboard_general_leaderboard_silver,
        LootBoxType.liveOpsLeaderboard_general_leaderboard_gold,
    ];

    public GeneralLeaderboardBalanceConfig() => Records.Fill(this, BalanceDocument.Packaged(Document));

    /// <summary>For a finished fuel order, a step in any event, and a finished level.</summary>
    public int OrderTokens { get; private set; }
    public int EventStepTokens { get; private set; }
    public int LevelTokens { get; private set; }

    List<Placement> Placements { get; set; }

    /// <summary>The best first.</summary>
    [field: NotSaved]
    public IReadOnlyList<LeaderboardPrize> Prizes => field ??=
    [
        .. Placements.Select(places => new LeaderboardPrize
        {
            From = places.From, To = places.To, Chest = places.Chest, Rewards = [.. places.Rewards.ToRewards(RewardSource.GeneralLeaderboard)],
        }),
    ];

    /// <param name="balanceKey">Of the run, if it has a document of its own.</param>
    public static GeneralLeaderboardBalanceConfig Load(MRemoteConfig remote, string? balanceKey = null)
    {
        foreach (var name in new[] { balanceKey, Document }.OfType<string>())
            try
            {
                if (remote.GetDocument(name) is { Length: > 0 } text)
                    return BalanceDocument.Read<GeneralLeaderboardBalanceConfig>(text, (document, report) => document.Check(report));
            }
            catch (InvalidDataException error)
            {
                Logger.For<GeneralLeaderboardBalanceConfig>().Error(error, name);
            }
        return new();
    }

    void Check(BalanceReport report)
    {
        report.Require(Math.Min(OrderTokens, Math.Min(EventStepTokens, LevelTokens)) >= 0, "tokens are taken away");
        report.Require(Placements.Count > 0, "no placements");
        foreach (var places in Placements)
        {
            report.Require(places.From > 0 && places.From <= places.To, $"places {places.From}-{places.To} are none");
            report.Require(Chests.Contains(places.Chest), $"places {places.From}-{places.To}: unknown chest");
            report.Require(places.Rewards.Count > 0, $"places {places.From}-{places.To} pay nothing");
            report.CheckRewards(places.Rewards, $"places {places.From}-{places.To}");
        }
    }

    sealed class Placement
    {
        public int From = 0, To = 0;
        public LootBoxType Chest = LootBoxType.none;
        public List<RewardData> Rewards = [];
    }
}
