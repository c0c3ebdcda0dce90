using R3;

namespace Events;

/// <summary>
/// The mine as the player has it: how far he has come, what he digs, and what the next blow costs. Whoever changes it saves that together
/// with the price.
/// </summary>
sealed class GoldMine(MRemoteConfig remote, FairClock clock)
{
    static readonly Cell Ground = new(0, -1);
    static readonly TimeSpan Welcome = TimeSpan.FromMinutes(10);

    readonly ReactiveProperty<int> _number = new(PrefsManager.GetRecord<Record>(GoldRushKeys.Mine).Number);
    Record _record = PrefsManager.GetRecord<Record>(GoldRushKeys.Mine);
    RemoteGoldRushBalanceConfig? _numbers;
    MinePlan? _plan;

    /// <summary>Of the last run that has begun.</summary>
    public RemoteGoldRushBalanceConfig Numbers => _numbers ??= Load(remote, RunningEvents.DocumentsOf(GoldRushGame.Definition));

    /// <summary>As the saved run has them: whoever has dug in a mine goes on with the same.</summary>
    public static RemoteGoldRushBalanceConfig Load(MRemoteConfig remote, IReadOnlyList<string> balanceKeys)
    {
        var saved = PrefsManager.GetRecord<Record>(GoldRushKeys.Mine);
        return RemoteGoldRushBalanceConfig.Load(remote, balanceKeys, !saved.IsNew, saved.IsOwn);
    }

    /// <summary>Mines that he has left behind.</summary>
    public ReadOnlyReactiveProperty<int> Number => _number;

    public MinePlan Plan => _plan?.Number == _record.Number ? _plan : _plan = Numbers.GetMine(_record.Number).Mixed(new(_record.Luck + _record.Number));

    public MineField Field => Plan.Show(_record.Dug, HasPass);

    /// <summary>Where he was last: in a room, or on the ground above.</summary>
    public Cell Miner => _record.Dug.Select(PlaceOf).LastOrDefault(place => place != Field.Last, Ground);

    public bool HasPass => _record.HasPass;

    /// <summary>Nobody has been in this one yet.</summary>
    public bool IsNew => _record.IsNew;

    /// <summary>The block that he digs.</summary>
    public Cell? Digging => _record.Digging == Record.Nothing ? null : PlaceOf(_record.Digging);

    /// <summary>What he digs takes so much longer.</summary>
    public TimeSpan Left => Digging is null ? default : Later(clock.Correct(new(_record.Begun, DateTimeKind.Utc)).AddSeconds(_record.Seconds) - clock.Now);

    /// <summary>How much of it he has done, from 0 to 1.</summary>
    public float Done => Digging is null ? 0 : 1 - (float)Math.Clamp(Left.TotalSeconds / Math.Max(1, WorkOf(Digging.Value).Seconds), 0, 1);

    /// <summary>He is through, and what was in it can be taken out.</summary>
    public bool IsThrough => Digging is not null && Left == default;

    /// <summary>He has hardly got to know the mine: nobody asks him for money.</summary>
    public bool IsFresh => _record.Since == 0 || clock.Now - clock.Correct(new(_record.Since, DateTimeKind.Utc)) < Welcome;

    /// <summary>What the player could do here now.</summary>
    public MineCall Call => Digging is not null ? IsThrough ? MineCall.TakeOut : MineCall.None
        : Leftovers > 0 ? MineCall.Dig
        : CanLeave ? MineCall.GoDown
        : HasLocked ? MineCall.BuyPass
        : MineCall.None;

    /// <summary>The way down is open.</summary>
    public bool CanLeave => Digging is null && Field[Field.Last].IsDug;

    /// <summary>What he would leave behind, though he could dig it.</summary>
    public int Leftovers => Field is var mine ? mine.Places.Count(place => MinePlan.CanDig(mine, place)) : 0;

    /// <summary>The pass would open more.</summary>
    public bool HasLocked => NextLocked is not null;

    /// <summary>What could be dug next, if need be with the pass.</summary>
    public Cell? Next => Field is var mine && mine.Places.Cast<Cell?>().FirstOrDefault(place => MinePlan.CanDig(mine, place!.Value)) is { } next ? next : NextLocked;

    Cell? NextLocked => !HasPass && Plan.Show(_record.Dug, hasPass: true) is var mine
        ? mine.Places.Cast<Cell?>().FirstOrDefault(place => this[place!.Value].NeedsPass && MinePlan.CanDig(mine, place.Value)) : null;

    public int VideosLeft => IsToday ? Math.Max(0, Numbers.VideosADay - _record.Videos) : Numbers.VideosADay;

    /// <summary>Until the next commercial helps.</summary>
    public TimeSpan VideoPause => Later(clock.Correct(new(_record.VideoAt, DateTimeKind.Utc)).AddSeconds(_record.VideoAt == 0 ? 0 : Numbers.VideoPause) - clock.Now);

    /// <summary>Drills that the next commercial pays.</summary>
    public int DrillsForVideo => (int)Math.Round(
        Numbers.DrillsForVideos[Math.Min(IsToday ? _record.DrillVideos : 0, Numbers.DrillsForVideos.Count - 1)] * Numbers.GetDrillFactor(_record.Number));

    /// <summary>How many more will pay drills today.</summary>
    public int DrillVideosLeft => Numbers.DrillsForVideos.Count - (IsToday ? _record.DrillVideos : 0);

    bool IsToday => _record.Day == Today;
    long Today => clock.LocalNow.Date.Ticks;

    public MineBlock this[Cell place] => Plan.Blocks[IndexOf(place)];

    public DigWork WorkOf(Cell place) => HasPass ? this[place].EasyWork : this[place].Work;

    /// <summary>Drills that finish a block now. Each begun minute of it counts.</summary>
    public int PriceOf(Cell place) => place == Digging
        ? (int)Math.Max(1, ((int)Left.TotalSeconds + (float)Numbers.SecondsPerDrill) / (float)Numbers.SecondsPerDrill)
        : Math.Max(1, WorkOf(place).Drills);

    /// <summary>By which the rules of offers know a block: a hundred for each mine.</summary>
    public int NumberOf(Cell place) => IndexOf(place) + Plan.Number % 3 * 100;

    /// <summary>A new run begins with nothing.</summary>
    public void Begin()
    {
        (_record, _numbers, _plan) = (new() { Luck = Runtime.Current.Random.Range(1, 1_000_000), IsOwn = !remote.GetBooleanValue("gold_rush_update") }, null, null);
        Save();
    }

    /// <summary>The run that was on before is on again.</summary>
    public void Return()
    {
        (_record, _numbers, _plan) = (PrefsManager.GetRecord<Record>(GoldRushKeys.Mine), null, null);
        _number.Value = _record.Number;
    }

    /// <summary>The player has come, now or some time ago.</summary>
    public void Enter(TimeSpan ago = default)
    {
        if (_record.Since != 0)
            return;
        _record.Since = (clock.Now - ago).Ticks;
        Save();
    }

    public void Dig(Cell place)
    {
        (_record.Digging, _record.Begun, _record.Seconds) = (IndexOf(place), clock.Now.Ticks, WorkOf(place).Seconds);
        Save();
    }

    /// <summary>The block is his, with all that is in it.</summary>
    /// <param name="drills">That it took.</param>
    public void Open(Cell place, int drills = 0)
    {
        _record.Drills += drills;
        _record.Dug.Add(IndexOf(place));
        if (place == Digging)
            _record.Digging = Record.Nothing;
        Save();
    }

    /// <summary>A commercial for him: the time flies.</summary>
    public void Hurry()
    {
        BeginDay();
        _record.Videos++;
        _record.VideoAt = clock.Now.Ticks;
        _record.Seconds -= Numbers.VideoSeconds;
        Save();
    }

    public void CountDrillVideo()
    {
        BeginDay();
        _record.DrillVideos++;
        Save();
    }

    /// <summary>What is still to be done takes half as long from now on.</summary>
    public void GetPass()
    {
        if (HasPass)
            return;
        if (Digging is { } place)
            _record.Seconds -= Left.TotalSeconds * (1 - this[place].EasyWork.Seconds / (double)this[place].Work.Seconds);
        _record.HasPass = true;
        Save();
    }

    public void Leave()
    {
        (_record.Number, _record.Drills) = (_record.Number + 1, 0);
        _record.Dug.Clear();
        Save();
    }

    /// <summary>The mine as it is left, for the log of events.</summary>
    public IEnumerable<(string, object?)> Describe() => [("level", Plan.Number), ("drill_bit_count", _record.Drills), ("cell_count", _record.Dug.Count)];

    /// <summary>For the log of events.</summary>
    public IEnumerable<(string, object?)> Describe(Cell place) =>
    [
        ("type", place == Field.Last ? "final" : this[place].NeedsPass ? "vip" : this[place].Prize is null ? "common" : "reward"), ("step_number", _record.Dug.Count),
        ("end_timestamp", new DateTimeOffset(clock.Now + Left).ToUnixTimeSeconds()), ("drill_bit_count", _record.Drills), ("status", HasPass ? "golden_pass" : "regular"), ("level", Plan.Number),
    ];

    void BeginDay()
    {
        if (!IsToday)
            (_record.Day, _record.Videos, _record.DrillVideos) = (Today, 0, 0);
    }

    void Save()
    {
        PrefsManager.SetRecord(GoldRushKeys.Mine, _record);
        _number.Value = _record.Number;
    }

    int IndexOf(Cell place) => Math.Min(place.Y * Plan.Columns + place.X, Plan.Blocks.Count - 1);
    Cell PlaceOf(int index) => new(index % Plan.Columns, index / Plan.Columns);

    static TimeSpan Later(TimeSpan left) => left > TimeSpan.Zero ? left : TimeSpan.Zero;

    /// <summary>Times in ticks. Blocks are counted row by row.</summary>
    sealed class Record
    {
        public const int Nothing = -1;

        /// <summary>The mines are the game's own, also when a server sends others.</summary>
        public bool IsOwn;

        /// <summary>Mines that he has left behind.</summary>
        public int Number;

        /// <summary>In the order in which he dug them.</summary>
        public List<int> Dug = [];

        /// <summary>Spent in this mine.</summary>
        public int Drills;

        public int Digging = Nothing;
        public bool IsNew => this is { Dug: [], Digging: Nothing };

        public long Begun;
        public double Seconds;
        public bool HasPass;

        /// <summary>What stones hold is drawn from it. 0 in a run that began before they were surprises.</summary>
        public int Luck;

        /// <summary>Since when he has been there.</summary>
        public long Since;

        /// <summary>The player's day, and the commercials that he has watched on it: for time, and for drills.</summary>
        public long Day;
        public int Videos, DrillVideos;
        public long VideoAt;
    }
}

/// <summary>Why the player is called to the mine.</summary>
public enum MineCall
{
    None,

    /// <summary>Clem is through with his block.</summary>
    TakeOut,

    /// <summary>He has nothing to do.</summary>
    Dig, GoDown,

    /// <summary>What is left is behind golden frames.</summary>
    BuyPass,
}
