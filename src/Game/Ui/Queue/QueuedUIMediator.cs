using R3;

namespace Game;

/// <summary>Lets windows wait for their turn among all that takes the screen, each as its <see cref="Window.Queue"/> says.</summary>
public sealed class QueuedUIMediator(QueuedEventsController queue, MUI ui) : IQueuedEventsHolder, ILeavesEarly, IDisposable
{
    readonly Dictionary<Type, int> _exceptions = [];
    readonly HashSet<Window> _windows = [];
    readonly Dictionary<Window, QueuedEvent> _waiting = [];

    public void Enable()
    {
        foreach (var window in ui.AllWindows)
            Follow(window);
        ui.WindowLoaded += Follow;
    }

    public void PreDispose() => Dispose();

    /// <summary>From now on all windows open at once.</summary>
    public void Dispose()
    {
        ui.WindowLoaded -= Follow;
        foreach (var window in _windows.ToArray())
            Leave(window);
        _exceptions.Clear();
    }

    /// <summary>Lets the next openings of a window pass, for flows that have the screen already and lead the player through it.</summary>
    /// <typeparam name="T">The window, or what it is built on.</typeparam>
    public void AddToExceptions<T>(int amount = 1) where T : Window =>
        _exceptions[typeof(T)] = _exceptions.GetValueOrDefault(typeof(T)) + amount;

    /// <summary>Lets all openings of a window pass until the result is disposed.</summary>
    public IDisposable LetPass(Type window)
    {
        _exceptions[window] = int.MaxValue;
        return Disposable.Create(() => _exceptions.Remove(window));
    }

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
        // An event that has the screen would wait for ever for a window that waits for the screen.
        if (queue.IsCallerOnScreen || TakeException(window.GetType()))
        {
            // With a model, it will show something else then.
            if (open.Target == window)
                DropLater(window);
            return true;
        }
        // What the player opens from a page lies over it.
        if (window.IsAskedByPlayer && queue.HasCurrentEvent && ui.IsRoadLeft)
        {
            DropLater(window);
            return true;
        }
        // One request is enough for what is on the screen already, or about to come.
        var type = window.Queue!;
        if (queue.HoldsEvent(type, includeCurrent: true))
            return false;
        var opening = new QueuedEvent(type, token => Show(window, open, token), this, isGlobal: false) { KeepsScreen = window.KeepsScreen };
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

    /// <summary>If it was to come up later by itself, the player has seen it then.</summary>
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
            // Half a window would lie over everything and answer to nothing.
            if (window.IsOpened.CurrentValue)
                window.Close();
            throw;
        }
        if (!wasOpened)
            await window.WaitClosed(token);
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
