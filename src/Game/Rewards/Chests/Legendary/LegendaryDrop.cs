namespace Game;

/// <summary>Counts the legendary chests that didn't hold their manager, and decides whether the next one does.</summary>
public sealed class LegendaryDrop(GameBalanceService balance, Runtime game)
{
    LegendaryDropSettings Settings => balance.BalanceConfig.LegendaryDrop;

    static EventOpeningsData PerEvent => PrefsManager.GetRecord<EventOpeningsData>(PrefKeys.EventLegendaryChestEventOpenings);

    public int GetChancePercent(LevelEventType type) => (int)MathF.Round(Settings.GetChance(GetOpenings(type)) * 100);

    public bool TryDrop(LevelEventType type)
    {
        var openings = GetOpenings(type);
        var hasDropped = game.Random.Chance(Settings.GetChance(openings));
        SetOpenings(type, hasDropped && Settings.CounterReset == LegendaryDropCounterReset.legendary_from_chest ? 0 : openings + 1);
        return hasDropped;
    }

    /// <summary>How many legendary chests were opened since the last one that held its manager.</summary>
    internal int GetOpenings(LevelEventType type) => Settings.PersistentBetweenEvents
        ? int.TryParse(PrefsManager.GetString(PrefKeys.EventLegendaryChestOpenings), out var shared) ? shared : 0
        : PerEvent.Events.Find(entry => entry.EventType == type)?.Openings ?? 0;

    internal void SetOpenings(LevelEventType type, int openings)
    {
        if (Settings.PersistentBetweenEvents)
        {
            PrefsManager.SetString(PrefKeys.EventLegendaryChestOpenings, $"{openings}");
            return;
        }
        var data = PerEvent;
        data.Events.RemoveAll(entry => entry.EventType == type);
        data.Events.Add(new() { EventType = type, Openings = openings });
        PrefsManager.SetRecord(PrefKeys.EventLegendaryChestEventOpenings, data);
    }

    sealed class EventOpeningsData
    {
        public List<EventOpenings> Events = [];
    }

    sealed class EventOpenings
    {
        public LevelEventType EventType;
        public int Openings;
    }
}
