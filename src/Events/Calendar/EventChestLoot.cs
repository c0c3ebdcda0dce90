namespace Events;

/// <summary>Every chest holds something for whatever is on beside the road.</summary>
sealed class EventChestLoot(EventCalendar calendar) : IChestExtras
{
    public IEnumerable<Reward> GetExtras(IChestLootParameters parameters) =>
        from live in calendar.Events
        where live.State.CurrentValue == CalendarEventState.Active
        join loot in parameters.EventLoot on live.Definition.InChests equals loot.Key
        select loot.Key.AsLoot(loot.Value);
}
