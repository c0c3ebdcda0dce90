namespace Game;

/// <summary>The milestones of the daily challenge, as a server can send them.</summary>
public class SerializableDailyChallengeConfig
{
    public int _version;
    public DailyChallengeDailyBalanceJson _daily = new();
    public DailyChallengeWeeklyBalanceJson _weekly = new();
}

/// <summary>The daily challenge that came with the game: milestones and quests.</summary>
public sealed class DailyChallengeConfig : SerializableDailyChallengeConfig
{
    readonly List<Row> _quests = [];

    /// <summary>The game's own milestones hold, whatever a server says.</summary>
    public bool _overrideRemote;

    public IReadOnlyList<QuestDefinition> Quests =>
    [
        .. _quests.Select(row => new QuestDefinition(row.Pref, row.Type, row.Value, Tokens(row.Tokens))
        {
            Subject = row.Subject, Loops = row.Loops, BigBossAmount = row.BigBossValue,
        }),
    ];

    public static DailyChallengeConfig Packaged() => AssetLibrary.Require("balance/daily_challenge.json", Records.FromText<DailyChallengeConfig>);

    public static Reward Tokens(int amount) => new(RewardId.CurrencyDailyChallengeToken, RewardType.Currency, amount, RewardSource.DailyChallengeQuest);

    sealed record Row
    {
        public string Pref { get; init; } = "";
        public QuestUniqueType Type { get; init; }
        public double Value { get; init; }
        public double BigBossValue { get; init; }
        public string Subject { get; init; } = "";
        public int Loops { get; init; }
        public int Tokens { get; init; }
    }
}

/// <summary>What is kept for a day or for a week, whatever a server says meanwhile.</summary>
public abstract class DailyChallengeBalanceHalfJson
{
    public int _version;

    internal abstract bool IsEmpty { get; }
}

public sealed class DailyChallengeDailyBalanceJson : DailyChallengeBalanceHalfJson
{
    /// <summary>One of them holds on each day.</summary>
    public List<ListWrapper<DailyChallengeMilestoneJson>> _variants = [];

    internal override bool IsEmpty => _variants.Count == 0;
}

public sealed class DailyChallengeWeeklyBalanceJson : DailyChallengeBalanceHalfJson
{
    public List<DailyChallengeMilestoneJson> _milestones = [];

    internal override bool IsEmpty => _milestones.Count == 0;
}

public sealed class DailyChallengeMilestoneJson
{
    public int _tokens;
    public RewardJson _reward = new();

    internal static IReadOnlyList<DailyChallengeMilestone> Convert(IEnumerable<DailyChallengeMilestoneJson> milestones) =>
    [
        .. from milestone in milestones
           orderby milestone._tokens
           let reward = milestone._reward.ToReward()
           select new DailyChallengeMilestone(milestone._tokens, reward.ID == RewardId.None ? null : reward),
    ];
}

public sealed record DailyChallengeMilestone(int TokensRequired, Reward? Reward);
