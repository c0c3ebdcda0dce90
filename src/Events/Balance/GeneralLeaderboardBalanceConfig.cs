namespace Events;

/// <summary>
/// What counts in the race beside the campaign, and what it pays: the document "general_leaderboard_balance", or the one that a run names.
/// A server's document is laid over the game's own, and holds only as a whole.
/// </summary>
public sealed class GeneralLeaderboardBalanceConfig
{
    const string Document = "general_leaderboard_balance";
    const int ProjectCodeVersion = 0;

    static readonly LootBoxType[] Chests =
    [
        LootBoxType.none, LootBoxType.liveOpsLeaderboard_general_leaderboard_bronze, LootBoxType.liveOpsLeaderboard_general_leaderboard_silver,
        LootBoxType.liveOpsLeaderboard_general_leaderboard_gold,
    ];

    readonly int _codeVersion = 0;
    readonly List<Placement> _placements = [];

    public GeneralLeaderboardBalanceConfig() => Records.Fill(this, BalanceDocument.Packaged(Document));

    /// <summary>For a finished fuel order, a step in any event, and a finished level.</summary>
    public int OrderTokens { get; private set; }
    public int EventStepTokens { get; private set; }
    public int LevelTokens { get; private set; }

    /// <summary>The best first.</summary>
    [field: NotSaved]
    public IReadOnlyList<LeaderboardPrize> Prizes => field ??=
    [
        .. _placements.Select(places => new LeaderboardPrize
        {
            From = places.Positions.x, To = places.Positions.y, Chest = places.LootBoxType, Rewards = [.. places.Rewards.ToRewards(RewardSource.GeneralLeaderboard)],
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
        report.Require(_codeVersion == ProjectCodeVersion, $"codeVersion {_codeVersion} doesn't match project {ProjectCodeVersion}");
        report.Require(Math.Min(OrderTokens, Math.Min(EventStepTokens, LevelTokens)) >= 0, "tokens are taken away");
        report.Require(_placements.Count > 0, "no placements");
        foreach (var places in _placements)
        {
            var name = $"places {places.Positions.x}-{places.Positions.y}";
            report.Require(places.Positions.x > 0 && places.Positions.x <= places.Positions.y, $"{name} are none");
            report.Require(Chests.Contains(places.LootBoxType), $"{name}: unknown chest");
            report.Require(places.Rewards.Count > 0, $"{name} pay nothing");
            report.CheckRewards(places.Rewards, name);
        }
    }

    sealed class Placement
    {
        public Range Positions = new();

        /// <summary>None: the prize comes as it is.</summary>
        public LootBoxType LootBoxType = LootBoxType.none;

        public List<RewardData> Rewards = [];
    }

    /// <summary>The first place and the last, as the document calls them.</summary>
    sealed class Range
    {
        public int x = 0, y = 0;
    }
}
