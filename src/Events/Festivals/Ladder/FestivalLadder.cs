namespace Events;

/// <summary>The document of the ladder that all festivals share.</summary>
public sealed class FestivalLadder : IVersionedConfig
{
    const int ProjectCodeVersion = 0;

    /// <summary>More than anybody can climb in a run.</summary>
    const int Rounds = 6;

    readonly int _version = 0, _codeVersion = 0;
    readonly List<Step> _steps = [];
    readonly int _again = 1;

    public int Version => _version;

    /// <summary>After the last step, those from a certain one on come once more, and again.</summary>
    [field: NotSaved]
    public IReadOnlyList<TrackStep> Steps
    {
        get
        {
            if (field is not null)
                return field;
            var from = 0;
            return field = [.. _steps.Concat(Enumerable.Repeat(_steps.Skip(_again - 1), Rounds).SelectMany(round => round))
                .Select(step => new TrackStep(from += step.Price, [step.Reward.ToReward(RewardSource.EventReward)]))];
        }
    }

    public void Check(BalanceReport report)
    {
        report.Require(_codeVersion == ProjectCodeVersion, $"the ladder is for code version {_codeVersion}");
        report.Require(_steps.Count > 0 && _again >= 1 && _again <= _steps.Count && _steps.TrueForAll(step => step.Price > 0), "the ladder lacks steps, or a price");
        report.CheckRewards(_steps.Select(step => step.Reward), "the ladder");
    }

    sealed class Step
    {
        public int Price = 0;
        public RewardData Reward = new();
    }
}
