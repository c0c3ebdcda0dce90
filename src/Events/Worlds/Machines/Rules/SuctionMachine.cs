namespace Events;

/// <summary>A case of treasures, and a nose that sucks up what lies nearest to it. When it has had enough, a new load falls in.</summary>
public sealed class SuctionMachine : EventMachine
{
    readonly RemoteSlotMachineConfig _numbers;
    readonly Record _record;

    public SuctionMachine(MachineHall hall, RemoteSlotMachineConfig numbers) : base(hall)
    {
        (_numbers, _record) = (numbers, PrefsManager.GetRecord<Record>(Key));
        // A server may have sent other numbers since the last visit.
        _record.Level = Math.Clamp(_record.Level, 1, numbers.SlotMachineRollsToLevel.Count);
        _record.CurrentFloor.RemoveAll(lying => lying.Type != SlotMachineItemType.GlobalUpgrade && Pay(lying.LevelFrom, lying.Type) is null);
        Fill();
    }

    public Heap Heap { get; } = new();

    /// <summary>Metres from the middle to where the nose hangs over the heap. A player who waits for the right moment gets the nearest things there.</summary>
    public float Nose { get; set; }

    public override IReadOnlyList<int> Choices => [1, 5, 10];

    public override int Choice
    {
        get => _record.CountToTake;
        set
        {
            _record.CountToTake = value;
            Save(_record);
        }
    }

    public override int Price => LowestPrice * Math.Min(Choice, Left);

    /// <summary>The price of one thing.</summary>
    public override int LowestPrice => 10;

    public override MachineProgress Progress
    {
        get
        {
            var steps = _numbers.SlotMachineRollsToLevel;
            return new(_record.Level, _record.RollCount, steps[Math.Min(_record.Level, steps.Count - 1)], steps.Count);
        }
    }

    public override (int, int, int) Refills => (_numbers.SlotMachineAdReward, _numbers.SlotMachineLowOfferReward, _numbers.SlotMachineHighOfferReward);

    int Left => _record.CurrentFloor.Sum(lying => lying.Count);

    /// <summary>Puts all that is left into the case anew, wherever it lay before.</summary>
    public void Fill()
    {
        if (_record.CurrentFloor is [])
            AddFloor();
        Heap.Clear();
        Heap.Drop(_record.CurrentFloor.SelectMany(Unpack));
    }

    protected override MachineTurn Decide()
    {
        // If the player left in the middle of a turn, its new load hasn't fallen in yet.
        if (Heap.Things.Count < Left)
            Fill();
        var things = Heap.Nearest(Nose, Choice);
        Heap.Remove(things);
        foreach (var thing in things)
        {
            var place = _record.CurrentFloor.FindIndex(lying => lying.Type == thing.Kind && lying.LevelFrom == thing.Floor);
            var lying = _record.CurrentFloor[place];
            if (lying.Count > 1)
                _record.CurrentFloor[place] = lying with { Count = lying.Count - 1 };
            else
                _record.CurrentFloor.RemoveAt(place);
        }
        _record.RollCount += things.Count;
        HeapThing[] load = [];
        if (Progress is { IsLast: false } progress && progress.Done >= progress.Of)
        {
            _record.Level++;
            load = [.. AddFloor()];
        }
        else if (_record.CurrentFloor is [])
            load = [.. AddFloor()];
        Save(_record);
        return new SuctionTurn(Prizes(things), things, load);
    }

    IReadOnlyList<Reward> Prizes(IReadOnlyList<HeapThing> things) =>
    [
        .. things.Where(thing => thing.Kind != SlotMachineItemType.GlobalUpgrade)
            .Select(thing => Pay(thing.Floor, thing.Kind)!).Summed(),
        .. Upgrades(things.Count(thing => thing.Kind == SlotMachineItemType.GlobalUpgrade)),
    ];

    Reward? Pay(int floor, SlotMachineItemType kind) => _numbers.SlotMachineRewards[floor].FirstOrDefault(item => item.Type == kind)?.Reward;

    /// <summary>Adds the things of the machine's level. There are never more upgrades in the case than the event's level still has.</summary>
    IEnumerable<HeapThing> AddFloor()
    {
        var upgrades = Hall.Upgrades.UncompletedUpgrades.Count - _record.CurrentFloor.Where(lying => lying.Type == SlotMachineItemType.GlobalUpgrade).Sum(lying => lying.Count);
        List<SlotFloorSetup> floor = [.. from lying in _numbers.SlotMachineLevelSetup[_record.Level]
            let count = lying.Type == SlotMachineItemType.GlobalUpgrade ? Math.Clamp(upgrades, 0, lying.Count) : lying.Count
            where count > 0
            select lying with { Count = count }];
        _record.CurrentFloor.AddRange(floor);
        return floor.SelectMany(Unpack);
    }

    static IEnumerable<HeapThing> Unpack(SlotFloorSetup lying) =>
        Enumerable.Range(0, lying.Count).Select(_ => new HeapThing(lying.Type, lying.LevelFrom));

    sealed class Record
    {
        public int RollCount, Level = 1, CountToTake = 1;
        public List<SlotFloorSetup> CurrentFloor = [];
    }
}

/// <param name="Things">In the order in which they are sucked up.</param>
/// <param name="Load">What falls in afterwards.</param>
public sealed record SuctionTurn(IReadOnlyList<Reward> Prizes, IReadOnlyList<HeapThing> Things, IReadOnlyList<HeapThing> Load) : MachineTurn(Prizes);
