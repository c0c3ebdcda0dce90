namespace Events;

/// <summary>Finds the miner's way through the cells that were dug.</summary>
static class MineWays
{
    /// <summary>Whether a ladder leads up from a cell. Rooms that are joined below the ground share one.</summary>
    public static bool HasLadder(this MineField field, Cell below)
    {
        Cell above = below with { Y = below.Y - 1 }, left = below with { X = below.X - 1 };
        return below.Y < field.Rows && field.IsOpen(below) && field.IsOpen(above) && (below.Y > 0 || !field.IsOpen(left));
    }

    /// <summary>The way to a cell from which a block can be dug, from the first cell to the last. Empty when there is none.</summary>
    public static IReadOnlyList<Cell> WayTo(this MineField field, Cell from, Cell block)
    {
        var cameFrom = new Dictionary<Cell, Cell> { [from] = from };
        var waiting = new Queue<Cell>([from]);
        while (waiting.TryDequeue(out var here))
            foreach (var next in field.Neighbours(here))
                if (cameFrom.TryAdd(next, here))
                    waiting.Enqueue(next);
        // Cells are found in the order of their distance, so the first is the nearest.
        var above = cameFrom.Keys.Where(place => place.Y == field.Rows - 1);
        var places = block.Y == field.Rows ? above : Around(block).Where(cameFrom.ContainsKey);
        return places.Select(place => Trace(cameFrom, place)).FirstOrDefault([]);
    }

    /// <summary>The cells from which a block can be dug. Those at its sides come first.</summary>
    static IEnumerable<Cell> Around(Cell block) =>
        [block with { X = block.X - 1 }, block with { X = block.X + 1 }, block with { Y = block.Y - 1 }, block with { Y = block.Y + 1 }];

    static IEnumerable<Cell> Neighbours(this MineField field, Cell here)
    {
        Cell left = here with { X = here.X - 1 }, right = here with { X = here.X + 1 }, below = here with { Y = here.Y + 1 };
        if (field.IsOpen(left))
            yield return left;
        if (field.IsOpen(right))
            yield return right;
        if (field.HasLadder(here) && here.Y >= 0)
            yield return here with { Y = here.Y - 1 };
        if (field.HasLadder(below))
            yield return below;
    }

    static List<Cell> Trace(Dictionary<Cell, Cell> cameFrom, Cell end)
    {
        List<Cell> way = [end];
        while (cameFrom[way[0]] != way[0])
            way.Insert(0, cameFrom[way[0]]);
        return way;
    }
}
