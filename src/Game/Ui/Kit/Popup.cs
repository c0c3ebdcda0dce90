using System.Numerics;

namespace Game;

/// <summary>A window over the darkened screen.</summary>
public sealed class Popup : WindowFrame
{
    internal Image Dim { get; init; }
    internal Group Body { get; init; }
    internal Rect Room { get; init; }

    /// <summary>How far the picture in the head may reach above the popup.</summary>
    internal float Hat { get; init; }

    public Label Title { get; internal init; }

    /// <summary>The panel that pops up.</summary>
    public Rect Panel { get; internal init; }

    public PopupMotion Motion { get; set; } = PopupMotion.Default;

    /// <summary>Changes the colours of the head.</summary>
    public HeaderLook Look
    {
        set
        {
            Node.All<PopupHead>().Single().Look = value;
            if (Title.Style.Outline is not null)
                Title.Style = Title.Style with { Outline = new(Color.Hex(value.Dark)) };
        }
    }

    /// <summary>How dark it is behind the popup.</summary>
    public float DimAlpha { get; set; } = .59f;

    internal Vector2 CloseButtonRest { get; private set; }

    /// <summary>A tap beside the popup does what its close button does.</summary>
    public Popup ClosedByBackdrop()
    {
        var behind = new Button { IsBackdrop = true };
        behind.Clicked += CloseButton.Click;
        Dim.Node.Add(behind);
        return this;
    }

    /// <summary>Gives the popup more width for its parts in a window that lies.</summary>
    public Popup Widening(float inside)
    {
        Panel.Node.Lies(panel => panel.Rect.Width = inside + 2 * Surfaces.PopupRim);
        Node.All<PopupHead>().Single().Node.Lies(head => head.Rect.Width = inside);
        return this;
    }

    protected override void OnCreate() => CloseButtonRest = CloseButton.Rect.AnchoredPosition;

    protected override void OnLateUpdate() => StandNear();

    /// <summary>In a window that is wider than high, everything on the canvas is small. So the popup grows as far as it fits, with the picture above it.</summary>
    internal void StandNear()
    {
        const float nearest = 1.45f, wide = 1550, air = 90;
        var (room, above) = (Rect.Height / 2 - air, Panel.Height * (1 - Panel.Pivot.Y));
        var nearness = Math.Clamp(Math.Min(Rect.Width / Math.Max(wide, Panel.Width + 2 * air), 2 * room / (Panel.Height + Hat)), 1, nearest);
        var place = new Vector2(0, nearness > 1 ? Math.Min(0, room - nearness * (above + Hat)) : 0);
        if (Room.LocalScale.X == nearness && Room.AnchoredPosition == place)
            return;
        (Room.LocalScale, Room.AnchoredPosition) = (new(nearness, nearness, 1), place);
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (Dim.Alpha, Body.Alpha, Panel.LocalScale, Panel.AnchoredPosition) = (DimAlpha, 1, Vector3.One, default);
        CloseButton.Rect.AnchoredPosition = CloseButtonRest;
    }

    internal override Tween Open() => Start(Motion.Open);
    internal override Tween Close() => Start(Motion.Close);

    /// <summary>Real time: a popup must come and go also while the game stands still.</summary>
    Sequence Start(Func<Popup, Sequence> motion)
    {
        Runtime.Current.Tweens.Kill(this);
        return motion(this).Unscaled();
    }
}

/// <summary>Paints the head of a popup.</summary>
/// <param name="light">Where the rays come from, in shares of its size.</param>
sealed class PopupHead(Vector2 light) : Component
{
    const float Radius = Surfaces.PopupRadius - Surfaces.PopupRim + 2;

    public HeaderLook Look
    {
        get;
        set
        {
            field = value;
            Node.Require<Image>().Sprite = Surfaces.Header(Rect.Size, value.Tones, value.Line, light * Rect.Size, Radius);
        }
    } = HeaderLook.Gold;

    protected override void OnRectSizeChanged() => Look = Look;
}

partial class Kit
{
    const float PopupWidth = 1137;

    internal const float PopupInside = PopupWidth - 2 * Surfaces.PopupRim;

    /// <summary>The highest picture above a popup: a person with a hat who looks out of the head.</summary>
    const float Hat = 250;

    /// <summary>A window with its title above and its parts one below the other.</summary>
    public Popup Popup(string title, params ReadOnlySpan<Node> parts) => Popup(title, HeaderLook.Gold, parts);

    public Popup Popup(string title, HeaderLook look, params ReadOnlySpan<Node> parts)
    {
        var label = Text(title, Letters.Title(84, look.Dark) with { Wrap = true, LineHeight = .85f }).Fill(new(150, 0, 150, 11));
        return Popup(title, label, 0, Header(look, 205, new(.5f, .6f)).With(label), parts);
    }

    /// <summary>A window about somebody or something, whose picture breaks out of the head.</summary>
    /// <param name="below">Stands below the title.</param>
    public Popup PicturePopup(string title, HeaderLook look, Node art, Node below, params ReadOnlySpan<Node> parts)
    {
        const float height = 346, artRoom = 548;
        var label = Text(title, Letters.Title(77, look.Dark) with { Align = TextAlign.Left, Wrap = true, LineHeight = .85f });
        // The column sets the width. A tag with its own width would be too wide in some languages.
        below.Get<SizeFitter>()?.Enabled = false;
        var texts = Column(9, label, below).Aligned(Corner.Left).Fill(new(artRoom, 28, 76, 26));
        var header = Header(look, height, new(.25f, .4f));
        return Popup(title, label, Hat, header.With(art.At(Corner.BottomLeft, Corner.Bottom, artRoom / 2 - 27, -33), texts), parts);
    }

    /// <summary>A window with tabs in its head. It shows the panel of the one that the player picks.</summary>
    /// <param name="height">The height of all panels, so that the window doesn't move when the player changes between them.</param>
    public Popup TabbedPopup(string title, HeaderLook look, float height, params (string Name, Node Panel)[] panels)
    {
        const float headerHeight = 290;
        var label = Text(title, Letters.Title(84, look.Dark)).Fill(new(150, 0, 150, 105));
        var tabs = Tabs([.. panels.Select(panel => panel.Name)]).Fill(new(Margin, headerHeight - 99, Margin, 0));
        var room = Node.Ui("panels").Sized(PopupInside - 92, height).With([.. panels.Select(panel => panel.Panel.Fill())]);
        tabs.Picked += Show;
        Show(0);
        return Popup(title, label, 0, Header(look, headerHeight, new(.5f, .4f)).With(label, tabs), [room]);

        void Show(int picked)
        {
            tabs.Open = picked;
            foreach (var (index, (_, panel)) in panels.Index())
                panel.ActiveSelf = index == picked;
        }
    }

    /// <summary>A window whose tall head is all picture. Its title stands below, as the first of its parts. Without any, it is only the picture.</summary>
    public Popup StagePopup(Label title, float headHeight, Node head, params ReadOnlySpan<Node> parts) =>
        Popup("stage", title, Hat, Header(HeaderLook.Gold, headHeight, new(.5f, .55f)).With(head), parts);

    Popup Popup(string name, Label title, float hat, Image header, ReadOnlySpan<Node> parts)
    {
        var body = Column(44, parts);
        body.Padding = new(46, 46, 46, 33);
        (body.Node.ActiveSelf, header.Alpha) = (parts.Length > 0, parts.Length > 0 ? 1 : 0);
        var panel = Make("panel", new Image(Surfaces.PopupFrame()), PopupWidth);
        // A little below the middle, for the hats that break out of the head.
        panel.Rect.Pivot = new(.5f, .52f);
        panel.Node.Add(new ColumnLayout { Padding = new(Surfaces.PopupRim) });
        panel.Node.Add(new SizeFitter { Width = false });
        var close = CloseButton().At(Corner.TopRight, Corner.Center, -18, -18).Free();
        var group = new Group();
        panel.Node.Add(group);
        var dim = Make("dim", new Image { Color = Color.Hex(0x120E30, .59f) }).Fill();
        var room = Node.Ui("room").Fill().With(panel.With(header, body, close));
        return Make(name, new Popup { Dim = dim, Body = group, Title = title, Hat = hat, Room = room.Rect, Panel = panel.Rect, CloseButton = close })
            .Fill().With(dim, room);
    }

    static Image Header(HeaderLook look, float height, Vector2 light)
    {
        var (header, head) = (Make("head", new Image { TakesTaps = false }, PopupInside, height), new PopupHead(light));
        header.Node.Add(head);
        head.Look = look;
        return header;
    }
}
