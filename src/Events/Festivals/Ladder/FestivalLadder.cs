namespace Events;

/// <summary>The document of the ladder that all festivals share. A server may send another one.</summary>
public sealed class FestivalLadder : IVersionedConfig
{
    const string Document = "festival_ladder";
    const int ProjectCodeVersion = 0;

    /// <summary>How many steps follow when the ladder is repeated: more than anybody can climb in a run.</summary>
    const int Repeated = 150;

    readonly int _version = 0, _codeVersion = 0;
    readonly List<Step> _steps = [];
    readonly int _again = 1;
    readonly double _restHours = 0;

    public int Version => _version;

    /// <summary>The step from which the ladder is repeated, counted from 1. If there are fewer steps, all are repeated.</summary>
    int Again => _again <= _steps.Count ? _again : 1;

    /// <summary>How many steps are repeated.</summary>
    int Round => _steps.Count - Again + 1;

    /// <summary>How long the ladder takes no coins before its steps are repeated.</summary>
    public TimeSpan Rest => TimeSpan.FromHours(_restHours);

    /// <summary>All steps, including the repeated ones.</summary>
    [field: NotSaved]
    public IReadOnlyList<FestivalStep> Steps
    {
        get
        {
            if (field is not null)
                return field;
            var from = 0;
            return field = [.. _steps.Concat(Enumerable.Range(0, Repeated).Select(step => _steps[Again - 1 + step % Round]))
                .Select(step => new FestivalStep(from += step.Price, [.. step.Goods]) { NeedsVideo = step.Video, Product = step.Product })];
        }
    }

    public static FestivalLadder Load(MRemoteConfig remote) => EventDocuments.Load<FestivalLadder>(remote, Document, Document, FestivalKeys.Ladder);

    /// <summary>Whether the ladder is at its end after this many steps, and is repeated.</summary>
    public bool IsRoundOver(int steps) => steps >= _steps.Count && (steps - _steps.Count) % Round == 0;

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the ladder is for code version {_codeVersion}");
        report.Require(_steps.Count > 0 && _again >= 1 && _steps.TrueForAll(step => step.Price >= 0), "the ladder lacks steps, or a price");
        report.Require(_steps.Skip(Again - 1).Any(step => step.Price > 0), "the steps that are repeated cost nothing");
        report.Require(_restHours >= 0, "the ladder rests before its end");
        report.CheckRewards(_steps.SelectMany(step => step.All), "the ladder");
    }

    sealed class Step
    {
        /// <summary>0: the step is a present. Without a price, it is a slip.</summary>
        public int Price = -1;

        public RewardData Reward = new();

        /// <summary>The other rewards of the step.</summary>
        public List<RewardData> More = [];

        public bool Video = false;
        public string Product = "";

        public IEnumerable<RewardData> All => More.Prepend(Reward);

        /// <summary>What is sold counts as bought from the start, so that the step shows what will come.</summary>
        public IEnumerable<Reward> Goods => All.ToRewards(RewardSource.EventReward).Select(reward => Product == "" ? reward : reward.AsBought());
    }
}

/// <param name="From">How many coins it takes to get here, counted from the ladder's beginning.</param>
public sealed record FestivalStep(double From, IReadOnlyList<Reward> Rewards)
{
    /// <summary>Its reward is given for a commercial.</summary>
    public bool NeedsVideo { get; init; }

    /// <summary>The product for whose price its reward is sold; empty when it isn't.</summary>
    public string Product { get; init; } = "";

    /// <summary>Its reward costs nothing more once the step is reached.</summary>
    public bool IsFree => !NeedsVideo && Product.Length == 0;
}
