using R3;

namespace Game;

/// <summary>
/// Destroys windows that the player closed a while ago, to free the memory of their pictures and models. During a scene or a lesson, all windows
/// stay, because it may still need them.
/// </summary>
public sealed class WindowClearance(MUI ui, QueuedEventsController queue, ClocksService clocks, Linker level)
{
    /// <summary>Seconds in which players often come back.</summary>
    const double Patience = 30;

    public void Enable() => level.Own(clocks.Seconds.Where(_ => queue.CurrentHolder is not QueuedTutorial).Subscribe(_ =>
    {
        if (ui.TakeDownUnused(Patience))
            Prop.ReleaseUnused();
    }));
}
