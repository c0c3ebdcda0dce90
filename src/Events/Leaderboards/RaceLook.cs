namespace Events;

/// <summary>What a leaderboard looks like: the same road, through another land.</summary>
/// <param name="Title">The key of what stands above it.</param>
/// <param name="Racer">What the player overtakes in, seen from behind.</param>
public sealed record RaceLook(string Title, Prop Racer)
{
    /// <summary>Beside the road.</summary>
    public Tones Ground { get; init; } = new(0xFFE9C4, 0xF8CC94);

    /// <summary>Who applaud at the end.</summary>
    public IReadOnlyList<PersonLook> Hosts { get; init; } = [Cast.Lily, Cast.Rusty];

    /// <summary>Before which the winner stands. None: a stadium.</summary>
    public EventPoster? Place { get; init; }

    public Tones Road { get; init; } = new(0x6E7488, 0x5A5F72);

    internal Finale Finale { get; init; } = new(PrizeCase.Boot);
}
