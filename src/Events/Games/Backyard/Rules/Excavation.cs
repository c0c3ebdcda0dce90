using R3;

namespace Events;

/// <summary>The state of the garden: which bed the player digs, what lies in it, and what covers it. Callers save each change together with its price.</summary>
public sealed class Excavation
{
    const int Version = 1;

    readonly Func<VictorBalanceConfig> _load;
    readonly ReactiveProperty<int> _chests = new();
    DigLevelSavedData _saved = PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey);
    VictorBalanceConfig? _numbers;

    /// <param name="load">Loads the numbers of the last run that has begun.</param>
    public Excavation(Func<VictorBalanceConfig> load)
    {
        _load = load;
        // Players who have never been there don't need the numbers.
        if (_saved._allSavedData is not [])
            Count();
    }

    public VictorBalanceConfig Numbers => _numbers ??= _load();

    /// <summary>How many of Victor's chests the player has opened in this run.</summary>
    public ReadOnlyReactiveProperty<int> Chests => _chests;

    /// <summary>How often the player has emptied the shelf with all chests.</summary>
    public int Stage => Math.Min(Chests.CurrentValue / VictorBalanceConfig.OnShelf, Numbers.Stages - 1);

    /// <summary>All beds are done.</summary>
    public bool IsOver => _saved._orderCompleted;

    /// <summary>It is the first bed of the run.</summary>
    public bool IsFirst => Number == 0;

    /// <summary>The player has seen the landing of this bed's chest.</summary>
    public bool IsSeen => _saved._animatedStart;

    /// <summary>How many hits the player has made in this bed.</summary>
    public int Hits => _saved._allSavedData.Sum(entry => entry._cellMaxHp.Sum() - entry._cellStatuses.Sum(GetHitsLeft));

    /// <summary>Nobody has dug in this bed yet.</summary>
    public bool IsNew => Hits == 0;

    /// <summary>The player's bed, or the last one when all are done.</summary>
    public DiggingLevelConfig Level => Numbers.Levels[Math.Min(Number, Numbers.Levels.Count - 1)];

    public BackyardField Field => new(Level.FieldSize, [.. Treasures.Select(treasure => treasure.Lying)],
        _saved._allSavedData.SelectMany(entry => entry._cells.Select((cell, index) => (cell, Cover: GetCover(entry, index))))
            .ToDictionary(cell => new Cell(cell.cell.x, cell.cell.y), cell => cell.Cover));

    /// <summary>All things of the bed, including those that were found.</summary>
    public IEnumerable<(BuriedRelic Lying, Treasure What)> Treasures => IsOver ? [] :
        from pair in Level.Items.Zip(_saved._allSavedData)
        where pair.Second._cells.Count > 0
        select (new BuriedRelic(pair.First.Relic, GetPlace(pair.Second)), pair.First);

    /// <summary>The bed's number among all beds, from 0; past the last one when all are done.</summary>
    int Number => IsOver ? Numbers.Levels.Count : Numbers.Find((DiggingModeType)_saved._mode, _saved._levelIndex);

    /// <summary>Lays the first bed of a new run.</summary>
    public void Begin()
    {
        _numbers = null;
        Lay(0);
    }

    /// <summary>Reads the save anew, since a run is on again that was on before.</summary>
    public void Return()
    {
        (_saved, _numbers) = (PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey), null);
        Count();
    }

    /// <summary>Lays the bed anew if the save doesn't describe it, or doesn't fit the numbers any more.</summary>
    public void Check()
    {
        if (!IsOver && !IsWhole())
            Lay(Number < Numbers.Levels.Count ? Number : Math.Clamp(_saved._levelIndex, 0, Numbers.Levels.Count - 1));
    }

    /// <summary>Makes one hit. If that finishes the bed, the player also gets what is left in it, and the next bed is laid.</summary>
    /// <returns>Null where there is nothing left to hit.</returns>
    public Hit? Strike(Cell cell)
    {
        var (level, stage, before) = (Level, Stage, Field);
        if (before[cell] == Turf.Dug)
            return null;
        var covered = Treasures.Where(treasure => !before.IsFree(treasure.Lying)).ToList();
        Uncover(cell);
        var after = Field;
        var found = covered.Where(treasure => after.IsFree(treasure.Lying)).ToList();
        var rest = covered.Except(found).ToList();
        var hit = new Hit(cell, after, found, [])
        {
            Before = before[cell], Stage = stage, Number = Hits,
            Below = covered.Where(treasure => treasure.Lying.Place.Cells.Contains(cell)).Select(treasure => treasure as (BuriedRelic, Treasure)?).FirstOrDefault(),
        };
        if (rest.Exists(treasure => level.IsWanted(treasure.What)))
            return hit;
        GoOn();
        return hit with { Rest = rest, Done = level };
    }

    /// <summary>Where a sensible player digs next: at a thing that can be seen, or else in the middle of what is covered.</summary>
    public Cell? Guess()
    {
        var field = Field;
        var shown = Treasures.Select(treasure => treasure.Lying.Place.Cells).Where(cells => cells.Any(cell => field[cell] == Turf.Dug)).SelectMany(cells => cells);
        return shown.Concat(field.FromMiddle).Where(cell => field[cell] != Turf.Dug).Cast<Cell?>().FirstOrDefault();
    }

    /// <summary>Where a first hit shows a needed thing: a grass cell over the smallest one.</summary>
    public Cell FindFirst()
    {
        var field = Field;
        return Treasures.OrderByDescending(treasure => Level.IsWanted(treasure.What)).ThenBy(treasure => treasure.Lying.Place.Cells.Count())
            .SelectMany(treasure => treasure.Lying.Place.Cells).Where(cell => field[cell] == Turf.Grass).Concat(field.FromMiddle).First();
    }

    /// <summary>The bed is done: lays the next one.</summary>
    public void GoOn()
    {
        if (Number + 1 < Numbers.Levels.Count)
        {
            Lay(Number + 1);
            return;
        }
        foreach (var entry in _saved._allSavedData)
            entry._cellStatuses = [.. entry._cellStatuses.Select(_ => 1)];
        _saved._orderCompleted = true;
        Save();
    }

    public void MarkSeen()
    {
        _saved._animatedStart = true;
        Save();
    }

    /// <returns>False when this bed's start was noted before.</returns>
    public bool TryMarkStart()
    {
        if (_saved._pingedStart)
            return false;
        _saved._pingedStart = true;
        Save();
        return true;
    }

    void Uncover(Cell cell)
    {
        foreach (var entry in _saved._allSavedData)
            if (entry._cells.FindIndex(other => (other.x, other.y) == (cell.X, cell.Y)) is var index and >= 0)
                entry._cellStatuses[index]++;
        Save();
    }

    void Lay(int number)
    {
        var level = Numbers.Levels[number];
        _saved = new() { _levelIndex = Numbers.GetNumber(number), _mode = (int)level.Mode, _version = Version, _allSavedData = FieldMaker.Make(level) };
        Save();
    }

    /// <summary>Whether the save has each cell once, and a place for each thing.</summary>
    bool IsWhole() => _saved._version == Version && Number < Numbers.Levels.Count && _saved._allSavedData is { } entries
        && entries.Count - Level.Items.Count is 0 or 1
        && entries.TrueForAll(entry => entry._cells.Count == entry._cellStatuses.Count && entry._cells.Count == entry._cellMaxHp.Count)
        && entries.SelectMany(entry => entry._cells).Distinct().Count(cell => cell.x >= 0 && cell.y >= 0 && cell.x < Level.FieldSize && cell.y < Level.FieldSize) == Level.FieldSize * Level.FieldSize
        && entries.Sum(entry => entry._cells.Count) == Level.FieldSize * Level.FieldSize;

    void Save()
    {
        PrefsManager.SetRecord(PrefKeys.DigLevelDataKey, _saved);
        Count();
    }

    void Count() => _chests.Value = Numbers.CountChests(Number);

    static Turf GetCover(DiggingRewardSavedData entry, int cell) => (GetHitsLeft(entry._cellStatuses[cell]), entry._cellMaxHp[cell]) switch
    {
        ( < 1, _) => Turf.Dug,
        (_, < 2) => Turf.Grass,
        var (left, all) => left < all ? Turf.CrackedStone : Turf.Stone,
    };

    static int GetHitsLeft(int status) => 1 - status;

    static Placement GetPlace(DiggingRewardSavedData entry) => new(
        new(entry._cells.Min(cell => cell.x), entry._cells.Min(cell => cell.y)),
        entry._rotated ? new(entry._sizeY, entry._sizeX) : new(entry._sizeX, entry._sizeY), entry._rotated);
}

/// <summary>The result of a hit.</summary>
/// <param name="Field">The bed after the hit.</param>
/// <param name="Found">The things that the hit has freed.</param>
/// <param name="Rest">If the bed is finished, what was left in it.</param>
public sealed record Hit(Cell Cell, BackyardField Field, IReadOnlyList<(BuriedRelic Lying, Treasure What)> Found, IReadOnlyList<(BuriedRelic Lying, Treasure What)> Rest)
{
    /// <summary>What covered the cell before the hit.</summary>
    public Turf Before { get; init; }

    /// <summary>The number of the hit in this bed, from 1.</summary>
    public int Number { get; init; }

    public int Stage { get; init; }

    /// <summary>The thing below the cell, if there is one.</summary>
    public (BuriedRelic Lying, Treasure What)? Below { get; init; }

    /// <summary>The bed, if the hit has finished it.</summary>
    public DiggingLevelConfig? Done { get; init; }

    public IReadOnlyList<Reward> Prizes =>
        [.. Found.Concat(Rest).Select(treasure => treasure.What.Reward).Concat(Done?.MainReward is { } chest ? [chest] : []).Select(prize => prize.Type == RewardType.Chest ? OfStage(prize) : prize)];

    Reward OfStage(Reward chest) => new(chest.ID, chest.Type, chest.Amount, chest.Source, new Dictionary<string, int> { [LootBoxProvider.OverrideGivenLevel] = Stage });
}
