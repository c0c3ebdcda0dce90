using R3;

namespace Events;

/// <summary>
/// The state of the mine: how far the player has come, what the miner is digging, and what it takes to dig the next block. Callers save each change
/// together with its price.
/// </summary>
sealed class GoldMine(MRemoteConfig remote, FairClock clock)
{
    static readonly Cell Ground = new(0, -1);
    static readonly TimeSpan Welcome = TimeSpan.FromMinutes(10);

    readonly ReactiveProperty<int> _number = new(PrefsManager.GetRecord<Record>(GoldRushKeys.Mine).Number);
    Record _record = PrefsManager.GetRecord<Record>(GoldRushKeys.Mine);
    RemoteGoldRushBalanceConfig? _numbers;
    MinePlan? _plan;

    /// <summary>When the work on the last opened block ended, for the event log.</summary>
    DateTime _end;

    /// <summary>The numbers of the last run that has begun.</summary>
    public RemoteGoldRushBalanceConfig Numbers => _numbers ??= Load(remote, RunningEvents.DocumentsOf(GoldRushGame.Definition));

    /// <summary>The numbers of the saved run. Once the player has dug in a mine, he goes on with the same.</summary>
    public static RemoteGoldRushBalanceConfig Load(MRemoteConfig remote, IReadOnlyList<string> balanceKeys)
    {
        var saved = PrefsManager.GetRecord<Record>(GoldRushKeys.Mine);
        return RemoteGoldRushBalanceConfig.Load(remote, balanceKeys, !saved.IsNew, saved.IsOwn);
    }

    /// <summary>How many mines the player has finished.</summary>
    public ReadOnlyReactiveProperty<int> Number => _number;

    public MinePlan Plan => _plan?.Number == _record.Number ? _plan : _plan = Numbers.GetMine(_record.Number);

    public MineField Field => Plan.Show(_record.Dug, HasPass);

    /// <summary>Where the miner was last: in a cell, or on the ground above.</summary>
    public Cell Miner => _record.Dug.Select(PlaceOf).LastOrDefault(place => place != Field.Last, Ground);

    public bool HasPass => _record.HasPass;

    /// <summary>The player hasn't dug in this mine.</summary>
    public bool IsNew => _record.IsNew;

    /// <summary>The player has opened a second block in this run.</summary>
    public bool IsWellBegun => _record is { Number: > 0 } or { Dug.Count: > 1 };

    /// <summary>The block that the miner is digging; null while he rests.</summary>
    public Cell? Digging => _record.Digging == Record.Nothing ? null : PlaceOf(_record.Digging);

    /// <summary>How long the miner still needs for his block.</summary>
    public TimeSpan Left => Digging is null ? default : clock.GetLeft(_record.Begun, _record.Seconds.ToLength());

    /// <summary>How long the miner has been through his block.</summary>
    public TimeSpan Rested => IsThrough ? clock.Now - End : default;

    /// <summary>How much of the block is done, from 0 to 1.</summary>
    public float Done => Digging is null ? 0 : 1 - (float)Math.Clamp(Left.TotalSeconds / Math.Max(1, WorkOf(Digging.Value).Seconds), 0, 1);

    /// <summary>The miner is through his block, and its contents can be taken.</summary>
    public bool IsThrough => Digging is not null && Left == default;

    /// <summary>The player has just got to know the mine, so nothing is offered for money yet, but the pass to whoever lacks drills.</summary>
    public bool IsFresh => _record.Since == 0 || clock.Now - clock.Correct(_record.Since) < Welcome;

    /// <summary>What the player could do in the mine now.</summary>
    public MineCall Call => Digging is not null ? IsThrough ? MineCall.TakeOut : MineCall.None
        : Leftovers > 0 ? MineCall.Dig
        : CanLeave ? MineCall.GoDown
        : HasLocked ? MineCall.BuyPass
        : MineCall.None;

    /// <summary>The last row is dug, and the player can go to the next mine.</summary>
    public bool CanLeave => Digging is null && Field[Field.Last].IsDug;

    /// <summary>How many blocks could still be dug in this mine.</summary>
    public int Leftovers
    {
        get
        {
            var mine = Field;
            return mine.Places.Count(place => MinePlan.CanDig(mine, place));
        }
    }

    /// <summary>Some blocks could only be dug with the golden pass.</summary>
    public bool HasLocked => NextLocked is not null;

    /// <summary>The block that could be dug next: the nearest to the last one. Those that need the golden pass come last.</summary>
    public Cell? Next => Find(Field) ?? NextLocked;

    Cell? NextLocked => HasPass ? null : Find(Plan.Show(_record.Dug, hasPass: true));

    /// <summary>How many commercials can still shorten the work on the miner's block.</summary>
    public int VideosLeft => Math.Max(0, Numbers.VideosABlock - _record.Videos);

    /// <summary>The time until a commercial can shorten the work again.</summary>
    public TimeSpan VideoPause => clock.GetLeft(_record.VideoAt, TimeSpan.FromSeconds(Numbers.VideoPause));

    /// <summary>How many drills the next commercial pays.</summary>
    public int DrillsForVideo => (int)Math.Round(
        Numbers.DrillsForVideos[Math.Min(IsToday ? _record.DrillVideos : 0, Numbers.DrillsForVideos.Count - 1)] * Numbers.GetDrillFactor(_record.Number));

    /// <summary>How many commercials will still pay drills today.</summary>
    public int DrillVideosLeft => Numbers.DrillsForVideos.Count - (IsToday ? _record.DrillVideos : 0);

    /// <summary>When the work on the miner's block ends.</summary>
    DateTime End => (clock.Correct(_record.Begun).Ticks + _record.Seconds.ToLength().Ticks).ToMoment();

    int DrillsToSave(double seconds) => 1 + (int)(seconds / Numbers.GetSecondsPerDrill(Plan.Number));

    bool IsToday => _record.Day == Today;
    long Today => clock.LocalNow.Date.Ticks;

    public MineBlock this[Cell place] => Plan.Blocks[IndexOf(place)];

    public DigWork WorkOf(Cell place) => HasPass ? this[place].EasyWork : this[place].Work;

    /// <summary>How many drills it takes to finish a block now. For the block that is being dug, it depends on the time left.</summary>
    public int PriceOf(Cell place) => place == Digging ? DrillsToSave(Left.TotalSeconds) : Math.Max(1, WorkOf(place).Drills);

    /// <summary>How many drills it takes to finish a block when the miner has just begun to dig it.</summary>
    public int PriceOfDig(Cell place) => DrillsToSave(WorkOf(place).Seconds);

    /// <summary>The block's number in the rules of offers, which count column by column, one mine after the other.</summary>
    public int NumberOf(Cell place) =>
        place.X * (Field.Last.Y + 1) + place.Y + Plan.Number % RemoteGoldRushBalanceConfig.MineCount * RemoteGoldRushBalanceConfig.MostPlaces;

    /// <summary>Begins a new run in the first mine.</summary>
    public void Begin()
    {
        (_record, _numbers, _plan) = (new() { IsOwn = !remote.GetBooleanValue("gold_rush_update") }, null, null);
        Save();
    }

    /// <summary>Reads the save anew, since a run is on again that was on before.</summary>
    public void Return()
    {
        (_record, _numbers, _plan) = (PrefsManager.GetRecord<Record>(GoldRushKeys.Mine), null, null);
        _number.Value = _record.Number;
    }

    /// <summary>Notes when the player was in the mine for the first time.</summary>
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
        (_record.Videos, _record.VideoAt) = (0, 0);
        Save();
    }

    /// <summary>Opens a block, so that its contents can be given to the player.</summary>
    /// <param name="drills">How many drills it took.</param>
    public void Open(Cell place, int drills = 0)
    {
        _end = IsThrough ? End : clock.Now;
        _record.Drills += drills;
        _record.Dug.Add(IndexOf(place));
        if (place == Digging)
            _record.Digging = Record.Nothing;
        Save();
    }

    /// <summary>Shortens the work on the miner's block, for a commercial. It doesn't end before now.</summary>
    public void Hurry()
    {
        _record.Videos++;
        _record.VideoAt = clock.Now.Ticks;
        _record.Seconds -= Math.Min(Numbers.VideoSeconds, Left.TotalSeconds);
        Save();
    }

    public void CountDrillVideo()
    {
        BeginDay();
        _record.DrillVideos++;
        Save();
    }

    /// <summary>Opens the golden frames. The miner's work takes only as long as if he had begun it with the pass.</summary>
    public void GetPass()
    {
        if (HasPass)
            return;
        if (Digging is { } place)
            _record.Seconds -= this[place].Work.Seconds - this[place].EasyWork.Seconds;
        _record.HasPass = true;
        Save();
    }

    public void Leave()
    {
        (_record.Number, _record.Drills) = (_record.Number + 1, 0);
        _record.Dug.Clear();
        Save();
    }

    /// <summary>The state of the mine, for the event log.</summary>
    public IEnumerable<(string, object?)> Describe() => [("level", Plan.Number), ("drill_bit_count", _record.Drills), ("cell_count", _record.Dug.Count)];

    /// <summary>The state of a block, for the event log.</summary>
    public IEnumerable<(string, object?)> Describe(Cell place) =>
    [
        ("type", place == Field.Last ? "final" : this[place].NeedsPass ? "vip" : this[place].Prize is null ? "common" : "reward"),
        ("step_number", _record.Dug.Count + (Field[place].IsDug ? 0 : 1)),
        ("end_timestamp", new DateTimeOffset(Field[place].IsDug ? _end : clock.Now + Left).ToUnixTimeSeconds()), ("drill_bit_count", _record.Drills), ("status", HasPass ? "golden_pass" : "regular"), ("level", Plan.Number),
    ];

    void BeginDay()
    {
        if (!IsToday)
            (_record.Day, _record.DrillVideos) = (Today, 0);
    }

    void Save()
    {
        PrefsManager.SetRecord(GoldRushKeys.Mine, _record);
        _number.Value = _record.Number;
    }

    /// <summary>Finds the nearest block that can be dug, from the last one on, or from the middle of the first row.</summary>
    Cell? Find(MineField mine)
    {
        var last = _record.Dug is [.., var dug] ? PlaceOf(dug) : new(mine.Columns / 2, 0);
        var (seen, waiting) = (new HashSet<Cell> { last }, new Queue<Cell>([last]));
        while (waiting.TryDequeue(out var here))
        {
            // The last row is a single block.
            if (MinePlan.CanDig(mine, here.Y == mine.Rows ? mine.Last : here))
                return here.Y == mine.Rows ? mine.Last : here;
            foreach (var next in new Cell[] { new(here.X, here.Y + 1), new(here.X + 1, here.Y), new(here.X - 1, here.Y), new(here.X, here.Y - 1) })
                if (next.X >= 0 && next.X < mine.Columns && next.Y >= 0 && next.Y <= mine.Rows && seen.Add(next))
                    waiting.Enqueue(next);
        }
        return null;
    }

    int IndexOf(Cell place) => Math.Min(place.Y * Plan.Columns + place.X, Plan.Blocks.Count - 1);
    Cell PlaceOf(int index) => new(index % Plan.Columns, index / Plan.Columns);

    /// <summary>The saved state. Times are in ticks, and blocks are counted row by row.</summary>
    sealed class Record
    {
        public const int Nothing = -1;

        /// <summary>The run is played in the mines that came with the game, even if a server sends others.</summary>
        public bool IsOwn;

        /// <summary>How many mines the player has finished.</summary>
        public int Number;

        /// <summary>The blocks that were dug, in that order.</summary>
        public List<int> Dug = [];

        /// <summary>How many drills the player has spent in this mine.</summary>
        public int Drills;

        public int Digging = Nothing;
        public bool IsNew => this is { Dug: [], Digging: Nothing };

        public long Begun;
        public double Seconds;
        public bool HasPass;

        /// <summary>When the player was there for the first time.</summary>
        public long Since;

        /// <summary>How many commercials have shortened the work on the miner's block, and when the last one did.</summary>
        public int Videos;
        public long VideoAt;

        /// <summary>The day of the last commercials for drills, and how many there were on it.</summary>
        public long Day;
        public int DrillVideos;
    }
}

/// <summary>What the player can do in the mine.</summary>
public enum MineCall
{
    None,

    /// <summary>Take what was in the miner's block.</summary>
    TakeOut,

    /// <summary>Send the miner to the next block, or to the next mine.</summary>
    Dig, GoDown,

    /// <summary>Buy the golden pass, since all other blocks are dug.</summary>
    BuyPass,
}
