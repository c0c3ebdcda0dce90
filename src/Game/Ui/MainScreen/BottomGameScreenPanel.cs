using R3;

namespace Game;

/// <summary>
/// The bar with the tabs of the features' pages. It stays visible above an open page, and leads from there to the other pages and back to the
/// level. Pages can also open above each other, for example the shop when the player lacks gems.
/// </summary>
sealed class BottomGameScreenPanel : Component
{
    readonly GameScreen _screen;
    readonly Group _group = new();
    readonly List<(IBottomTab Way, BottomTab Tab)> _tabs = [];
    BottomBar _bar;
    KitButton _wayBack;
    MUI _ui;
    Window? _page;
    float _shown = 1;

    BottomGameScreenPanel(GameScreen screen) => _screen = screen;

    public static BottomGameScreenPanel Create(GameScreen screen)
    {
        var panel = new BottomGameScreenPanel(screen);
        var node = Node.Ui("bottom panel").Fill();
        node.Add(panel._group);
        node.Add(panel);
        return panel;
    }

    void Construct(MUI ui, IEnumerable<IBottomTab> tabs, IEnumerable<IMainButton> mainButton)
    {
        _ui = ui;
        var kit = new Kit();
        _tabs.AddRange(tabs.OrderBy(tab => tab.Place).Select(tab => (tab, tab.Build(kit).Lockable())));
        // Each tab has a fixed side. As long as it is alone there, it has the whole side.
        var sides = _tabs.ToLookup(tab => tab.Way.Place <= BottomPlace.Upgrades, tab => tab.Tab);
        _bar = kit.BottomBar(mainButton.Only()?.Build(kit)?.Lockable(), [.. sides[true]], [.. sides[false]], turnsUpright: true, tones: _screen.BarTones, mainRise: _screen.HasQuestTrio ? 16 : 48);
        _bar.SpansScreen = false;
        _wayBack = kit.MainButton(_screen.WayBack.Icon, _screen.WayBack.Text).At(Corner.Bottom, 0, 48).Lies(BottomBar.StandAside);
        _wayBack.Node.ActiveSelf = false;
        Node.Add(Lying.Framed(Node.Ui("inside").With(_bar.With(_wayBack))));
    }

    /// <summary>Gone at once, and back with a fade when the result is disposed.</summary>
    public IDisposable Hide()
    {
        this.KillTweens();
        _shown = 0;
        return Disposable.Create(() => Tween.Between(0, 1, .4f, shown => _shown = shown, this).Unscaled());
    }

    protected override void OnCreate()
    {
        foreach (var (way, tab) in _tabs)
            tab.Clicked += () => Open(way);
        _wayBack.Clicked += CloseAll;
        Own(_ui.WindowOpened.Subscribe(OnOpened));
        Own(_ui.WindowClosing.Subscribe(OnClosing));
    }

    protected override void OnLateUpdate()
    {
        _group.Alpha = _page is not null ? 1 : _screen.Visibility * _shown;
        _group.BlocksTaps = _group.Alpha > 0;
    }

    /// <summary>Opens a page. It takes the place of an open one at once: the road would be seen between the two.</summary>
    void Open(IBottomTab way)
    {
        if (_page?.GetType() == way.Page)
            return;
        var (pages, next) = (Pages, _ui.GetWindow(way.Page));
        if (_page is null)
            next.OpenByFade();
        else if (next.IsClosing)
        {
            foreach (var window in pages)
                window.Close();
            _ui.GetWindow(way.Page).Open();
        }
        else if (next.IsOpened.CurrentValue)
        {
            // It lies below the others, and stays: if it came anew, an offer that waits would open before it.
            foreach (var window in pages.SkipWhile(window => window != next).Skip(1))
                window.CloseByFade();
        }
        else
        {
            // Whoever asks first comes first: an offer that waits would open between the two.
            next.Open();
            foreach (var window in pages)
                if (next.IsOpened.CurrentValue)
                    // The old page is still seen until the new one is drawn.
                    window.CloseByFade();
                else
                    window.Close();
        }
    }

    void CloseAll()
    {
        foreach (var window in Pages)
            window.CloseByFade();
    }

    void OnOpened(Window window)
    {
        if (!IsPage(window) && window != _screen)
            return;
        // The bar lies above the page, and below everything that opens later.
        Node.MoveToFront();
        if (IsPage(window))
            Show(window);
    }

    void OnClosing(Window window)
    {
        if (window != _page)
            return;
        Show(_ui.OpenedWindows.LastOrDefault(below => below != window && !below.IsClosing && IsPage(below)));
        window.Closed += SinkBack;
    }

    /// <summary>When a page has closed, popups that were open before it lie above the bar again.</summary>
    void SinkBack(Window page)
    {
        page.Closed -= SinkBack;
        foreach (var popup in _ui.OpenedWindows.SkipWhile(window => window != (_page ?? _screen)).Skip(1))
            popup.Node.MoveToFront();
    }

    /// <summary>The open pages, and the popups between them.</summary>
    Window[] Pages => [.. _ui.OpenedWindows.SkipWhile(window => !IsPage(window))];

    static bool IsPage(Window window) => window.Node.All<WindowFrame>().Any(frame => frame is Page || frame.HasBar);

    void Show(Window? page)
    {
        _page = page;
        _bar.Open = _tabs.Find(tab => tab.Way.Page == page?.GetType()).Tab;
        _wayBack.Node.ActiveSelf = _bar.SpansScreen = page is not null;
        _bar.Main?.Node.ActiveSelf = page is null;
    }
}
