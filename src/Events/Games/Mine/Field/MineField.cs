namespace Events;

/// <summary>The state of a mine.</summary>
/// <param name="Cells">Row by row from above. The last row is a single wide cell, with a fossil.</param>
/// <param name="Number">The mine's number in the run. Each has another fossil.</param>
public sealed record MineField(int Columns, IReadOnlyList<MineCell> Cells, int Number = 0)
{
    /// <summary>The number of rows above the last one.</summary>
    public int Rows => (Cells.Count - 1) / Columns;

    public Cell Last => new(0, Rows);

    public MineCell this[Cell place] => Cells[IndexOf(place)];

    public IEnumerable<Cell> Places => Enumerable.Range(0, Cells.Count).Select(index => new Cell(index % Columns, index / Columns));

    /// <summary>Whether the miner can be in a cell. The ground above the mine is open, too.</summary>
    public bool IsOpen(Cell place) =>
        place.X >= 0 && place.X < Columns && place.Y >= -1 && place.Y <= Rows && (place.Y < 0 || this[place].IsDug);

    public MineField Dig(Cell place)
    {
        var cells = Cells.ToArray();
        cells[IndexOf(place)] = this[place] with { IsDug = true };
        return this with { Cells = cells };
    }

    int IndexOf(Cell place) => place.Y >= Rows ? Cells.Count - 1 : place.Y * Columns + place.X;
}
