using R3;
using static Game.LootBoxType;

namespace Events;

/// <summary>
/// The trip as the player has it: three roads out of one crossing, and on each somebody who pays for it with him. He chooses where the board's miles
/// go. Whoever changes it saves that together with the price.
/// </summary>
sealed class BoardGameProgress(MRemoteConfig remote, Linker level)
{
    Record _record = PrefsManager.GetRecord<Record>(BoardGameKeys.Progress);
    BoardGameBalanceData? _numbers;

    /// <summary>One after every second piece of road, wherever that is built. The last one is the grand prize.</summary>
    public static IReadOnlyList<LootBoxType> Chests { get; } = [road_common, road_rare, road_common, road_epic, road_rare, road_grand];

    public static bool IsGrandPrize(int chest) => chest == Chests.Count - 1;

    /// <summary>One more piece of a road is done.</summary>
    public event Action<BuiltPiece>? PieceBuilt;

    /// <summary>Of the last run that has begun. A server may send better ones while it is on.</summary>
    public BoardGameBalanceData Numbers => _numbers ??= BoardGameBalanceData.Load(remote, RunningEvents.DocumentsOf(RoadTrip.Definition));

    /// <summary>On which the player builds: the one that he has chosen, until it is done.</summary>
    public int Road => Enumerable.Range(0, _record.Miles.Count).OrderBy(road => road != _record.Road).FirstOrDefault(road => MilesLeftOn(road) > 0, Math.Max(0, _record.Road));

    public BoardRoads Roads => new([.. _record.Miles.Select((_, road) => new BoardRoad(MilesOf(road), LengthOfRoad, PartnerOn(road) is { } partner ? Describe(partner) : null))], Road);

    /// <summary>All chests are open, and so all roads are built.</summary>
    public bool IsOver => _record.Opened.Count == Chests.Count;

    /// <summary>Nobody has driven yet.</summary>
    public bool IsNew => Score == 0 && Multiplier == 0;

    /// <summary>Miles that his road still lacks. None: all are done.</summary>
    public int MilesLeft => MilesLeftOn(Road);

    /// <summary>All that he has ever driven in this run.</summary>
    public int Score => _record.Miles.Sum();

    /// <summary>The stop on which the car stands.</summary>
    public int Car => _record.Car % Numbers.Stops.Count;

    /// <summary>What has been collected since the last miles. While there is any, spins are free, and the bet stands.</summary>
    public int Multiplier => _record.Multiplier;

    public int Bet => Numbers.BetMultipliers.Contains(_record.Bet) ? _record.Bet : Numbers.BetMultipliers[0];
    public int SpinCost => Multiplier > 0 ? 0 : Bet * Numbers.FuelPerSpin;

    /// <summary>With the lowest bet.</summary>
    public int LowestCost => Multiplier > 0 ? 0 : Numbers.BetMultipliers.Min() * Numbers.FuelPerSpin;

    /// <summary>Chests that he has reached, and not opened yet.</summary>
    public IEnumerable<int> Ready => Enumerable.Range(0, Chests.Count).Where(chest => !IsOpen(chest) && Roads.Done >= PiecesTo(chest));

    /// <summary>The next one that he hasn't reached yet.</summary>
    public int? NextChest => Enumerable.Range(0, Chests.Count).Where(chest => Roads.Done < PiecesTo(chest)).Cast<int?>().FirstOrDefault();

    public IReadOnlyList<RoadChest> AllChests =>
        [.. Chests.Select((kind, chest) => new RoadChest(chest, PiecesTo(chest), BaseLootBoxConfig.LootBoxData[kind].Look.Model, IsOpen(chest)))];

    /// <summary>With the bet. What has been collected lies in the hub.</summary>
    public IReadOnlyList<BoardStop> ShownStops => [.. Numbers.Stops.Select(stop => stop.HoldsMiles ? stop with { Value = stop.Value * Bet } : stop)];

    int LengthOfRoad => Numbers.SegmentCost * BoardRoad.Pieces;

    /// <summary>So many pieces of road have to stand for it.</summary>
    public int PiecesTo(int chest) => (chest + 1) * _record.Miles.Count * BoardRoad.Pieces / Chests.Count;

    public bool HasChestAfter(int pieces) => Enumerable.Range(0, Chests.Count).Any(chest => PiecesTo(chest) == pieces);

    public bool IsOpen(int chest) => _record.Opened.Contains(chest);

    public void OnAwake() => level.Own(remote.ConfigChanged.Subscribe(_ => _numbers = null));

    /// <summary>The run that was on before is on again.</summary>
    public void Return() => (_record, _numbers) = (PrefsManager.GetRecord<Record>(BoardGameKeys.Progress), null);

    /// <summary>A new run begins with nothing.</summary>
    public void Begin()
    {
        (_record, _numbers) = (new(), null);
        Save();
    }

    /// <returns>False: there is nothing left to build.</returns>
    public bool Choose(int road)
    {
        if (MilesLeftOn(road) == 0)
            return false;
        _record.Road = road;
        Save();
        return true;
    }

    /// <summary>Drives on to the next stop of a color, and takes what it holds.</summary>
    public BoardMove Drive(StopColor color)
    {
        var stops = Numbers.Stops;
        return Drive(Enumerable.Range(1, stops.Count).First(step => stops[(Car + step) % stops.Count].Color == color));
    }

    /// <summary>Drives on by so many stops.</summary>
    public BoardMove Drive(int steps)
    {
        _record.Car = (Car + steps) % Numbers.Stops.Count;
        var (stop, road, miles) = (Numbers.Stops[_record.Car], Road, 0);
        if (stop.HoldsMiles)
        {
            miles = Build((int)Math.Min((long)stop.Value * Bet * Math.Max(1, Multiplier), int.MaxValue));
            _record.Multiplier = 0;
        }
        else
            _record.Multiplier += stop.Value;
        Save();
        return new(stop.Color, steps, stop.HoldsMiles, road, miles, Multiplier);
    }

    /// <returns>Those that the road still lacked. The others are lost.</returns>
    public int Build(int miles)
    {
        miles = Math.Min(miles, MilesLeft);
        Build(Road, miles, partner: null);
        Save();
        return miles;
    }

    public void RaiseBet()
    {
        var bets = Numbers.BetMultipliers;
        _record.Bet = bets[(bets.IndexOf(Bet) + 1) % bets.Count];
        Save();
    }

    /// <summary>To the highest one that so much fuel pays for.</summary>
    /// <returns>False: there is none.</returns>
    public bool LowerBet(int fuel)
    {
        if (Numbers.BetMultipliers.Where(bet => bet * Numbers.FuelPerSpin <= fuel).DefaultIfEmpty().Max() is not (> 0 and var affordable))
            return false;
        _record.Bet = affordable;
        Save();
        return true;
    }

    /// <summary>The chest is his. It is packed before he sees it.</summary>
    public Reward Open(int chest)
    {
        _record.Opened.Add(chest);
        _record.Packed.Add(chest);
        Save();
        return Chests[chest].AsReward(RoadTrip.Source);
    }

    /// <summary>What is in the chest of this kind that he has got first.</summary>
    public IReadOnlyList<Reward> Unpack(LootBoxType type)
    {
        if (!_record.Packed.Exists(chest => Chests[chest] == type))
            return Look(type);
        var chest = _record.Packed.Find(chest => Chests[chest] == type);
        _record.Packed.Remove(chest);
        Save();
        return RewardsIn(chest);
    }

    /// <summary>What is in the next chest of this kind, or in the first one, when all are open.</summary>
    public IReadOnlyList<Reward> Look(LootBoxType type) => RewardsIn(Enumerable.Range(0, Chests.Count).OrderBy(IsOpen).First(chest => Chests[chest] == type));

    public IReadOnlyList<Reward> RewardsIn(int chest) => Numbers.ChestRewards[chest].ToRewards(RoadTrip.Source);

    /// <summary>The event is over: what he has reached and left standing comes by letter.</summary>
    public IReadOnlyList<Reward> TakeReady()
    {
        var ready = Ready.ToArray();
        _record.Opened.AddRange(ready);
        Save();
        return [.. ready.SelectMany(RewardsIn)];
    }

    /// <summary>Others are on the road, too. Each road has one of them, and keeps him.</summary>
    public void Meet(IEnumerable<Companion> others)
    {
        foreach (var other in others.OrderBy(other => other.Id))
            if (_record.Companions.Find(known => known.Id == other.Id) is { } known)
                (known.Score, known.Name, known.Face, known.Frame) = (other.Score, other.Name, other.Face, other.Frame);
            else if (_record.Companions.Count < _record.Miles.Count)
                _record.Companions.Add(other);
        Save();
    }

    /// <summary>The partners show what they have built since the player last saw the roads.</summary>
    public void LetPartnersBuild()
    {
        var hasBuilt = false;
        foreach (var (road, partner) in _record.Companions.Index())
            if (Math.Min(partner.Score - partner.Miles, MilesLeftOn(road)) is > 0 and var miles)
            {
                Build(road, miles, partner);
                hasBuilt = true;
            }
        if (hasBuilt)
            Save();
    }

    /// <summary>Others score without playing.</summary>
    internal void HurryPartners(int miles) => _record.Companions.ForEach(partner => partner.Score += miles);

    /// <summary>Mile by mile, as far as a piece goes: each has its own two builders.</summary>
    /// <param name="partner">None: the player builds.</param>
    void Build(int road, int miles, Companion? partner)
    {
        while (miles > 0)
        {
            var step = Math.Min(miles, Numbers.SegmentCost - MilesOf(road) % Numbers.SegmentCost);
            miles -= step;
            if (partner is null)
                _record.Miles[road] += step;
            else
            {
                partner.Miles += step;
                _record.Helped[road] += step;
            }
            if (MilesOf(road) % Numbers.SegmentCost != 0)
                continue;
            var helped = Math.Min(_record.Helped[road], Numbers.SegmentCost);
            _record.Helped[road] = 0;
            PieceBuilt?.Invoke(new(Roads.Done, Numbers.SegmentCost - helped, helped));
        }
    }

    /// <summary>A server may have made the roads shorter since they were built.</summary>
    int MilesOf(int road) => Math.Min(_record.Miles[road] + (PartnerOn(road)?.Miles ?? 0), LengthOfRoad);

    int MilesLeftOn(int road) => LengthOfRoad - MilesOf(road);
    Companion? PartnerOn(int road) => _record.Companions.ElementAtOrDefault(road);

    static RoadPartner Describe(Companion partner) => new(partner.Name, new() { _avt = partner.Face, _frm = partner.Frame });

    void Save() => PrefsManager.SetRecord(BoardGameKeys.Progress, _record);

    sealed class Record
    {
        /// <summary>The player's on each road, and those of his partner in the piece that is being built there.</summary>
        public List<int> Miles = [0, 0, 0], Helped = [0, 0, 0];
        public List<Companion> Companions = [];

        /// <summary>Chests that he has opened, and those of them that he hasn't looked into.</summary>
        public List<int> Opened = [], Packed = [];

        /// <summary>The road that he has chosen. None: -1.</summary>
        public int Road = -1;
        public int Car, Multiplier, Bet;
    }
}

/// <summary>What has come of a spin.</summary>
/// <param name="Road">The one that was built.</param>
/// <param name="Miles">That the player has won. Where his road ends, the rest is lost.</param>
/// <param name="Multiplier">What is collected now.</param>
readonly record struct BoardMove(StopColor Color, int Steps, bool HoldsMiles, int Road, int Miles, int Multiplier);

/// <summary>A piece of road that is done.</summary>
/// <param name="Number">So many stand now, on all roads together.</param>
/// <param name="Player">The miles of each of its two builders.</param>
readonly record struct BuiltPiece(int Number, int Player, int Partner);
