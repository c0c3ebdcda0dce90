namespace Game;

/// <summary>Tabs like the cards of a file. One of them is open.</summary>
public sealed class Tabs : Component
{
    readonly List<Tab> _tabs = [];

    /// <summary>The player has tapped a tab. Whoever shows the content opens the tab then.</summary>
    public event Action<int>? Picked;

    public int Open
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < _tabs.Count; i++)
                _tabs[i].Show(i == value);
        }
    } = -1;

    /// <summary>Does what a tap on the tab does.</summary>
    public void Pick(int index) => Picked?.Invoke(index);

    /// <summary>The badge of a tab, for the number of new things or a gift.</summary>
    public Badge BadgeOf(int index) => _tabs[index].Badge;

    /// <summary>Shows whether the player can afford an upgrade behind the tab.</summary>
    public void ShowUpgrade(int index, bool canUpgrade) => _tabs[index].Arrow.Node.ActiveSelf = canUpgrade;

    internal void Add(Tab tab)
    {
        var index = _tabs.Count;
        _tabs.Add(tab);
        tab.Button.Clicked += () => Picked?.Invoke(index);
    }

    internal sealed record Tab(Button Button, Image Back, Label Label, Badge Badge, Image Arrow)
    {
        public void Show(bool isOpen)
        {
            Back.Sprite = Surfaces.Tab(isOpen);
            Back.Rect.Offsets = new(0, isOpen ? 0 : 15, 0, 0);
            Label.Style = isOpen ? Letters.Value(44) : Letters.Outlined(42) with { Color = Color.Hex(0xD6E2FF) };
            Label.Rect.Offsets = new(15, isOpen ? 0 : 15, 15, 0);
        }
    }
}

partial class Kit
{
    /// <summary>Tabs for the upper edge of the content that they show.</summary>
    public Tabs Tabs(params ReadOnlySpan<string> texts)
    {
        var tabs = new Tabs();
        var row = Row(4);
        row.Node.Add(new LayoutItem { Height = 99, Stretch = true });
        row.Node.Add(tabs);
        foreach (var text in texts)
        {
            var back = Make("back", new Image()).Fill();
            var label = Text(text, Letters.Outlined(42)).Fill();
            var (mark, arrow) = (Badge(), UpgradeBadge(48).At(Corner.TopRight, Corner.Center, -20, -8));
            arrow.Node.ActiveSelf = false;
            var button = Make(text, new Button(), 0, 99).With(back, label, mark, arrow);
            button.Node.Add(new LayoutItem { Grow = 1, Stretch = true });
            row.With(button);
            tabs.Add(new(button, back, label, mark, arrow));
        }
        tabs.Open = 0;
        return tabs;
    }
}
