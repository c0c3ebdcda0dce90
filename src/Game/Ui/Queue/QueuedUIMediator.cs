using R3;

namespace Game;

/// <summary>Lets windows wait for their turn on the screen, if they have a <see cref="Window.Queue"/>.</summary>
public sealed class QueuedUIMediator(QueuedEventsController queue, MUI ui) : IQueuedEventsHolder, ILeavesEarly, IDisposable
{
    readonly Dictionary<Type, int> _exceptions = [];
    readonly HashSet<Window> _windows = [];
    readonly Dictionary<Window, QueuedEvent> _waiting = [];
    IDisposable? _following, _showing;

    public void Enable()
    {
        foreach (var window in ui.AllWindows)
            Follow(window);
        _following = ui.WindowLoaded.Subscribe(Follow);
        _showing = ui.WindowOpened.Where(ComesByItself).Subscribe(_ => Runtime.Current.Pointers.LetLook());
    }

    public void PreDispose() => Dispose();

    /// <summary>Stops queueing. All windows open at once from then on.</summary>
    public void Dispose()
    {
        _following?.Dispose();
        _showing?.Dispose();
        foreach (var window in _windows.ToArray())
            Leave(window);
        _exceptions.Clear();
    }

    /// <summary>Lets the next openings of a window pass without waiting, for flows that already have the screen.</summary>
    /// <typeparam name="T">The type of the window, or a base class of it.</typeparam>
    public void AddToExceptions<T>(int amount = 1) where T : Window =>
        _exceptions[typeof(T)] = _exceptions.GetValueOrDefault(typeof(T)) + amount;

    /// <summary>Lets all openings of a window pass until the result is disposed.</summary>
    public IDisposable LetPass(Type window)
    {
        _exceptions[window] = int.MaxValue;
        return Disposable.Create(() => _exceptions.Remove(window));
    }

    /// <summary>Its buttons may lie where the player was about to tap something else. A chest is his already and can only be opened, so he may be quick.</summary>
    bool ComesByItself(Window opened) => opened.IsOffRoad && opened is not ManagerChestOpenScreen && Runtime.Current.Pointers.Clicking is null
        && (queue.HasUnaskedEvent || opened.OpenSource is WindowOpenSource.AutoStart or WindowOpenSource.AutoTrigger);

    void Follow(Window window)
    {
        if (window.Queue is null || !_windows.Add(window))
            return;
        window.InvokeOpening += Ask;
        window.Disposing += Leave;
    }

    void Leave(Window window)
    {
        _windows.Remove(window);
        window.InvokeOpening -= Ask;
        window.Disposing -= Leave;
    }

    bool Ask(Window window, Action open)
    {
        // If the event on the screen opened a window and waited for it, while the window waited for the screen, both would wait for ever.
        if (queue.IsCallerOnScreen || TakeException(window.GetType()))
        {
            // A window that opens with a model shows something else than the one that waits.
            if (open.Target == window)
                DropLater(window);
            return true;
        }
        // A window that the player opens from a page lies over the page.
        if (window.IsAskedByPlayer && queue.HasCurrentEvent && ui.IsRoadLeft)
        {
            DropLater(window);
            return true;
        }
        // If it only waited for the player's hand, he needn't wait for it.
        if (window.IsAskedByPlayer && !queue.HasCurrentEvent)
            DropLater(window);
        // When one fades out, the player may already tap another of its type.
        var type = window.Queue!;
        foreach (var left in ui.OpenedWindows.Where(other => other != window && other.Queue == type && other.IsClosing).ToArray())
            left.Close();
        // Windows of a type that is on the screen or already waiting aren't queued again.
        if (queue.HoldsEvent(type, includeCurrent: true))
            return false;
        var opening = new QueuedEvent(type, token => Show(window, open, token), this, isGlobal: false) { KeepsScreen = window.KeepsScreen, IsWanted = window.IsAskedByPlayer };
        window.IsAwaited = true;
        _waiting[window] = opening;
        opening.Over.Register(() =>
        {
            window.IsAwaited = false;
            _waiting.Remove(window);
        });
        queue.AddEvent(opening);
        return false;
    }

    /// <summary>The player sees the window now, so it needn't open by itself later.</summary>
    void DropLater(Window window)
    {
        if (_waiting.TryGetValue(window, out var later))
            queue.RemoveEvent(later);
    }

    static async Task Show(Window window, Action open, CancellationToken token)
    {
        window.IsAwaited = false;
        var wasOpened = window.IsOpened.CurrentValue;
        try
        {
            open();
        }
        catch
        {
            // A window that has failed while opening would cover everything and not react to anything.
            if (window.IsOpened.CurrentValue)
                window.Close();
            throw;
        }
        if (!wasOpened)
            await window.WaitLeft(token);
    }

    bool TakeException(Type? type)
    {
        for (; type is not null; type = type.BaseType)
            if (_exceptions.GetValueOrDefault(type) > 0)
            {
                _exceptions[type]--;
                return true;
            }
        return false;
    }
}
