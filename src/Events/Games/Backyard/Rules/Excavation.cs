using R3;

namespace Events;

/// <summary>
/// The garden as the player has it: which bed he digs, what lies in it, and what covers it. Whoever changes it saves that together with the price.
/// </summary>
public sealed class Excavation
{
    const int Version = 1;

    readonly Func<VictorBalanceConfig> _load;
    readonly ReactiveProperty<int> _chests = new();
    DigLevelSavedData _saved = PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey);
    VictorBalanceConfig? _numbers;

    /// <param name="load">Gets the numbers of the last run that has begun.</param>
    public Excavation(Func<VictorBalanceConfig> load)
    {
        _load = load;
        // Who has never been there doesn't need its numbers.
        if (_saved._allSavedData is not [])
            Count();
    }

    public VictorBalanceConfig Numbers => _numbers ??= _load();

    /// <summary>Of Victor's, that the player has opened in this run.</summary>
    public ReadOnlyReactiveProperty<int> Chests => _chests;

    /// <summary>How often he has emptied the shelf with all of them.</summary>
    public int Stage => Math.Min(Chests.CurrentValue / VictorBalanceConfig.OnShelf, Numbers.Stages - 1);

    /// <summary>There is nothing left to dig.</summary>
    public bool IsOver => _saved._orderCompleted;

    /// <summary>The player has seen how the chest of this bed came.</summary>
    public bool IsSeen => _saved._animatedStart;

    /// <summary>Of his spade, in this bed.</summary>
    public int Hits => _saved._allSavedData.Sum(entry => entry._cellMaxHp.Sum() - entry._cellStatuses.Sum(GetHitsLeft));

    /// <summary>Nobody has dug in this bed yet.</summary>
    public bool IsNew => Hits == 0;

    /// <summary>The bed, or the last one once all are done.</summary>
    public DiggingLevelConfig Level => Numbers.Levels[Math.Min(Number, Numbers.Levels.Count - 1)];

    public BackyardField Field => new(Level.FieldSize, [.. Treasures.Select(treasure => treasure.Lying)],
        _saved._allSavedData.SelectMany(entry => entry._cells.Select((cell, index) => (cell, Cover: GetCover(entry, index)))).ToDictionary(cell => new Cell(cell.cell.x, cell.cell.y), cell => cell.Cover));

    /// <summary>All that lies in the bed, or lay there.</summary>
    public IEnumerable<(BuriedRelic Lying, Treasure What)> Treasures => IsOver ? [] :
        from pair in Level.Items.Zip(_saved._allSavedData)
        where pair.Second._cells.Count > 0
        select (new BuriedRelic(pair.First.Relic, GetPlace(pair.Second)), pair.First);

    /// <summary>Among all beds, from 0; past the last one when all are done.</summary>
    int Number => IsOver ? Numbers.Levels.Count : Numbers.Find((DiggingModeType)_saved._mode, _saved._levelIndex);

    /// <summary>A new run begins with the first bed.</summary>
    public void Begin()
    {
        _numbers = null;
        Lay(0);
    }

    /// <summary>The run that was on before is on again.</summary>
    public void Return()
    {
        (_saved, _numbers) = (PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey), null);
        Count();
    }

    /// <summary>Makes the bed anew that the save doesn't know, or no longer fits.</summary>
    public void Check()
    {
        if (!IsOver && !IsWhole())
            Lay(Number < Numbers.Levels.Count ? Number : Math.Clamp(_saved._levelIndex, 0, Numbers.Levels.Count - 1));
    }

    /// <summary>One hit. Whoever has found all that was asked for gets the rest of it, too, and the next bed is there.</summary>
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
            Before = before[cell], Stage = stage, Number = Hits, Below = covered.Where(treasure => treasure.Lying.Place.Cells.Contains(cell)).Select(treasure => treasure as (BuriedRelic, Treasure)?).FirstOrDefault(),
        };
        if (rest.Exists(treasure => level.IsWanted(treasure.What)))
            return hit;
        GoOn();
        return hit with { Rest = rest, Done = level };
    }

    /// <summary>Where a sensible player goes on: at what shows itself, else in the middle of what is still covered.</summary>
    public Cell? Guess()
    {
        var field = Field;
        var shown = Treasures.Select(treasure => treasure.Lying.Place.Cells).Where(cells => cells.Any(cell => field[cell] == Turf.Dug)).SelectMany(cells => cells);
        return shown.Concat(field.FromMiddle).Where(cell => field[cell] != Turf.Dug).Cast<Cell?>().FirstOrDefault();
    }

    /// <summary>Where the first hit in this bed shows something that is asked for: all of the smallest one, if no stone lies on it.</summary>
    public Cell FindFirst()
    {
        var field = Field;
        return Treasures.OrderByDescending(treasure => Level.IsWanted(treasure.What)).ThenBy(treasure => treasure.Lying.Place.Cells.Count())
            .SelectMany(treasure => treasure.Lying.Place.Cells).Where(cell => field[cell] == Turf.Grass).Concat(field.FromMiddle).First();
    }

    /// <summary>He is done here.</summary>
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

    /// <returns>False when it was noted before that he digs here.</returns>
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

    /// <summary>Each cell is there once, and each thing has its place.</summary>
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

/// <summary>What a hit has brought.</summary>
/// <param name="Field">As it leaves the bed.</param>
/// <param name="Found">Nothing covers it any more.</param>
/// <param name="Rest">What is given to who has found all that was asked for.</param>
public sealed record Hit(Cell Cell, BackyardField Field, IReadOnlyList<(BuriedRelic Lying, Treasure What)> Found, IReadOnlyList<(BuriedRelic Lying, Treasure What)> Rest)
{
    /// <summary>What covered the cell.</summary>
    public Turf Before { get; init; }

    /// <summary>How many there were in this bed, with this one.</summary>
    public int Number { get; init; }

    public int Stage { get; init; }

    /// <summary>What lies there, or lay there.</summary>
    public (BuriedRelic Lying, Treasure What)? Below { get; init; }

    /// <summary>The bed that is done now, if it is.</summary>
    public DiggingLevelConfig? Done { get; init; }

    public IReadOnlyList<Reward> Prizes =>
        [.. Found.Concat(Rest).Select(treasure => treasure.What.Reward).Concat(Done?.MainReward is { } chest ? [chest] : []).Select(prize => prize.Type == RewardType.Chest ? OfStage(prize) : prize)];

    Reward OfStage(Reward chest) => new(chest.ID, chest.Type, chest.Amount, chest.Source, new Dictionary<string, int> { [LootBoxProvider.OverrideGivenLevel] = Stage });
}
