using LiveOps;
using R3;

namespace Events;

/// <summary>Tells offers that wait for it when a festival has begun.</summary>
sealed class EventMoments(IEnumerable<IFestival> festivals, OfferTriggerService triggers, Linker level)
{
    public void OnAwake()
    {
        foreach (var festival in festivals)
            level.Own(festival.Event.State.Where(state => state == CalendarEventState.Active).Subscribe(_ => triggers.Tell(TriggerType.EventOpen, new(festival.Event.Definition.ExternalId, 1))));
    }
}
