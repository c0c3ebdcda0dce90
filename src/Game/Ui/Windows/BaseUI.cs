using Engine;

namespace Game;

/// <summary>Makes, opens and closes windows, and knows which are open. A window is asked for by its class.</summary>
public abstract class BaseUI(Runtime runtime, Scene scene, IEnumerable<WindowVariant> variants) : IDisposable
{
    readonly Dictionary<Type, Window> _windows = [];
    readonly List<Window> _openedWindows = [];
    readonly Node _root = CanvasRoot();

    /// <summary>Raised when a window was made, before it opens for the first time.</summary>
    public event Action<Window>? WindowLoaded;
    public event Action<Window>? WindowOpened;
    public event Action<Window>? WindowClosing;

    /// <summary>In the order of their opening; the last lies above the others.</summary>
    public IReadOnlyList<Window> OpenedWindows => _openedWindows;

    /// <summary>The player has opened a page or a popup, or something has opened one for him.</summary>
    public bool IsRoadLeft => _openedWindows.Exists(window => window is { IsOffRoad: true, IsClosing: false });

    /// <summary>All that exist now, open or not.</summary>
    public virtual IEnumerable<Window> AllWindows => _windows.Values.Where(window => window.Exists()).ToArray();

    /// <summary>Holds the windows, and what is to be placed among them.</summary>
    public Rect Canvas => _root.Rect;

    protected Runtime Runtime => runtime;
    Window? TopmostForKeys => _openedWindows.FindLast(window => window.HearsKeys);
    protected Node WindowsContainer { get; } = Node.Ui("windows").Fill();

    /// <summary>Lies over all windows: for what flies, floats and points.</summary>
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
        WindowLoaded?.Invoke(window);
        OnWindowLoaded(window);
        return window;
    }

    /// <summary>The window of a kind that is on the screen, and stays there.</summary>
    public T? Open<T>() where T : Window => _openedWindows.OfType<T>().FirstOrDefault(window => !window.IsClosing);

    public T ShowWindow<T>() where T : Window
    {
        var window = GetWindow<T>();
        window.Open();
        return window;
    }

    public T ShowWindowByFade<T>(WindowOpenSource? source = null) where T : Window
    {
        var window = Prepare<T>(source);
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
        var window = Prepare<T>(source);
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

    /// <summary>Takes down what was closed so many seconds ago. Whoever asks for it again gets a new one.</summary>
    /// <returns>Whether there was anything.</returns>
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

    /// <summary>Lies over all windows while a tap anywhere goes on. Keys tap it, too.</summary>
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

    /// <summary>A new window that nobody else knows.</summary>
    protected Window Make(Type type)
    {
        var window = (Window)Activator.CreateInstance(type, nonPublic: true)!;
        var node = Node.Ui(type.Name);
        // It gets its services now, and comes alive when it opens.
        node.ActiveSelf = false;
        node.Add(window);
        WindowsContainer.Add(node);
        window.OnAwake();
        return window;
    }

    protected virtual void OnWindowLoaded(Window window)
    {
        window.BaseOpened += OnWindowOpened;
        window.Closing += closing => WindowClosing?.Invoke(closing);
        window.Closed += OnWindowClosed;
    }

    void OnWindowOpened(Window window)
    {
        BringToFront(window);
        runtime.Ui.TellOpening();
        WindowOpened?.Invoke(window);
    }

    void OnWindowClosed(Window window)
    {
        window.Node.MoveToBack();
        _openedWindows.Remove(window);
        // It lasts until the end of the frame, but who waited for it may ask for the next one at once.
        if (window.Temporary)
            _windows.Remove(window.GetType());
        FollowTopmost();
    }

    void FollowTopmost() => Runtime.Input.IsMultiTouch = _openedWindows is [.., { AllowMultitouch: true }];

    T Prepare<T>(WindowOpenSource? source) where T : Window
    {
        var window = GetWindow<T>();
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

/// <summary>Which window stands for a base class in this kind of level.</summary>
public sealed record WindowVariant(Type Base, Type Type);

public static class WindowRegistration
{
    /// <summary>Lets everybody find this level's kind of a window by its base class.</summary>
    public static ScopeBuilder Window<TBase, T>(this ScopeBuilder services) where T : TBase where TBase : Window =>
        services.Instance(new WindowVariant(typeof(TBase), typeof(T)));
}
