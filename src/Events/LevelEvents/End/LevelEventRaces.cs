using LiveOps;

namespace Events;

/// <summary>The races of all events with a level of their own.</summary>
public sealed class LevelEventRaces(LevelEvents events, EventPasses passes, Scope level) : IClientValueSource
{
    public IReadOnlyList<LevelEventRace> All { get; } = [.. passes.All.Select(pass => new LevelEventRace(pass, events.Of(pass.Event), level))];

    public LevelEventRace this[LevelEvent one] => All.First(race => race.Event == events.Of(one));

    internal void OnAwake()
    {
        foreach (var race in All)
            race.Board.OnAwake();
    }

    IReadOnlyList<CombinedHash<int>> IClientValueSource.GetLeaderboardPlaces() =>
        [.. All.Where(race => race.Board.Place.CurrentValue > 0).Select(race => new CombinedHash<int>(race.Event.Definition.ExternalId, race.Board.Place.CurrentValue))];
}
