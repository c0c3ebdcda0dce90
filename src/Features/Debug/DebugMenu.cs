namespace Features;

/// <summary>
/// All pages of all features, at the side of the running game. It stands on a canvas of its own, so that it can be used in the middle of
/// a lesson or over any window, and none of these notices.
/// </summary>
sealed partial class DebugMenu(Scope level) : Component
{
    /// <summary>More results aren't shown: another letter brings up what is missing.</summary>
    const int MostFound = 40;

    static readonly Logger Log = Logger.For<DebugMenu>();

    (IDebugPage Page, DebugCommand[] Commands)[] _pages = [];
    int _page, _chosen;
    bool _isHidden;

    bool IsOpen => _panel is { ActiveSelf: true };

    DebugLine[] Lines => [.. _commands.Content.Node.Children.Select(line => line.Require<DebugLine>())];

    protected override void OnUpdate()
    {
        var input = Runtime.Current.Input;
        if (input.IsPressed(Key.F2) || _isHidden && Runtime.Current.Pointers.Down is not [])
            SetHidden(!_isHidden);
        if (input.IsPressed(Key.F3) && Runtime.Current.Display.Capture() is { Pixels: { } picture })
            Log.Info($"Saved {level.Get<DebugTools>().SavePicture(picture)}");
        if (input.IsPressed(Key.F1))
            Toggle();
        if (!IsOpen)
            return;
        // The menu waits until the key is released: pressing it closes a window of the game.
        if (input.IsReleased(Key.Escape))
            Toggle();
        else if (input.IsPressed(Key.Down) || input.IsPressed(Key.Up))
            Choose(_chosen + (input.IsPressed(Key.Down) ? 1 : -1));
        else if (input.IsPressed(Key.Tab))
            Open((_page + (input.IsHeld(Key.Shift) ? _pages.Length - 1 : 1)) % _pages.Length);
    }

    public void Toggle()
    {
        if (_panel is null)
            BuildPanel(new());
        else
            _panel.ActiveSelf = !_panel.ActiveSelf;
        _search.Clear();
        _search.IsFocused = IsOpen;
        _handle.ActiveSelf = !IsOpen;
    }

    /// <summary>For pictures: nothing but the world is left, until the next key or tap.</summary>
    void SetHidden(bool isHidden)
    {
        _isHidden = isHidden;
        foreach (var canvas in (Node[])[Node, level.Get<MUI>().Canvas.Node])
            canvas.GetOrAdd<Group>().Alpha = isHidden ? 0 : 1;
    }

    void BuildPanel(Kit kit)
    {
        _pages = [.. level.All<IDebugPage>().OrderBy(page => page.Name, StringComparer.OrdinalIgnoreCase).Select(page => (page, DebugCommands.On(page).ToArray()))];
        Node.Add(_panel = Panel(kit, level.Get<DebugTools>().Menu));
        _search.Changed += _ => Fill();
        _search.Entered += _ => Confirm().Detach();
        Open(0);
    }

    /// <summary>Runs the chosen command, or leads to its field, which must not react to the same stroke of the key.</summary>
    async Task Confirm()
    {
        await Wait.Frames(1, Token);
        if (Lines.ElementAtOrDefault(_chosen) is not { } line)
            return;
        if (line.Field is { } field)
            field.IsFocused = true;
        else
        {
            line.Run();
            _search.IsFocused = true;
        }
    }

    void Open(int page)
    {
        _page = page;
        _search.Clear();
        Fill();
    }

    /// <summary>Shows what was searched for on all pages, or everything on one.</summary>
    void Fill()
    {
        var words = _search.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var all = from page in words is [] ? [_pages[_page]] : _pages from command in page.Commands select (page.Page.Name, Command: command);
        Show([.. all.Where(entry => words.All(word => $"{entry.Name} {entry.Command.Label}".Contains(word, StringComparison.OrdinalIgnoreCase)))
            .Take(words is [] ? int.MaxValue : MostFound)], isSearch: words is not []);
        Choose(0);
    }

    void Choose(int line)
    {
        var lines = Lines;
        _chosen = Math.Clamp(line, 0, Math.Max(0, lines.Length - 1));
        foreach (var (index, other) in lines.Index())
            other.IsChosen = index == _chosen;
        if (_chosen < lines.Length)
            _commands.Show(lines[_chosen].Rect);
    }
}
