namespace Game;

/// <summary>What a reel of the slot machine shows.</summary>
public enum SlotMachineItemType
{
    Money = 0,
    MoneyBig = 1,
    Gem = 2,
    GemBig = 3,
    GlobalUpgrade = 4,
}

/// <summary>What an item pays.</summary>
public sealed record SlotMachineItemReward(SlotMachineItemType Type, Reward Reward);

/// <summary>A number of equal items in the machine. They pay as on the floor that <see cref="LevelFrom"/> names.</summary>
public sealed record SlotFloorSetup(SlotMachineItemType Type, int Count, int LevelFrom);

/// <summary>The balance document of an event's slot machine. Lookups go by the machine's level.</summary>
public sealed class RemoteSlotMachineConfig
{
    readonly List<LevelSetup> _setups = [];
    readonly List<Pair<int, LevelRewards>> _slotRws = [];
    readonly List<int> _slotMRolls = [];
    readonly int _slMRw = 0, _lwV = 0, _hgV = 0;

    public IReadOnlyList<int> SlotMachineRollsToLevel => _slotMRolls;
    public int SlotMachineAdReward => _slMRw;
    public int SlotMachineLowOfferReward => _lwV;
    public int SlotMachineHighOfferReward => _hgV;

    public ILookup<int, SlotFloorSetup> SlotMachineLevelSetup =>
        (from setup in _setups from floor in setup._s select (setup._l, Floor: new SlotFloorSetup(floor._t, floor._c, floor._l)))
            .ToLookup(row => row._l, row => row.Floor);

    public ILookup<int, SlotMachineItemReward> SlotMachineRewards =>
        (from level in _slotRws from item in level.Value._t.Zip(level.Value._r) select (level.Key, item)).ToLookup(
            row => row.Key, row => new SlotMachineItemReward(row.item.First, row.item.Second.ToReward(RewardSource.SlotMachine)));

    /// <param name="name">Of the game's own document, in assets/balance.</param>
    /// <param name="sent">The server's document; empty when there is none.</param>
    public static RemoteSlotMachineConfig Read(string name, string sent) => BalanceDocument.Read<RemoteSlotMachineConfig>(name, sent, Check);

    internal static void Check(RemoteSlotMachineConfig config, BalanceReport report)
    {
        foreach (var level in config._slotRws)
        {
            report.Require(level.Value._t.Count >= level.Value._r.Count, $"level {level.Key} of the slot machine has a reward without an item");
            report.CheckRewards(level.Value._r, $"level {level.Key} of the slot machine");
        }
        if (!report.HasErrors)
            config.CheckLevels(report);
    }

    void CheckLevels(BalanceReport report)
    {
        report.Require(_slotMRolls is [0, ..] && _slotMRolls.Order().SequenceEqual(_slotMRolls), "the levels of the slot machine don't rise from 0");
        var (floors, rewards) = (SlotMachineLevelSetup, SlotMachineRewards);
        for (var level = 1; level <= _slotMRolls.Count; level++)
            report.Require(floors[level].Any(lying => lying is { Count: > 0, Type: not SlotMachineItemType.GlobalUpgrade }), $"level {level} of the slot machine is empty");
        foreach (var lying in floors.SelectMany(floor => floor).Where(lying => lying.Type != SlotMachineItemType.GlobalUpgrade))
            report.Require(rewards[lying.LevelFrom].Any(item => item.Type == lying.Type), $"the slot machine doesn't pay for {lying.Type} of level {lying.LevelFrom}");
    }

    sealed class LevelSetup
    {
        public int _l = 0;
        public List<Floor> _s = [];
    }

    sealed class Floor
    {
        public SlotMachineItemType _t = default;
        public int _c = 0, _l = 0;
    }

    sealed class LevelRewards
    {
        public List<RewardData> _r = [];
        public List<SlotMachineItemType> _t = [];
    }
}
