using R3;

namespace Events;

/// <summary>
/// The garden as the player has it: which bed he digs, what lies in it, and what covers it. Whoever changes it saves that together with the price.
/// </summary>
public sealed class Excavation
{
    const int Version = 1;

    readonly ReactiveProperty<int> _chests = new();
    DigLevelSavedData _saved = PrefsManager.GetRecord<DigLevelSavedData>(PrefKeys.DigLevelDataKey);

    public Excavation()
    {
        // Who has never been there doesn't need its numbers.
        if (_saved._allSavedData is not [])
            Count();
    }

    public VictorBalanceConfig Numbers => field ??= VictorBalanceConfig.Load();

    /// <summary>Of Victor's, that the player has opened in this run.</summary>
    public ReadOnlyReactiveProperty<int> Chests => _chests;

    /// <summary>There is nothing left to dig.</summary>
    public bool IsOver => _saved._orderCompleted;

    /// <summary>The player has seen how the chest of this bed came.</summary>
    public bool IsSeen => _saved._animatedStart;

    /// <summary>Nobody has dug in this bed yet.</summary>
    public bool IsNew => _saved._allSavedData.TrueForAll(entry => entry._cellStatuses.Zip(entry._cellMaxHp).All(cell => GetHitsLeft(cell.First) == cell.Second));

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
    public void Begin() => Lay(0);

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
        var (level, before) = (Level, Field);
        if (before[cell] == Turf.Dug)
            return null;
        var covered = Treasures.Where(treasure => !before.IsFree(treasure.Lying)).ToList();
        Uncover(cell);
        var after = Field;
        var found = covered.Where(treasure => after.IsFree(treasure.Lying)).ToList();
        var rest = covered.Except(found).ToList();
        if (rest.Exists(treasure => level.IsWanted(treasure.What)))
            return new(cell, after, found, []) { IsNear = covered.Exists(treasure => treasure.Lying.Place.Cells.Contains(cell)) };
        GoOn();
        return new(cell, after, found, rest) { Done = level };
    }

    /// <summary>Where a sensible player goes on: at what shows itself, else in the middle of what is still covered.</summary>
    public Cell? Guess()
    {
        var field = Field;
        var shown = Treasures.Select(treasure => treasure.Lying.Place.Cells).Where(cells => cells.Any(cell => field[cell] == Turf.Dug)).SelectMany(cells => cells);
        return shown.Concat(field.FromMiddle).Where(cell => field[cell] != Turf.Dug).Cast<Cell?>().FirstOrDefault();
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
    /// <summary>Something lies below.</summary>
    public bool IsNear { get; init; }

    /// <summary>The bed that is done now, if it is.</summary>
    public DiggingLevelConfig? Done { get; init; }

    public IReadOnlyList<Reward> Prizes => [.. Found.Concat(Rest).Select(treasure => treasure.What.Reward), .. Done?.MainReward is { } chest ? new[] { chest } : []];
}
