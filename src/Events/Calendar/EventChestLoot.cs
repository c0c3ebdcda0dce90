namespace Events;

/// <summary>Adds something to every chest for each event that is on.</summary>
sealed class EventChestLoot(EventCalendar calendar) : IChestExtras
{
    public IEnumerable<Reward> GetExtras(IChestLootParameters parameters) =>
        from live in calendar.Events
        where live.State.CurrentValue == CalendarEventState.Active
        join loot in parameters.EventLoot on live.Definition.InChests equals loot.Key
        select loot.Key.AsLoot(loot.Value);
}
