namespace Game;

/// <summary>What the reels of an event's slot machine show.</summary>
public enum SpinningSlotMachineItemType
{
    Soft = 0,
    Hard = 1,
    GlobalUpgrade = 2,
}

/// <summary>The balance document of a slot machine with reels. It pays more from stage to stage.</summary>
public sealed class RemoteSpinningSlotMachineConfig
{
    readonly List<Pair<SpinningSlotMachineItemType, float>> _w = [];
    readonly List<int> _rLvl = [];
    readonly int _rPr = 0, _tkns = 0, _lw = 0, _hgh = 0;
    readonly float _ttl = 0;
    readonly List<Line> _r = [];

    /// <summary>How likely each picture is, in the order in which they are drawn.</summary>
    public IEnumerable<(SpinningSlotMachineItemType Type, float Weight)> ItemWeights => _w.Select(picture => (picture.Key, picture.Value));

    /// <summary>The end of the range that a picture is drawn from. What lies beyond the sum of the weights falls to the last picture.</summary>
    public float TotalWeights => _ttl;

    /// <summary>The number of turns after which each stage begins, from 0 on.</summary>
    public IReadOnlyList<int> RollsForLevelUp => _rLvl;

    /// <summary>What a turn costs, in tokens. The amounts below are in tokens, too.</summary>
    public int RollPrice => _rPr;

    public int TokensForReward => _tkns;
    public int SlotMachineLowOfferReward => _lw;
    public int SlotMachineHighOfferReward => _hgh;

    /// <summary>What a number of equal pictures pays at a stage: gems, or a percentage of what the event's investor pays.</summary>
    public double GetReward(int stage, SpinningSlotMachineItemType type, int equal) => Find(stage, type, equal)!.R;

    /// <param name="name">Of the game's own document, in assets/balance.</param>
    /// <param name="sent">The server's document; empty when there is none.</param>
    public static RemoteSpinningSlotMachineConfig Read(string name, string sent) => BalanceDocument.Read<RemoteSpinningSlotMachineConfig>(name, sent, Check);

    internal static void Check(RemoteSpinningSlotMachineConfig config, BalanceReport report)
    {
        report.Require(config is { _w.Count: > 0, _ttl: > 0, _rPr: > 0 }, "the reels have no pictures or no price");
        report.Require(config._rLvl is [0, ..] && config._rLvl.Order().SequenceEqual(config._rLvl), "the stages of the reels don't rise from 0");
        for (var stage = 0; stage < config._rLvl.Count; stage++)
            foreach (var type in new[] { SpinningSlotMachineItemType.Soft, SpinningSlotMachineItemType.Hard })
                report.Require(Enumerable.Range(1, 3).All(equal => config.Find(stage, type, equal) is { R: >= 0 }), $"stage {stage} of the reels doesn't say what {type} pays");
    }

    Line? Find(int stage, SpinningSlotMachineItemType type, int equal) => _r.Find(line => line.L == stage && line.I == type && line.D == equal);

    sealed class Line
    {
        public int L = 0, D = 0;
        public double R = 0;
        public SpinningSlotMachineItemType I = default;
    }
}
