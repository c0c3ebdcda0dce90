namespace Events;

/// <summary>Lays a bed: puts its things at random places, and stones over some cells.</summary>
static class FieldMaker
{
    const int Plain = 1, Strong = 2;

    /// <returns>An entry for each thing in the level's order, and one for all cells with nothing below.</returns>
    public static List<DiggingRewardSavedData> Make(DiggingLevelConfig level)
    {
        var field = new Cell(level.FieldSize, level.FieldSize);
        var hits = new Queue<int>(Shuffled([.. Enumerable.Range(0, field.Area).Select(cell => cell < level.StrongCellAmount ? Strong : Plain)]));
        var places = GridPacker.Pack(field, [.. level.Items.Select(item => item.Relic.Size)]);
        // A thing that doesn't fit keeps an empty entry, since entries are matched with rewards by their order.
        var entries = level.Items.Zip(places, (item, place) => Cover(place?.Cells ?? [], item.Relic.Size, place?.IsTurned ?? false, hits)).ToList();
        var rest = new Placement(default, field, IsTurned: false).Cells.Except(places.SelectMany(place => place?.Cells ?? [])).ToList();
        if (rest is not [])
            entries.Add(Cover(rest, new(1, 1), isTurned: false, hits));
        return entries;
    }

    static DiggingRewardSavedData Cover(IEnumerable<Cell> cells, Cell size, bool isTurned, Queue<int> hits)
    {
        var entry = new DiggingRewardSavedData { _cells = [.. cells.Select(cell => new DigCell { x = cell.X, y = cell.Y })], _sizeX = size.X, _sizeY = size.Y, _rotated = isTurned };
        entry._cellMaxHp = [.. entry._cells.Select(_ => hits.Dequeue())];
        entry._cellStatuses = [.. entry._cellMaxHp.Select(hits => 1 - hits)];
        return entry;
    }

    static List<int> Shuffled(List<int> hits)
    {
        hits.Shuffle();
        return hits;
    }
}
