namespace Events;

/// <summary>All that is shown on the board and beside its roads when the page opens.</summary>
/// <param name="Stops">The stops, clockwise from the far left corner.</param>
/// <param name="Chests">All chests. The last one is the grand prize.</param>
public sealed record BoardGameTable(IReadOnlyList<BoardStop> Stops, IReadOnlyList<RoadChest> Chests, BoardRoads Roads)
{
    /// <summary>The number of the stop on which the car stands.</summary>
    public int Car { get; init; }

    /// <summary>The multiplier that was collected since the last miles; 0: none.</summary>
    public int Multiplier { get; init; }

    public SeasonType Season { get; init; }

    public required PersonLook Player { get; init; }
}

/// <param name="HoldsMiles">Whether the stop gives miles. The others add to the multiplier.</param>
public sealed record BoardStop(StopColor Color, int Value, bool HoldsMiles)
{
    public string Text => HoldsMiles ? $"{Value}" : $"x{Value}";
}

/// <param name="Number">The chest's number in the run.</param>
/// <param name="Pieces">How many pieces of road it takes to open it.</param>
public sealed record RoadChest(int Number, int Pieces, ChestModel Model, bool IsOpened = false);
