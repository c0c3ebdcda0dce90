namespace Events;

/// <summary>All that lies on the board and beside its roads when the page opens.</summary>
/// <param name="Stops">Clockwise from the far left corner.</param>
/// <param name="Chests">Those that are shown. The last one is the grand prize.</param>
public sealed record BoardGameTable(IReadOnlyList<BoardStop> Stops, IReadOnlyList<RoadChest> Chests, BoardRoads Roads)
{
    /// <summary>The stop on which the car stands.</summary>
    public int Car { get; init; }

    /// <summary>What has been collected since the last miles. None: 0.</summary>
    public int Multiplier { get; init; }

    public SeasonType Season { get; init; }

    public required PersonLook Player { get; init; }
}

/// <param name="HoldsMiles">The others multiply.</param>
public sealed record BoardStop(StopColor Color, int Value, bool HoldsMiles)
{
    public string Text => HoldsMiles ? $"{Value}" : $"x{Value}";
}

/// <param name="Number">Among all of the run.</param>
/// <param name="Pieces">So many pieces of road have to stand, and it can be opened.</param>
public sealed record RoadChest(int Number, int Pieces, ChestModel Model, bool IsOpened = false);
