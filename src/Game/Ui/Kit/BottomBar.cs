namespace Game;

/// <summary>The way to all pages, with the level's main button in the middle.</summary>
public sealed partial class BottomBar : Component, ITurningBar
{
    /// <summary>The greatest width over the world, so that the corners of a wide window stay free.</summary>
    const float Widest = Kit.PageWidth + 2 * Kit.Margin;

    public KitButton? Main { get; internal init; }
    public IReadOnlyList<BottomTab> Tabs { get; internal init; }

    /// <summary>The tab of the open page; null on the level itself.</summary>
    public BottomTab? Open
    {
        get;
        set
        {
            field = value;
            foreach (var tab in Tabs)
                tab.IsOpen = tab == value;
        }
    }

    /// <summary>Whether the bar reaches from edge to edge, as it does below a page.</summary>
    public bool SpansScreen
    {
        get;
        set
        {
            field = value;
            OnRectSizeChanged();
        }
    } = true;

    public Tones Tones { get; internal init; } = Tones.Dock;

    internal Image Plate { get; init; }

    /// <summary>The tabs at both sides of the main button.</summary>
    internal IReadOnlyList<Node> Halves { get; init; }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        if (TurnsUpright && Lying.IsNow != _isUpright)
            Turn();
        if (_isUpright)
            ShowSpine();
        else
            Plate.Rect.Offsets = new(SpansScreen ? 0 : Math.Max(0, (Rect.Width - Widest) / 2), 0);
    }
}

/// <summary>A bar that lies at the bottom of a portrait window, and stands at the left edge of a landscape window.</summary>
public interface ITurningBar
{
    bool Stands { get; }
}

/// <summary>A tab of the bottom bar, which opens a page.</summary>
public sealed class BottomTab : Button
{
    internal Image Back { get; init; }
    internal Image Picture { get; init; }
    internal Label Label { get; init; }

    internal Image Padlock { get; init; }

    /// <summary>The number of gifts on the page.</summary>
    public Badge Badge { get; internal init; }

    internal Image Arrow { get; init; }

    /// <summary>Whether the player can afford an upgrade on the page.</summary>
    public bool CanUpgrade { get => Arrow.Node.ActiveSelf; set => Arrow.Node.ActiveSelf = value; }

    internal Image Guest { get; init; }

    /// <summary>A picture that hops in place of the tab's own, as long as something special waits on the page. Null: nothing does.</summary>
    public Sprite? Waiting
    {
        set
        {
            (Guest.Node.ActiveSelf, Picture.Alpha) = (value is not null, value is null ? 1 : 0);
            if (value is not null)
                Guest.Sprite = value;
        }
    }

    /// <summary>Greys the tab out until its page can be opened. The owner tells the player when that will be.</summary>
    public bool IsLocked
    {
        set
        {
            Padlock.Node.ActiveSelf = Badge.IsHushed = value;
            (Picture.Color, Label.Alpha) = value ? (Color.Hex(0x8E9BB8, .7f), .6f) : (Color.White, 1);
        }
    }

    internal bool IsOpen
    {
        set
        {
            Back.Node.ActiveSelf = value;
            Picture.Rect.Size = new(value ? 150 : 125);
            Picture.Rect.AnchoredPosition = new(0, value ? 40 : 27);
            Label.Style = Letters.Outlined(value ? 42 : 37) with { Color = Color.Hex(value ? 0xFFF3A0u : 0xFFFFFF) };
        }
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(Picture, .9f);
}

partial class Kit
{
    internal const float DockHeight = 209;

    /// <param name="main">Stands in the middle, and above the bar.</param>
    /// <param name="turnsUpright">Whether the bar stands at the left edge in a window that lies. Such a bar fills its frame.</param>
    /// <param name="tones">The colours of the place that the bar belongs to.</param>
    /// <param name="mainRise">The height of the main button above the lower edge.</param>
    public BottomBar BottomBar(KitButton? main, IReadOnlyList<BottomTab> left, IReadOnlyList<BottomTab> right, bool turnsUpright = false, Tones? tones = null, float mainRise = 48)
    {
        var plate = Make("dock", new Image()).Fill();
        var (first, second) = (Tabs(left), Tabs(right));
        var content = Row(0, first, Space(404), second);
        var bar = Make("bottom bar", new BottomBar { Main = main, Tabs = [.. left, .. right], Plate = plate, Halves = [first, second], TurnsUpright = turnsUpright, Tones = tones ?? Tones.Dock });
        bar.Open = null;
        bar.LieDown();
        main?.At(Corner.Bottom, 0, mainRise);
        if (turnsUpright)
            main?.Lies(Game.BottomBar.StandAside);
        return main is null ? bar.With(plate, content) : bar.With(plate, content, main);

        Node Tabs(IReadOnlyList<BottomTab> tabs)
        {
            var row = Row(0).Grow();
            foreach (var tab in tabs)
                row.With(Node.Ui("place").Sized(tab.Rect.Width, DockHeight).With(tab.Fill()).Grow());
            return row;
        }
    }

    public BottomTab BottomTab(Sprite icon, string text)
    {
        var back = Picture(Surfaces.Block(new(0x7FB2FF, 0x3565D6), 40, shadow: false), 213, 295).At(Corner.Bottom, 0, -60);
        var picture = Icon(icon, 125);
        var guest = Icon(icon, 0).Fill().Stirring(new Jump(26, 1.5f, .4f));
        guest.Node.ActiveSelf = false;
        picture.With(guest);
        var label = Text(text, Letters.Outlined(37)).Fill(new(4, DockHeight - 67, 4, 17));
        var mark = Badge().At(Corner.Top, Corner.Center, 59, -28);
        var arrow = UpgradeBadge(56).At(Corner.Top, Corner.Center, 59, -28);
        arrow.Node.ActiveSelf = false;
        var padlock = Icon(Art.Icon.Lock, 74).At(Corner.Center, 44, 10);
        var tab = Make(text, new BottomTab { Back = back, Picture = picture, Guest = guest, Label = label, Badge = mark, Arrow = arrow, Padlock = padlock }, 220, DockHeight);
        tab.Node.Add(new Image { Color = Color.Clear });
        tab.IsLocked = false;
        return tab.With(back, picture, label, padlock, arrow, mark);
    }
}
