using Engine;
using R3;

namespace Game;

/// <summary>
/// Takes down windows that the player has left a while ago: each holds pictures and models, and he may look into all of them in an
/// hour. During a scene or a lesson all are left alone, because it knows the windows that it leads through.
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
