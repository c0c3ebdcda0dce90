namespace Events;

using static SpinningSlotMachineItemType;

/// <summary>A machine with three reels. What stands on their middle line pays, and the longer the player has played, the more.</summary>
public sealed class ReelMachine : EventMachine
{
    public const int Reels = 3;

    readonly RemoteSpinningSlotMachineConfig _numbers;
    readonly Record _record;

    public ReelMachine(MachineHall hall, RemoteSpinningSlotMachineConfig numbers) : base(hall)
    {
        (_numbers, _record) = (numbers, PrefsManager.GetRecord<Record>(Key));
        if (_record.Line.Count != Reels)
            _record.Line = [Soft, Hard, GlobalUpgrade];
    }

    /// <summary>The pictures on the middle line since the last turn.</summary>
    public IReadOnlyList<SpinningSlotMachineItemType> Line => _record.Line;

    public override IReadOnlyList<int> Choices => [1, 3];

    /// <summary>Multiplies the price, the prizes, and how much a turn counts for the next stage.</summary>
    public override int Choice
    {
        get => _record.Multiplier;
        set
        {
            _record.Multiplier = value;
            Save(_record);
        }
    }

    public override int Price => Choice * LowestPrice;
    public override int LowestPrice => _numbers.RollPrice;

    public override MachineProgress Progress
    {
        get
        {
            var (stages, stage) = (_numbers.RollsForLevelUp, Stage);
            var isLast = stage == stages.Count - 1;
            return new(stage + 1, _record.RollsPerformed - stages[stage], (isLast ? _record.RollsPerformed : stages[stage + 1]) - stages[stage], stages.Count);
        }
    }

    public override (int, int, int) Refills => (_numbers.TokensForReward, _numbers.SlotMachineLowOfferReward, _numbers.SlotMachineHighOfferReward);

    int Stage => _numbers.RollsForLevelUp.Count(from => from <= _record.RollsPerformed) - 1;

    protected override MachineTurn Decide()
    {
        _record.Line = [.. Enumerable.Range(0, Reels).Select(_ => Draw())];
        var prizes = Pay(_record.Line);
        _record.RollsPerformed += Choice;
        Save(_record);
        return new ReelTurn(prizes, _record.Line);
    }

    /// <summary>
    /// What a line is worth now: whole gems, and a percentage of money that may have a fraction. One or two upgrades bring nothing, three bring one
    /// for each multiple of the price.
    /// </summary>
    internal IReadOnlyList<Reward> Pay(IReadOnlyList<SpinningSlotMachineItemType> line) =>
    [
        .. from same in line.GroupBy(picture => picture)
           from prize in same.Key switch
           {
               GlobalUpgrade when same.Count() == Reels => Upgrades(Choice),
               Hard when Amount(same) is >= 1 and var gems => [new(RewardId.CurrencyGem, RewardType.Currency, (int)gems, RewardSource.SlotMachine)],
               Soft when Amount(same) is > 0 and var percent =>
                   [new(RewardId.LevelEventInvestorMoneyPercent, RewardType.LevelEventInvestorMoney, percent.AsSafeDouble(), RewardSource.SlotMachine)],
               _ => [],
           }
           select prize,
    ];

    double Amount(IGrouping<SpinningSlotMachineItemType, SpinningSlotMachineItemType> same) => _numbers.GetReward(Stage, same.Key, same.Count()) * Choice;

    SpinningSlotMachineItemType Draw()
    {
        var drawn = Runtime.Current.Random.Next() * _numbers.TotalWeights;
        foreach (var (type, weight) in _numbers.ItemWeights)
            if ((drawn -= weight) < 0)
                return type;
        return _numbers.ItemWeights.Last().Type;
    }

    sealed class Record
    {
        public int RollsPerformed, Multiplier = 1;
        public List<SpinningSlotMachineItemType> Line = [];
    }
}

/// <param name="Line">Where the reels stop, from left to right.</param>
public sealed record ReelTurn(IReadOnlyList<Reward> Prizes, IReadOnlyList<SpinningSlotMachineItemType> Line) : MachineTurn(Prizes);
