using R3;

namespace Game;

/// <summary>A screen or a popup. Its view is made by <see cref="Build"/>, usually in a file of its own. Its behaviour goes into the hooks of this class.</summary>
public abstract class Window : Component
{
    static readonly Logger Log = Logger.For<Window>();

    readonly ReactiveProperty<bool> _isOpened = new();
    IEnumerable<IWindowLog> _logs = [];
    WindowOpenSource? _nextOpenSource;
    Linker _whileOpen = new();
    Group _taps;
    WindowFrame? _frame;
    Tween? _fadeOut;

    /// <summary>Asked whether the window may open now. After a no, it is up to the listener to open the window later.</summary>
    public event OpeningGuard? InvokeOpening;

    /// <summary>The window is open, and above all others.</summary>
    public event Action<Window>? BaseOpened;

    /// <summary>Closing begins; the window may still be seen for a moment.</summary>
    public event Action<Window>? Closing;

    /// <summary>The window is closed and gone. Flows can use <see cref="WaitClosed"/> instead.</summary>
    public event Action<Window>? Closed;

    /// <summary>The window is about to be destroyed.</summary>
    public event Action<Window>? Disposing;

    /// <summary>Stays true while the window fades out.</summary>
    public ReadOnlyReactiveProperty<bool> IsOpened => _isOpened;

    /// <summary>Whether the window is fading out.</summary>
    public bool IsClosing => _fadeOut is not null;

    /// <summary>Whether the player is done with it: it is closed, or fading out.</summary>
    internal bool IsLeft => !IsOpened.CurrentValue || IsClosing;

    /// <summary>Whether the window is waiting for its turn to open.</summary>
    public bool IsAwaited { get; internal set; }

    /// <summary>When the window was last closed, in seconds of the game's clock. Null while it is open, and before its first opening.</summary>
    internal double? ClosedAt { get; private set; }

    /// <summary>The reason for the opening; null when nobody has named one.</summary>
    public WindowOpenSource? OpenSource { get; private set; }

    /// <summary>The frame of the popup or page. Windows that use the whole screen for something else have none.</summary>
    internal WindowFrame? Holder => _frame;

    /// <summary>The name of the window in the event log.</summary>
    public virtual string WindowType => GetType().Name;

    /// <summary>Covers the whole world, which is neither drawn nor heard meanwhile.</summary>
    public virtual bool IsFullScreen => false;

    /// <summary>Whether the player has left the road for this window. The small windows at buildings don't count.</summary>
    internal bool IsOffRoad => (IsFullScreen || _frame is not null) && this is not PoolableWindow;

    /// <summary>Seconds for which the world still shows through a full screen that fades in.</summary>
    public virtual float CoverDelay => _frame?.FadingIn ?? 0;

    /// <summary>The type under which the window waits for its turn on the screen. Null: it opens at once.</summary>
    public virtual QueuedEventType? Queue => null;

    /// <summary>Whether chests wait until this window is closed.</summary>
    public virtual bool KeepsScreen => false;

    /// <summary>Whether the window is created anew for each opening.</summary>
    public virtual bool Temporary => false;

    /// <summary>Works with several fingers.</summary>
    public virtual bool AllowMultitouch => false;

    internal bool IsAskedByPlayer => _nextOpenSource == WindowOpenSource.Manual;

    void Construct(IEnumerable<IWindowLog> logs) => _logs = logs;

    /// <summary>Puts the view together. Called once, when the window is first needed.</summary>
    protected abstract Node Build(Kit kit);

    /// <summary>Called by the window manager, once.</summary>
    internal void OnAwake()
    {
        Node.ActiveSelf = false;
        this.Fill();
        _taps = Node.GetOrAdd<Group>();
        // A full screen takes all taps, so that nobody taps what it covers.
        if (IsFullScreen)
            Node.Add(new Image { Color = Color.Clear });
        var view = Build(new());
        Node.Add(view);
        _frame = view.Get<WindowFrame>();
        _frame?.CloseButton.Clicked += CloseClicked;
        OnAwakeInner();
    }

    /// <summary>Says with which reason the next opening is reported.</summary>
    public void SetNextOpenSource(WindowOpenSource source) => _nextOpenSource = source;

    public void Open() => Ask(ContinueOpen);
    public void OpenByFade() => Ask(ContinueOpenByFade);

    protected void Ask(Action open)
    {
        if (InvokeOpening?.Invoke(this, open) ?? true)
            open();
    }

    /// <summary>Opens the window without asking <see cref="InvokeOpening"/>.</summary>
    public void ContinueOpen()
    {
        if (IsOpened.CurrentValue)
            return;
        _whileOpen = new();
        ClosedAt = null;
        _isOpened.Value = true;
        (OpenSource, _nextOpenSource) = (_nextOpenSource, null);
        Node.ActiveSelf = _taps.Interactable = _taps.BlocksTaps = true;
        _frame?.Rest();
        OnOpened();
        BaseOpened?.Invoke(this);
        SubscribeEvents();
    }

    /// <inheritdoc cref="ContinueOpen"/>
    public virtual void ContinueOpenByFade()
    {
        var opens = !IsOpened.CurrentValue;
        ContinueOpen();
        if (opens)
            FadeIn();
    }

    /// <summary>Closes at once, also a window that is still fading out.</summary>
    public virtual void Close()
    {
        if (!IsOpened.CurrentValue)
        {
            Log.Warning($"[CloseGuard] Close() on already closed window {GetType().Name}");
            return;
        }
        if (_fadeOut is null)
            OnClosing();
        CloseInner();
    }

    public virtual void CloseByFade()
    {
        if (!IsOpened.CurrentValue || _fadeOut is not null)
            return;
        OnClosing();
        // A listener may already have closed the window completely.
        if (!IsOpened.CurrentValue)
            return;
        _fadeOut = FadeOut();
        _fadeOut.OnKill(CloseInner);
    }

    /// <summary>Ends when the window has closed; at once if it is neither open nor about to be.</summary>
    public async Task WaitClosed(CancellationToken token = default)
    {
        // Whoever has the screen has opened it at once, though it was asked for before: its turn can't come until he is done.
        if (IsAwaited && !IsOpened.CurrentValue)
            await Wait.Until(() => !IsAwaited, token);
        if (IsOpened.CurrentValue)
            await Observable.FromEvent<Window>(on => Closed += on, off => Closed -= off).FirstAsync(token);
    }

    /// <summary>Ends when the next window may have the screen.</summary>
    public virtual Task WaitLeft(CancellationToken token) => WaitClosed(token);

    /// <summary>The button over the whole window, if a tap anywhere continues. Keys press it, too.</summary>
    private protected virtual Button? Anywhere => null;

    /// <summary>Whether keys are for this window. Otherwise, they are for the one behind it.</summary>
    internal virtual bool HearsKeys => true;

    internal virtual void GoBack()
    {
        if (_fadeOut is null)
            (Anywhere ?? _frame?.CloseButton)?.Click();
    }

    internal virtual void TapAnywhere()
    {
        if (_fadeOut is null)
            Anywhere?.Click();
    }

    /// <summary>Presses the main button, but not in a window with a text field, where Enter belongs to the text.</summary>
    internal virtual void Confirm()
    {
        if (_fadeOut is not null || Node.All<TextInput>().Any())
            return;
        Anywhere?.Click();
        if (Anywhere is not null || _frame is null && !IsFullScreen)
            return;
        KitButton[] buttons = [.. Node.All<KitButton>().Where(button => button.CanClick && button != _frame?.CloseButton)];
        if ((buttons.Length > 1 ? Array.FindAll(buttons, static button => button.IsMain) : buttons) is [{ TakesNothing: true, IsThere: true } main])
            main.Click();
    }

    protected void CloseInner()
    {
        if (!IsOpened.CurrentValue)
            return;
        _isOpened.Value = false;
        _fadeOut?.Kill();
        _fadeOut = null;
        OpenSource = null;
        ClosedAt = Runtime.Current.Clock.UnscaledTime;
        OnClosed();
        Node.ActiveSelf = false;
        Closed?.Invoke(this);
        // Somebody may have waited for its end to open it again, or still waits for his turn.
        if (Temporary && !IsOpened.CurrentValue && !IsAwaited)
            TakeDown();
    }

    /// <summary>The end of a closed window.</summary>
    internal void TakeDown()
    {
        Disposing?.Invoke(this);
        Node.Destroy();
    }

    /// <summary>Keeps a subscription until the window closes.</summary>
    protected T WhileOpen<T>(T subscription) where T : IDisposable => _whileOpen.Own(subscription);

    /// <summary>Cancelled when the window closes.</summary>
    protected CancellationToken OpenToken => _whileOpen.Token;

    /// <summary>The view stands; the window hasn't been open yet.</summary>
    protected virtual void OnAwakeInner() { }

    /// <summary>Called at each opening, to fill the view with the present content.</summary>
    protected virtual void OnOpened() => SendOpenedEvent();

    /// <summary>Follows services, <see cref="WhileOpen"/>. The window's own buttons are better followed in <see cref="OnAwakeInner"/>, once.</summary>
    protected virtual void SubscribeEvents() { }
    protected virtual void OnClosed() { }

    /// <summary>Called when the player closes the window with its close button or a key.</summary>
    protected virtual void CloseClicked() => CloseByFade();

    /// <summary>From now on, the window takes no taps: a second tap can't pay twice, and reaches what lies behind.</summary>
    protected virtual void OnClosing()
    {
        _taps.Interactable = _taps.BlocksTaps = false;
        _whileOpen.Dispose();
        Closing?.Invoke(this);
    }

    protected virtual void SendOpenedEvent()
    {
        foreach (var log in _logs)
            log.OnWindowOpened(WindowType, OpenSource);
    }

    protected virtual Tween FadeIn() => _frame?.Open() ?? Tween.Timer(0);
    protected virtual Tween FadeOut() => _frame?.Close() ?? Tween.Timer(0);
}

/// <summary>Says whether a window may open now. After a no, <paramref name="open"/> can be called later, or never.</summary>
public delegate bool OpeningGuard(Window window, Action open);

/// <summary>Hears of every opened window.</summary>
public interface IWindowLog
{
    void OnWindowOpened(string type, WindowOpenSource? source);
}
