namespace Events;

/// <summary>A cell of a grid, or the size of a piece in cells.</summary>
public readonly record struct Cell(int X, int Y)
{
    public int Area => X * Y;
    public Cell Turned => new(Y, X);

    // The default text of a record would name Turned, whose text would name Turned in turn, without an end.
    public override string ToString() => $"{X}, {Y}";
}

/// <summary>Where a piece lies in a grid: its lowest cell, and its size as it lies there.</summary>
public sealed record Placement(Cell Pivot, Cell Size, bool IsTurned)
{
    public IEnumerable<Cell> Cells =>
        from x in Enumerable.Range(Pivot.X, Size.X) from y in Enumerable.Range(Pivot.Y, Size.Y) select new Cell(x, y);
}
