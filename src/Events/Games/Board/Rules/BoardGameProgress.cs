using R3;
using static Game.LootBoxType;

namespace Events;

/// <summary>
/// The trip as the player has it: three roads, one after the other, and on each somebody who pays for it with him. Whoever changes it saves that
/// together with the price.
/// </summary>
sealed class BoardGameProgress(MRemoteConfig remote, Linker level)
{
    const int Roads = 3, SegmentsOfRoad = 4, ChestsOfRoad = 2;

    Record _record = PrefsManager.GetRecord<Record>(BoardGameKeys.Progress);
    BoardGameBalanceData? _numbers;

    /// <summary>They stand in the middle of each road, and at its end.</summary>
    public static IReadOnlyList<LootBoxType> Chests { get; } = [road_common, road_rare, road_common, road_epic, road_rare, road_grand];

    /// <summary>Of the last run that has begun. A server may send better ones while it is on.</summary>
    public BoardGameBalanceData Numbers => _numbers ??= BoardGameBalanceData.Load(remote, RunningEvents.DocumentsOf(RoadTrip.Definition));

    /// <summary>The one that is being built, or whose chests are still closed. After the last one, that stays.</summary>
    public int Road => Enumerable.Range(0, Roads - 1).FirstOrDefault(road => !IsLeft(road), Roads - 1);

    /// <summary>All roads are built, and all chests are open.</summary>
    public bool IsOver => IsLeft(Roads - 1);

    /// <summary>Nobody has driven on this one yet.</summary>
    public bool IsNew => _record.Miles[Road] == 0 && Multiplier == 0;

    /// <summary>Miles that the road still lacks.</summary>
    public int MilesLeft => LengthOfRoad - MilesOf(Road);

    /// <summary>Pieces of the road that are done.</summary>
    public int Built => MilesOf(Road) / Numbers.SegmentCost;

    /// <summary>All that he has ever driven in this run.</summary>
    public int Score => _record.Miles.Sum();

    /// <summary>None has been found for this road yet.</summary>
    public Companion? Partner => _record.Companions.ElementAtOrDefault(Road);

    /// <summary>The stop on which the car stands.</summary>
    public int Car => _record.Car % Numbers.Stops.Count;

    /// <summary>What has been collected since the last miles. While there is any, spins are free, and the bet stands.</summary>
    public int Multiplier => _record.Multiplier;

    public int Bet => Numbers.BetMultipliers.Contains(_record.Bet) ? _record.Bet : Numbers.BetMultipliers[0];
    public int SpinCost => Multiplier > 0 ? 0 : Bet * Numbers.FuelPerSpin;

    /// <summary>Chests that he has reached, and not opened yet.</summary>
    public IEnumerable<int> Ready => Enumerable.Range(0, Chests.Count).Where(chest => !_record.Opened.Contains(chest) && MilesOf(chest / ChestsOfRoad) >= MilesTo(chest));

    /// <summary>The next one that he hasn't reached yet, and how many miles it is to there.</summary>
    public (int Miles, bool IsLast)? NextChest => Enumerable.Range(ChestAt(0), ChestsOfRoad).Select(chest => (MilesTo(chest) - MilesOf(Road), chest == Chests.Count - 1))
        .Where(next => next.Item1 > 0).Cast<(int, bool)?>().FirstOrDefault();

    int LengthOfRoad => Numbers.SegmentCost * SegmentsOfRoad;

    /// <summary>Counts a chest beside the road among all.</summary>
    public int ChestAt(int place) => Road * ChestsOfRoad + place;

    public bool IsOpen(int chest) => _record.Opened.Contains(chest);

    public BoardGameTable Lay(Func<int, RoadBuilder> player, Func<Companion, RoadBuilder> partner) => new(ShownStops,
        [.. Enumerable.Range(ChestAt(0), ChestsOfRoad).Select(chest => new RoadChest(MilesTo(chest), BaseLootBoxConfig.LootBoxData[Chests[chest]].Look.Model, IsOpen(chest)))])
    {
        Car = Car, Multiplier = Multiplier, Player = player(_record.Miles[Road]), Partner = Partner is { } found ? partner(found) : null,
    };

    /// <summary>With the bet. What has been collected lies in the hub.</summary>
    public IReadOnlyList<BoardStop> ShownStops => [.. Numbers.Stops.Select(stop => stop.HoldsMiles ? stop with { Value = stop.Value * Bet } : stop)];

    public void OnAwake() => level.Own(remote.ConfigChanged.Subscribe(_ => _numbers = null));

    /// <summary>A piece of the road, for the log of events: what stands behind it, its miles, and those that each of the two has built so far.</summary>
    public IEnumerable<(string, object?)> Describe(int piece) =>
    [
        ("type", piece >= SegmentsOfRoad - 1 ? "final" : (piece + 1) % (SegmentsOfRoad / ChestsOfRoad) == 0 ? "checkpoint" : "normal"),
        ("amount", Numbers.SegmentCost), ("amount1", Partner?.Miles ?? 0), ("amount2", _record.Miles[Road]),
    ];

    /// <summary>A new run begins with nothing.</summary>
    public void Begin()
    {
        (_record, _numbers) = (new(), null);
        Save();
    }

    /// <summary>Drives on to the next stop of a color, and takes what it holds.</summary>
    public BoardMove Drive(StopColor color)
    {
        var stops = Numbers.Stops;
        var steps = Enumerable.Range(1, stops.Count).First(step => stops[(Car + step) % stops.Count].Color == color);
        _record.Car = (Car + steps) % stops.Count;
        var (stop, miles) = (stops[_record.Car], 0);
        if (stop.HoldsMiles)
        {
            miles = Build((int)Math.Min((long)stop.Value * Bet * Math.Max(1, Multiplier), int.MaxValue));
            _record.Multiplier = 0;
        }
        else
            _record.Multiplier += stop.Value;
        Save();
        return new(color, steps, stop.HoldsMiles, miles, Multiplier);
    }

    /// <returns>Those that the road still lacked. The others are lost.</returns>
    public int Build(int miles)
    {
        miles = Math.Min(miles, MilesLeft);
        _record.Miles[Road] += miles;
        Save();
        return miles;
    }

    public void RaiseBet()
    {
        var bets = Numbers.BetMultipliers;
        _record.Bet = bets[(bets.IndexOf(Bet) + 1) % bets.Count];
        Save();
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

    /// <summary>What is in the chest of this kind that stands on his road, or else on the next one that has any.</summary>
    public IReadOnlyList<Reward> Look(LootBoxType type) => RewardsIn(Enumerable.Range(0, Chests.Count).OrderBy(chest => chest < ChestAt(0)).First(chest => Chests[chest] == type));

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
                known.Score = other.Score;
            else if (_record.Companions.Count < Roads)
                _record.Companions.Add(other);
        Save();
    }

    /// <returns>Miles that his partner has built since he last saw the road.</returns>
    public int LetPartnerBuild()
    {
        if (Partner is not { } partner || Math.Min(partner.Score - partner.Miles, MilesLeft) is not (> 0 and var miles))
            return 0;
        partner.Miles += miles;
        Save();
        return miles;
    }

    int MilesOf(int road) => _record.Miles[road] + (_record.Companions.ElementAtOrDefault(road)?.Miles ?? 0);
    int MilesTo(int chest) => LengthOfRoad / ChestsOfRoad * (chest % ChestsOfRoad + 1);
    bool IsLeft(int road) => Enumerable.Range(road * ChestsOfRoad, ChestsOfRoad).All(IsOpen);

    void Save() => PrefsManager.SetRecord(BoardGameKeys.Progress, _record);

    sealed class Record
    {
        /// <summary>The player's, on each road.</summary>
        public List<int> Miles = [0, 0, 0];
        public List<Companion> Companions = [];

        /// <summary>Chests that he has opened, and those of them that he hasn't looked into.</summary>
        public List<int> Opened = [], Packed = [];
        public int Car, Multiplier, Bet;
    }
}

/// <summary>Somebody who builds a road with the player.</summary>
sealed class Companion
{
    public int Id;
    public string Name = "", Face = "";

    /// <summary>All his miles, and those that the player has seen him build.</summary>
    public int Score, Miles;
}

/// <summary>What has come of a spin.</summary>
/// <param name="Miles">That the player has won. Where his road ends, the rest is lost.</param>
/// <param name="Multiplier">What is collected now.</param>
readonly record struct BoardMove(StopColor Color, int Steps, bool HoldsMiles, int Miles, int Multiplier);
