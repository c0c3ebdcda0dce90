using R3;

namespace Events;

/// <summary>Takes the player home when the event in whose level he is ends.</summary>
public sealed class LevelEventEndChecker(LevelEvents events, QueuedEventsController queue, MUI ui, Linker level) : IOfflineBonus
{
    /// <summary>The event is over, so nothing that the player earns here counts any more.</summary>
    public bool EventEnded { get; private set; }

    float IOfflineBonus.Duration => 1;

    /// <summary>Whoever comes back only after the end is taken home at once: he could do nothing with the money.</summary>
    float IOfflineBonus.Income => events.Here is { IsRunning: false } ? 0 : 1;

    internal void OnAwake()
    {
        if (events.Here is not { Run: > 0 } here)
            return;
        var live = events.Of(here);
        level.Own(Observable.FromEvent<int>(on => live.Ended += on, off => live.Ended -= off).Take(1).Subscribe(_ => End()));
        // The event has ended while the level was loading.
        if (!here.IsRunning)
            End();
    }

    void End()
    {
        if (EventEnded)
            return;
        EventEnded = true;
        // What is still offered for his absence is worth nothing any more.
        ui.Open<OfflineIncomePopup>()?.CloseByFade();
        // It comes at once, whatever the player is doing: none of it counts any more.
        queue.AddEvent(new(Urgency.EventEnd, Say) { KeepsScreen = true, IsReady = static () => true });
    }

    Task Say(CancellationToken token) => ui.ShowWindowByFade<LevelEventTimeoutScreen>().WaitClosed(token);
}
