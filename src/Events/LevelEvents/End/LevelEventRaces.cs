using LiveOps;

namespace Events;

/// <summary>The races of all events with a level of their own.</summary>
public sealed class LevelEventRaces(LevelEvents events, EventPasses passes, Scope level) : IClientValueSource, IProfilePrizes
{
    public IReadOnlyList<LevelEventRace> All { get; } = [.. passes.All.Select(pass => new LevelEventRace(pass, events.Of(pass.Event), level))];

    public LevelEventRace this[LevelEvent one] => All.First(race => race.Event == events.Of(one));

    IEnumerable<(RewardId Prize, string Hint)> IProfilePrizes.Prizes =>
        from one in events.All where one.Frame != RewardId.None select (one.Frame, "event_frame_hint".Localized(one.Look.NameKey.Localized()));

    internal void OnAwake()
    {
        foreach (var race in All)
            race.Board.OnAwake();
    }

    IReadOnlyList<CombinedHash<int>> IClientValueSource.GetLeaderboardPlaces() =>
        [.. All.Where(race => race.Board.Place.CurrentValue > 0).Select(race => new CombinedHash<int>(race.Event.Definition.ExternalId, race.Board.Place.CurrentValue))];
}
