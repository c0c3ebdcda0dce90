using R3;

namespace Game;

/// <summary>Makes, opens and closes windows, and knows which are open. A window is asked for by its class.</summary>
public abstract class BaseUI(Runtime runtime, Scene scene, IEnumerable<WindowVariant> variants) : IDisposable
{
    readonly Dictionary<Type, Window> _windows = [];
    readonly List<Window> _openedWindows = [];
    readonly Node _root = CanvasRoot();
    readonly Subject<Window> _windowLoaded = new(), _windowOpened = new(), _windowClosing = new();

    /// <summary>Fires when a window was made, before it opens for the first time.</summary>
    public Observable<Window> WindowLoaded => _windowLoaded;
    public Observable<Window> WindowOpened => _windowOpened;
    public Observable<Window> WindowClosing => _windowClosing;

    /// <summary>All open windows in the order of their opening. The last one lies above the others.</summary>
    public IReadOnlyList<Window> OpenedWindows => _openedWindows;

    /// <summary>Whether a page or a popup is open, so that the player isn't looking at the road.</summary>
    public bool IsRoadLeft => _openedWindows.Exists(window => window is { IsOffRoad: true, IsClosing: false });

    /// <summary>Whether an open window can't be seen, because a page lies over it.</summary>
    public bool IsHidden(Window window) => _openedWindows.FindLastIndex(static open => open is { IsFullScreen: true, IsClosing: false }) > _openedWindows.IndexOf(window);

    /// <summary>All existing windows, open or not.</summary>
    public virtual IEnumerable<Window> AllWindows => _windows.Values.Where(window => window.Exists()).ToArray();

    /// <summary>The canvas that holds the windows.</summary>
    public Rect Canvas => _root.Rect;

    protected Runtime Runtime => runtime;
    Window? TopmostForKeys => _openedWindows.FindLast(window => window.HearsKeys);
    protected Node WindowsContainer { get; } = Node.Ui("windows").Fill();

    /// <summary>Lies in front of all windows, for flying icons, tips and arrows.</summary>
    public Node Overlay { get; } = Node.Ui("overlay").Fill();

    /// <summary>Before any window is used.</summary>
    public virtual void Setup()
    {
        _root.Add(WindowsContainer, Overlay);
        _root.Add(new WindowKeys(this));
        scene.Add(_root);
    }

    public virtual void Dispose() => CloseAllWindows();

    public T GetWindow<T>() where T : Window => (T)GetWindow(typeof(T));

    /// <summary>The window of a class. It is made when first asked for, and again when it was destroyed.</summary>
    public Window GetWindow(Type type)
    {
        type = variants.FirstOrDefault(variant => variant.Base == type)?.Type ?? type;
        if (_windows.TryGetValue(type, out var window) && window.Exists())
            return window;
        window = Make(type);
        _windows[type] = window;
        _windowLoaded.OnNext(window);
        OnWindowLoaded(window);
        return window;
    }

    /// <summary>The open window of a type; null when there is none, or when it is closing.</summary>
    public T? Open<T>() where T : Window => _openedWindows.OfType<T>().FirstOrDefault(window => !window.IsClosing);

    public T ShowWindow<T>() where T : Window
    {
        var window = GetWindow<T>();
        window.Open();
        return window;
    }

    public T ShowWindowByFade<T>(WindowOpenSource? source = null) where T : Window
    {
        var window = Prepare<T>(source, showsOther: false);
        window.OpenByFade();
        return window;
    }

    public T ShowModeledWindow<T, TModel>(TModel model) where T : ModeledWindow<TModel>
    {
        var window = GetWindow<T>();
        window.Open(model);
        return window;
    }

    public T ShowModeledWindowByFade<T, TModel>(TModel model, WindowOpenSource? source = null) where T : ModeledWindow<TModel>
    {
        // The player may tap a chest that lies in the one whose contents he sees.
        var window = Prepare<T>(source, showsOther: source == WindowOpenSource.Manual && !Equals(GetWindow<T>().Model, model));
        window.OpenByFade(model);
        return window;
    }

    public void CloseWindow<T>() where T : Window => GetWindow<T>().Close();
    public void CloseWindowByFade<T>() where T : Window => GetWindow<T>().CloseByFade();

    public void CloseAllWindows()
    {
        foreach (var window in _openedWindows.ToArray())
            window.Close();
    }

    /// <summary>Destroys windows that were closed at least this many seconds ago. When one is needed again, it is created anew.</summary>
    /// <returns>Whether any windows were destroyed.</returns>
    public bool TakeDownUnused(double seconds)
    {
        var before = _windows.Count;
        foreach (var (type, window) in _windows)
            if (window is { IsAwaited: false, ClosedAt: { } closedAt } && closedAt < runtime.Clock.UnscaledTime - seconds)
            {
                _windows.Remove(type);
                window.TakeDown();
                window.Node.TakeApart();
            }
        return _windows.Count < before;
    }

    /// <summary>Lays an open window above all others.</summary>
    public void BringToFront(Window window)
    {
        window.Node.MoveToFront();
        _openedWindows.Remove(window);
        _openedWindows.Add(window);
        FollowTopmost();
    }

    /// <summary>An invisible button over all windows, for flows that wait for a tap anywhere. Keys press it, too.</summary>
    public Button? Anywhere { get; set; }

    /// <summary>Closes the topmost window, if its close button can be tapped.</summary>
    public virtual void GoBack()
    {
        if (!TryGoOn())
            TopmostForKeys?.GoBack();
    }

    /// <summary>Presses the main button of the topmost window, if there is nothing to choose or to pay.</summary>
    public void Confirm()
    {
        if (!TryGoOn())
            TopmostForKeys?.Confirm();
    }

    /// <summary>Taps the topmost window, if a tap anywhere is all that it waits for.</summary>
    public void TapAnywhere()
    {
        if (!TryGoOn())
            TopmostForKeys?.TapAnywhere();
    }

    bool TryGoOn()
    {
        Anywhere?.Click();
        return Anywhere is not null;
    }

    /// <summary>Creates a window without remembering it.</summary>
    protected Window Make(Type type)
    {
        var window = (Window)Activator.CreateInstance(type, nonPublic: true)!;
        var node = Node.Ui(type.Name);
        // The window gets its services at once, but isn't active before it opens.
        node.ActiveSelf = false;
        node.Add(window);
        WindowsContainer.Add(node);
        window.OnAwake();
        return window;
    }

    protected virtual void OnWindowLoaded(Window window)
    {
        window.BaseOpened += OnWindowOpened;
        window.Closing += _windowClosing.OnNext;
        window.Closed += OnWindowClosed;
    }

    void OnWindowOpened(Window window)
    {
        BringToFront(window);
        runtime.Ui.TellOpening();
        _windowOpened.OnNext(window);
    }

    void OnWindowClosed(Window window)
    {
        window.Node.MoveToBack();
        _openedWindows.Remove(window);
        // The window is destroyed only at the end of the frame. Until then, a caller may already ask for the next one.
        if (window.Temporary)
            _windows.Remove(window.GetType());
        FollowTopmost();
    }

    void FollowTopmost() => Runtime.Input.IsMultiTouch = _openedWindows is [.., { AllowMultitouch: true }];

    /// <summary>An open window opens anew if the player doesn't see in it what is to be shown.</summary>
    T Prepare<T>(WindowOpenSource? source, bool showsOther) where T : Window
    {
        var window = GetWindow<T>();
        if (window.IsOpened.CurrentValue && (showsOther || window.IsClosing || IsHidden(window)))
        {
            window.Close();
            window = GetWindow<T>();
        }
        if (source is { } known)
            window.SetNextOpenSource(known);
        return window;
    }

    static Node CanvasRoot()
    {
        var root = Node.Ui("ui");
        root.Add<Canvas>();
        return root;
    }
}

/// <summary>The class that replaces a base class of windows on this kind of level.</summary>
public sealed record WindowVariant(Type Base, Type Type);
