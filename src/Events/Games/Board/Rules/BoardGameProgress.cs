using R3;
using static Game.LootBoxType;

namespace Events;

/// <summary>
/// The state of the board game: three roads from one crossing, each of which the player builds with a partner. He chooses which road gets his miles.
/// Callers save each change together with its price.
/// </summary>
sealed class BoardGameProgress(MRemoteConfig remote, Linker level)
{
    Record _record = PrefsManager.GetRecord<Record>(BoardGameKeys.Progress);
    BoardGameBalanceData? _numbers;

    /// <summary>The kinds of all chests. There is one for every second finished piece of road, on whatever road; the last one is the grand prize.</summary>
    public static IReadOnlyList<LootBoxType> Chests { get; } = [road_common, road_rare, road_common, road_epic, road_rare, road_grand];

    public static bool IsGrandPrize(int chest) => chest == Chests.Count - 1;

    /// <summary>Another piece of a road is finished.</summary>
    public event Action<BuiltPiece>? PieceBuilt;

    /// <summary>The numbers of the last run that has begun. They are read anew when a server sends others.</summary>
    public BoardGameBalanceData Numbers => _numbers ??= BoardGameBalanceData.Load(remote, RunningEvents.DocumentsOf(RoadTrip.Definition));

    /// <summary>The road that gets the player's miles: the one that he has chosen, until it is finished.</summary>
    public int Road => Enumerable.Range(0, _record.Miles.Count).OrderBy(road => road != _record.Road).FirstOrDefault(road => MilesLeftOn(road) > 0, Math.Max(0, _record.Road));

    public BoardRoads Roads => new([.. _record.Miles.Select((_, road) => new BoardRoad(MilesOf(road), LengthOfRoad, PartnerOn(road) is { } partner ? Describe(partner) : null))], Road);

    /// <summary>The player hasn't spun the wheel in this run.</summary>
    public bool IsNew => Score == 0 && Multiplier == 0;

    /// <summary>How many miles the player's road lacks; 0: all roads are finished.</summary>
    public int MilesLeft => MilesLeftOn(Road);

    /// <summary>All miles that the player has won in this run.</summary>
    public int Score => _record.Miles.Sum();

    /// <summary>The number of the stop on which the car stands.</summary>
    public int Car => _record.Car % Numbers.Stops.Count;

    /// <summary>The multiplier that was collected since the last miles. Until the next miles, spins are free, and the bet can't be changed.</summary>
    public int Multiplier => _record.Multiplier;

    public int Bet => Numbers.BetMultipliers.Contains(_record.Bet) ? _record.Bet : Numbers.BetMultipliers[0];
    public int SpinCost => Multiplier > 0 ? 0 : Bet * Numbers.FuelPerSpin;

    /// <summary>What a spin costs with the lowest bet.</summary>
    public int LowestCost => Multiplier > 0 ? 0 : Numbers.BetMultipliers.Min() * Numbers.FuelPerSpin;

    /// <summary>Chests that the player has reached and not opened.</summary>
    public IEnumerable<int> Ready => Enumerable.Range(0, Chests.Count).Where(chest => !IsOpen(chest) && Roads.Done >= PiecesTo(chest));

    /// <summary>The next chest that the player hasn't reached.</summary>
    public int? NextChest => Enumerable.Range(0, Chests.Count).Where(chest => Roads.Done < PiecesTo(chest)).Cast<int?>().FirstOrDefault();

    public IReadOnlyList<RoadChest> AllChests =>
        [.. Chests.Select((kind, chest) => new RoadChest(chest, PiecesTo(chest), BaseLootBoxConfig.LootBoxData[kind].Look.Model, IsOpen(chest)))];

    /// <summary>The stops with the miles that the player would get there now, with his bet and his multiplier.</summary>
    public IReadOnlyList<BoardStop> ShownStops => [.. Numbers.Stops.Select(stop => stop.HoldsMiles ? stop with { Value = MilesAt(stop) } : stop)];

    int LengthOfRoad => Numbers.SegmentCost * BoardRoad.Pieces;

    /// <summary>How many finished pieces it takes to open a chest.</summary>
    public int PiecesTo(int chest) => (chest + 1) * _record.Miles.Count * BoardRoad.Pieces / Chests.Count;

    public bool HasChestAfter(int pieces) => Enumerable.Range(0, Chests.Count).Any(chest => PiecesTo(chest) == pieces);

    public bool IsOpen(int chest) => _record.Opened.Contains(chest);

    public void OnAwake() => level.Own(remote.ConfigChanged.Subscribe(_ => _numbers = null));

    /// <summary>Reads the save anew, since a run is on again that was on before.</summary>
    public void Return() => (_record, _numbers) = (PrefsManager.GetRecord<Record>(BoardGameKeys.Progress), null);

    /// <summary>Begins a new run without miles and chests.</summary>
    public void Begin()
    {
        (_record, _numbers) = (new(), null);
        Save();
    }

    /// <returns>False when the road is finished.</returns>
    public bool Choose(int road)
    {
        if (MilesLeftOn(road) == 0)
            return false;
        _record.Road = road;
        Save();
        return true;
    }

    /// <summary>Drives on to the next stop of a colour, and takes what it gives.</summary>
    public BoardMove Drive(StopColor color)
    {
        var stops = Numbers.Stops;
        return Drive(Enumerable.Range(1, stops.Count).First(step => stops[(Car + step) % stops.Count].Color == color));
    }

    /// <summary>Drives on by a number of stops, and takes what the last one gives.</summary>
    public BoardMove Drive(int steps)
    {
        _record.Car = (Car + steps) % Numbers.Stops.Count;
        var (stop, miles) = (Numbers.Stops[_record.Car], 0);
        if (stop.HoldsMiles)
        {
            miles = Build(MilesAt(stop));
            _record.Multiplier = 0;
        }
        else
            _record.Multiplier += stop.Value;
        Save();
        return new(stop.Color, steps, stop.HoldsMiles, miles, Multiplier);
    }

    /// <returns>How many of the miles the road has taken. The others are lost.</returns>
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

    /// <summary>Gives the player a chest that he has reached, still closed.</summary>
    public Reward Open(int chest)
    {
        _record.Opened.Add(chest);
        _record.Packed.Add(chest);
        Save();
        return Chests[chest].AsReward(RoadTrip.Source);
    }

    /// <summary>Takes the contents out of the oldest closed chest of a kind.</summary>
    public IReadOnlyList<Reward> Unpack(LootBoxType type)
    {
        if (!_record.Packed.Exists(chest => Chests[chest] == type))
            return Look(type);
        var chest = _record.Packed.Find(chest => Chests[chest] == type);
        _record.Packed.Remove(chest);
        Save();
        return RewardsIn(chest);
    }

    /// <summary>What the next chest of a kind holds that the player hasn't reached, or the first one when he has reached all.</summary>
    public IReadOnlyList<Reward> Look(LootBoxType type) =>
        RewardsIn(Enumerable.Range(0, Chests.Count).OrderBy(chest => Roads.Done >= PiecesTo(chest)).First(chest => Chests[chest] == type));

    public IReadOnlyList<Reward> RewardsIn(int chest) => Numbers.ChestRewards[chest].ToRewards(RoadTrip.Source);

    /// <summary>The event is over: takes the rewards of all chests that were reached and not opened.</summary>
    public IReadOnlyList<Reward> TakeReady()
    {
        var ready = Ready.ToArray();
        _record.Opened.AddRange(ready);
        Save();
        return [.. ready.SelectMany(RewardsIn)];
    }

    /// <summary>Makes other players partners. Each road has one, who stays until the run ends.</summary>
    public void Meet(IEnumerable<Companion> others)
    {
        foreach (var other in others.OrderBy(other => other.Id))
            if (_record.Companions.Find(known => known.Id == other.Id) is { } known)
                (known.Score, known.Name, known.Face, known.Frame) = (other.Score, other.Name, other.Face, other.Frame);
            else if (_record.Companions.Count < _record.Miles.Count)
                _record.Companions.Add(other);
        Save();
    }

    /// <summary>Adds the miles that partners have won since the player last saw the roads.</summary>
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

    /// <summary>Gives the partners miles, for the debug menu.</summary>
    internal void HurryPartners(int miles) => _record.Companions.ForEach(partner => partner.Score += miles);

    /// <summary>Adds miles to a road piece by piece, since the share of each builder is reported for each piece.</summary>
    /// <param name="partner">Null: the player builds.</param>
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

    /// <summary>The miles of a road. If a server has shortened the roads, older saves may have more than fit.</summary>
    int MilesOf(int road) => Math.Min(_record.Miles[road] + (PartnerOn(road)?.Miles ?? 0), LengthOfRoad);

    int MilesAt(BoardStop stop) => (int)Math.Min((long)stop.Value * Bet * Math.Max(1, Multiplier), int.MaxValue);

    int MilesLeftOn(int road) => LengthOfRoad - MilesOf(road);
    Companion? PartnerOn(int road) => _record.Companions.ElementAtOrDefault(road);

    static RoadPartner Describe(Companion partner) => new(partner.Name, new() { _avt = partner.Face, _frm = partner.Frame });

    void Save() => PrefsManager.SetRecord(BoardGameKeys.Progress, _record);

    sealed class Record
    {
        /// <summary>The player's miles on each road, and his partner's miles in its unfinished piece.</summary>
        public List<int> Miles = [0, 0, 0], Helped = [0, 0, 0];
        public List<Companion> Companions = [];

        /// <summary>Chests that were reached and taken, and those of them that are still closed.</summary>
        public List<int> Opened = [], Packed = [];

        /// <summary>The road that the player has chosen; -1: none.</summary>
        public int Road = -1;
        public int Car, Multiplier, Bet;
    }
}

/// <summary>The result of a spin.</summary>
/// <param name="Miles">The miles that the player has won, without those for which the road had no room.</param>
/// <param name="Multiplier">The new multiplier.</param>
readonly record struct BoardMove(StopColor Color, int Steps, bool HoldsMiles, int Miles, int Multiplier);

/// <summary>A finished piece of road.</summary>
/// <param name="Number">How many pieces are finished now, on all roads together.</param>
/// <param name="Player">The player's miles in this piece.</param>
readonly record struct BuiltPiece(int Number, int Player, int Partner);
