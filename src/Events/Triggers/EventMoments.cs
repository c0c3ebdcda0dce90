using LiveOps;
using R3;

namespace Events;

/// <summary>A festival has begun: offers may wait for it.</summary>
sealed class EventMoments(IEnumerable<IFestival> festivals, OfferTriggerService triggers, Linker level)
{
    public void OnAwake()
    {
        foreach (var festival in festivals)
            level.Own(festival.Event.State.Where(state => state == CalendarEventState.Active).Subscribe(_ => triggers.Tell(TriggerType.EventOpen, new(festival.Event.Definition.ExternalId, 1))));
    }
}
