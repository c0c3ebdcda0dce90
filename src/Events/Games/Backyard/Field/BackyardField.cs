namespace Events;

/// <summary>What covers a cell of the bed. Stone takes two hits.</summary>
public enum Turf { Grass, Stone, CrackedStone, Dug }

/// <summary>Something that lies in the ground, and where.</summary>
public sealed record BuriedRelic(Relic Relic, Placement Place);

/// <summary>A bed of Victor's garden: what lies in it, and what covers it.</summary>
/// <param name="Side">Cells along each edge, from 3 to 6. They are counted from the left, and from the player to the house.</param>
/// <param name="Covers">What covers the cells. Those that aren't named are grass.</param>
public sealed record BackyardField(int Side, IReadOnlyList<BuriedRelic> Buried, IReadOnlyDictionary<Cell, Turf> Covers)
{
    public Turf this[Cell cell] => Covers.GetValueOrDefault(cell);

    public IEnumerable<Cell> Cells => new Placement(default, new(Side, Side), IsTurned: false).Cells;

    /// <summary>All cells, those in the middle first.</summary>
    public IEnumerable<Cell> FromMiddle => Cells.OrderBy(cell => Math.Abs(cell.X * 2 - Side + 1) + Math.Abs(cell.Y * 2 - Side + 1));

    /// <summary>Whether the player has dug up all cells of a thing.</summary>
    public bool IsFree(BuriedRelic buried) => buried.Place.Cells.All(cell => this[cell] == Turf.Dug);

    public BackyardField With(Cell cell, Turf cover) => this with { Covers = new Dictionary<Cell, Turf>(Covers) { [cell] = cover } };
}
