namespace Events;

/// <summary>A mine as it stands.</summary>
/// <param name="Cells">Row by row from above. The last one is a row of its own, in which somebody lies.</param>
/// <param name="Number">Counts the mines: in each lies another one.</param>
public sealed record MineField(int Columns, IReadOnlyList<MineCell> Cells, int Number = 0)
{
    /// <summary>Above the last one.</summary>
    public int Rows => (Cells.Count - 1) / Columns;

    public Cell Last => new(0, Rows);

    public MineCell this[Cell place] => Cells[IndexOf(place)];

    public IEnumerable<Cell> Places => Enumerable.Range(0, Cells.Count).Select(index => new Cell(index % Columns, index / Columns));

    /// <summary>Whether somebody can be there. The ground above the mine is open, too.</summary>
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
