namespace Game;

/// <summary>Keeps a button from being clicked while something takes the whole screen. The button's own settings stay as they are.</summary>
public sealed class LockableButton : Component
{
    void Construct(QueuedEventsController queue) =>
        Own(queue.FollowLock(isLocked => Node.GetOrAdd<Group>().Interactable = !isLocked));

    /// <summary>Lets the button be clicked, even while something takes the whole screen.</summary>
    public void ForceUnlock() => Node.GetOrAdd<Group>().Interactable = true;
}

public static class Locking
{
    /// <summary>The button is dead while something takes the whole screen.</summary>
    public static T Lockable<T>(this T button) where T : Component
    {
        button.Node.GetOrAdd<LockableButton>();
        return button;
    }
}
