namespace Events;

/// <summary>How a race looks: the road is the same everywhere, the land beside it isn't.</summary>
/// <param name="Title">The text key of its title.</param>
/// <param name="Racer">The player's car, seen from behind.</param>
public sealed record RaceLook(string Title, Prop Racer)
{
    /// <summary>The colours of the land beside the road.</summary>
    public Tones Ground { get; init; } = new(0xFFE9C4, 0xF8CC94);

    /// <summary>The two who applaud at the end.</summary>
    public IReadOnlyList<PersonLook> Hosts { get; init; } = [Cast.Lily, Cast.Rusty];

    /// <summary>The event's world behind the winner. Null: a stadium.</summary>
    public EventPoster? Place { get; init; }

    /// <summary>The names of its windows in the event log: that of the race, and that of its end.</summary>
    public (string Race, string End) Windows { get; init; } = ("GeneralLeaderboardScreen", "GeneralLeaderEndAnnouncePopup");

    public Tones Road { get; init; } = new(0x6E7488, 0x5A5F72);

    internal Finale Finale { get; init; } = new(PrizeCase.Boot);
}
