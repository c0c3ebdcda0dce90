namespace Events;

/// <summary>What counts in the race beside the campaign, and what it pays: the document "general_leaderboard_balance", or the one that a run names.</summary>
public sealed class GeneralLeaderboardBalanceConfig
{
    const string Document = "general_leaderboard_balance";
    const int ProjectCodeVersion = 0;

    /// <summary>The chests that are packed with the prize. Any other is a part of it.</summary>
    static readonly LootBoxType[] Chests =
    [
        LootBoxType.liveOpsLeaderboard_general_leaderboard_bronze, LootBoxType.liveOpsLeaderboard_general_leaderboard_silver,
        LootBoxType.liveOpsLeaderboard_general_leaderboard_gold,
    ];

    readonly int _codeVersion = 0;
    readonly List<Placement> _placements = [];

    /// <summary>Tokens for a finished fuel order; below, those for a step in any event and for a finished level.</summary>
    public int OrderTokens { get; private set; }
    public int EventStepTokens { get; private set; }
    public int LevelTokens { get; private set; }

    /// <summary>The prizes by place, the first place first.</summary>
    [field: NotSaved]
    public IReadOnlyList<LeaderboardPrize> Prizes => field ??= [.. _placements.Select(places => places.ToPrize())];

    /// <param name="balanceKey">The run's key, if it has a document of its own.</param>
    public static GeneralLeaderboardBalanceConfig Load(MRemoteConfig remote, string? balanceKey = null) =>
        Read(balanceKey is { Length: > 0 } && remote.GetDocument(balanceKey) is { Length: > 0 } text ? text : remote.GetDocument(Document));

    /// <param name="sent">A server's text; empty when it says nothing.</param>
    public static GeneralLeaderboardBalanceConfig Read(string sent = "") =>
        BalanceDocument.Read<GeneralLeaderboardBalanceConfig>(Document, sent, (document, report) => document.Check(report));

    void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"codeVersion {_codeVersion} doesn't match project {ProjectCodeVersion}");
        report.Require(Math.Min(OrderTokens, Math.Min(EventStepTokens, LevelTokens)) >= 0, "tokens are taken away");
        report.Require(_placements.Count > 0, "no placements");
        foreach (var places in _placements)
        {
            var name = $"places {places.Positions.x}-{places.Positions.y}";
            report.WarnOfRewards(places.Rewards.Prepend(places.ChestReward), name);
            report.Require(places.Positions.x > 0 && places.Positions.x <= places.Positions.y, $"{name} are none");
            if (report.Require(Enum.IsDefined(places.LootBoxType), $"{name}: unknown chest"))
                report.Require(places.ToPrize().Rewards.Count > 0, $"{name} pay nothing");
        }
    }

    sealed class Placement
    {
        public Range Positions = new();

        /// <summary>The chest of these places. None: <see cref="ChestReward"/> names it, or the prize comes without a chest.</summary>
        public LootBoxType LootBoxType = LootBoxType.none;

        /// <summary>The chest around the prize. Chests among <see cref="Rewards"/> are a part of the prize.</summary>
        public RewardData ChestReward = new();

        public List<RewardData> Rewards = [];

        public LeaderboardPrize ToPrize()
        {
            var all = Rewards.Prepend(ChestReward).Where(reward => reward.Problem is null).ToRewards(RewardSource.GeneralLeaderboard);
            if (LootBoxType != LootBoxType.none && all.All(reward => TypeOf(reward) != LootBoxType))
                all = [LootBoxType.AsReward(RewardSource.GeneralLeaderboard), .. all];
            var rewards = all.ToLookup(reward => Chests.Contains(TypeOf(reward)));
            return new()
            {
                From = Positions.x, To = Positions.y, Rewards = [.. rewards[false]],
                Chest = rewards[true].FirstOrDefault() is { } chest ? TypeOf(chest) : LootBoxType.none,
            };
        }

        static LootBoxType TypeOf(Reward reward) => RewardIdHelper.Chests.Contains(reward.ID) ? RewardIdHelper.Chests.KeyOf(reward.ID) : LootBoxType.none;
    }

    /// <summary>The first place and the last, under the names that they have in the document.</summary>
    sealed class Range
    {
        public int x = 0, y = 0;
    }
}
