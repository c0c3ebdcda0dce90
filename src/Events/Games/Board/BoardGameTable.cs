namespace Events;

/// <summary>All that lies on the board and beside its road when the page opens.</summary>
/// <param name="Stops">Clockwise from the far left corner.</param>
/// <param name="Chests">In the order of the road. It ends at the last one.</param>
public sealed record BoardGameTable(IReadOnlyList<BoardStop> Stops, IReadOnlyList<RoadChest> Chests)
{
    /// <summary>The stop on which the car stands.</summary>
    public int Car { get; init; }

    /// <summary>What has been collected since the last miles. None: 0.</summary>
    public int Multiplier { get; init; }

    public SeasonType Season { get; init; }

    /// <summary>That are open side by side. Empty: there is one.</summary>
    public IReadOnlyList<BoardRoad> Roads { get; init; } = [];

    /// <summary>The road that this board builds.</summary>
    public int Played { get; init; }

    public required RoadBuilder Player { get; init; }

    /// <summary>None has been found yet.</summary>
    public RoadBuilder? Partner { get; init; }
}

/// <param name="HoldsMiles">The others multiply.</param>
public sealed record BoardStop(StopColor Color, int Value, bool HoldsMiles)
{
    public string Text => HoldsMiles ? $"{Value}" : $"x{Value}";
}

/// <param name="Miles">After so many of them, it can be opened.</param>
public sealed record RoadChest(int Miles, ChestModel Model, bool IsOpened = false);

/// <summary>Somebody who pays for the road.</summary>
public sealed record RoadBuilder(PersonLook Look, Tones Colors, int Miles);
