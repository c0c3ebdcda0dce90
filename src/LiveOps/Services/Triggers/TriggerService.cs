namespace LiveOps;

/// <summary>The game tells here what has happened; events look at it first, then offers.</summary>
public sealed class TriggerService(EventService events, OfferService offers) : ITriggerHandler
{
    public void TryTrigger(TriggerType reason, IReadOnlyCollection<string> eventExternalIds)
    {
        offers.Refresh();
        events.TryTrigger(reason, eventExternalIds);
        offers.TryTrigger(reason, eventExternalIds);
    }

    public void SaveState()
    {
        events.SaveState();
        offers.SaveState();
    }
}
