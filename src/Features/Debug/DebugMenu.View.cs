using System.Numerics;

namespace Features;

partial class DebugMenu
{
    /// <summary>Over windows and commercials, and below the loading screen.</summary>
    const int Order = 850;

    const float Width = 1276, Padding = 30, PagesWidth = 300;

    static readonly TextStyle Words = Letters.Value(40, 0xFFFFFF) with { Align = TextAlign.Left };

    Node? _panel;
    Node _handle;
    TextInput _search;
    ScrollView _pageList, _commands;

    float LineWidth => _panel!.Rect.Size.X - 2 * Padding - PagesWidth - Gap;

    /// <summary>The button that opens the menu: everything else is built when it is first used.</summary>
    public static Node Create(Scope level)
    {
        var root = Node.Ui("debug");
        var menu = new DebugMenu(level);
        root.Add(new Canvas { Order = Order });
        root.Add(menu);
        var handle = Handle(new(), level.Get<DebugTools>().Menu);
        handle.Clicked += menu.Toggle;
        root.Add(handle);
        menu._handle = handle;
        return root;
    }

    static KitButton Handle(Kit kit, DebugMenuSettings settings)
    {
        var handle = settings.ButtonText is "" ? kit.IconButton(Look.Quiet, Icon.Wrench, 88) : kit.Button(Look.Quiet, "").Sized(200, 88);
        foreach (var label in settings.ButtonText is "" ? [] : handle.Node.All<Label>())
            (label.Text, label.Style) = (settings.ButtonText, label.Style with { Size = settings.ButtonFontSize });
        if (settings.ButtonPosition is { } place)
            Lay(handle.Rect, place, scale: 1);
        else
            handle.At(Corner.Left, Corner.Left, -22, 200);
        return handle;
    }

    /// <summary>Places a part in the window. At a smaller scale, it holds more.</summary>
    static void Lay(Rect rect, DebugMenuPlace place, float scale) => (rect.AnchorMin, rect.AnchorMax, rect.Offsets) =
        (new(place.X, 1 - place.Y - place.Height / scale), new(place.X + place.Width / scale, 1 - place.Y), default);

    Node Panel(Kit kit, DebugMenuSettings settings)
    {
        _search = kit.TextField(maxLength: 40).Grow();
        var (hide, close) = (kit.IconButton(Look.Quiet, Icon.Video), kit.CloseButton());
        hide.Clicked += () => SetHidden(true);
        close.Clicked += Toggle;
        _pageList = kit.List(8, [.. _pages.Select((page, index) => PageButton(page.Page.Name, () => Open(index)))]);
        _pageList.Node.Require<LayoutItem>().Width = PagesWidth;
        _commands = kit.List(8);
        var panel = Make("panel", new Image(Surfaces.Panel(Tones.Navy, 44)));
        panel.Node.Add(new ColumnLayout { Gap = Gap, Padding = new(Padding) });
        var scale = settings.ContentScale;
        (panel.Rect.Pivot, panel.Transform.LocalScale) = (Vector2.UnitY, new(scale, scale, 1));
        if (settings.MenuPosition is { } place)
            Lay(panel.Rect, place, scale);
        else
            (panel.Rect.AnchorMin, panel.Rect.AnchorMax, panel.Rect.Offsets) = (new(0, 1 - 1 / scale), Vector2.UnitY, new(Gap, Gap, -Gap - Width, Gap));
        return panel.With(kit.Row(Gap, _search, hide, close), kit.Row(Gap, _pageList, _commands).Grow());
    }

    void Show((string Page, DebugCommand Command)[] found, bool isSearch)
    {
        foreach (var (index, page) in _pageList.Content.Node.Children.Index())
            page.Require<Image>().Sprite = Surfaces.Plate(index == _page && !isSearch ? Tones.Sky : DebugLine.Ground, 22);
        _commands.Content.Holding([.. found.Select(entry => DebugLine.Of(entry.Command, isSearch ? entry.Page : "", LineWidth, back: _search))]);
    }

    static Node PageButton(string name, Action open)
    {
        var button = Make(name, new Button());
        button.Node.Add(new Image());
        button.Node.Add(new LayoutItem { Height = 84, Stretch = true });
        button.Clicked += open;
        return button.With(Make("name", new Label(name, Words)).Fill(new(Gap, 0)));
    }
}
