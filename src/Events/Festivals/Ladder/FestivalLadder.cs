namespace Events;

/// <summary>The document of the ladder that all festivals share. A server may send another one.</summary>
public sealed class FestivalLadder : IVersionedConfig
{
    const string Document = "festival_ladder";
    const int ProjectCodeVersion = 0;

    /// <summary>More than anybody can climb in a run.</summary>
    const int Rounds = 6;

    readonly int _version = 0, _codeVersion = 0;
    readonly List<Step> _steps = [];
    readonly int _again = 1;
    readonly double _restHours = 0;

    public int Version => _version;

    /// <summary>A ladder that is too short for that begins anew as a whole.</summary>
    int Again => _again <= _steps.Count ? _again : 1;

    /// <summary>Before the steps come once more.</summary>
    public TimeSpan Rest => TimeSpan.FromHours(_restHours);

    /// <summary>After the last step, those from a certain one on come once more, and again.</summary>
    [field: NotSaved]
    public IReadOnlyList<FestivalStep> Steps
    {
        get
        {
            if (field is not null)
                return field;
            var from = 0;
            return field = [.. _steps.Concat(Enumerable.Repeat(_steps.Skip(Again - 1), Rounds).SelectMany(round => round))
                .Select(step => new FestivalStep(from += step.Price, [.. step.All.ToRewards(RewardSource.EventReward)]) { NeedsVideo = step.Video, Product = step.Product })];
        }
    }

    public static FestivalLadder Load(MRemoteConfig remote) => EventDocuments.Load<FestivalLadder>(remote, Document, Document, FestivalKeys.Ladder);

    /// <summary>Whether the ladder is at its end after so many steps, and begins once more.</summary>
    public bool IsRoundOver(int steps) => steps >= _steps.Count && (steps - _steps.Count) % (_steps.Count - Again + 1) == 0;

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the ladder is for code version {_codeVersion}");
        report.Require(_steps.Count > 0 && _again >= 1 && _steps.TrueForAll(step => step.Price > 0), "the ladder lacks steps, or a price");
        report.Require(_restHours >= 0, "the ladder rests before its end");
        report.CheckRewards(_steps.SelectMany(step => step.All), "the ladder");
    }

    sealed class Step
    {
        public int Price = 0;
        public RewardData Reward = new();

        /// <summary>What else lies on it.</summary>
        public List<RewardData> More = [];

        public bool Video = false;
        public string Product = "";

        public IEnumerable<RewardData> All => More.Prepend(Reward);
    }
}

/// <param name="From">Coins from the first step on.</param>
public sealed record FestivalStep(double From, IReadOnlyList<Reward> Rewards)
{
    /// <summary>Who has reached it watches a commercial for it.</summary>
    public bool NeedsVideo { get; init; }

    /// <summary>Who has reached it may buy it, for the price of this product.</summary>
    public string Product { get; init; } = "";

    /// <summary>Whoever reaches it has it.</summary>
    public bool IsFree => !NeedsVideo && Product.Length == 0;
}
