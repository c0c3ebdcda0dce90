using System.Numerics;

namespace Game;

/// <summary>A window that fills the screen: a coloured head with the currencies, and what it is about on cream below.</summary>
public sealed class Page : WindowFrame
{
    const float Way = 70;

    internal Image Back { get; init; }
    internal Node Sides { get; init; }

    /// <summary>Between the wallpaper at both sides.</summary>
    internal Rect Sheet { get; init; }

    internal ColumnLayout Body { get; init; }

    /// <summary>Whether the content can be scrolled. Such a page is shown larger in a wide window, because it needs no fixed height.</summary>
    internal bool Scrolls { get; init; }

    internal HeaderLook Look { get; init; }
    internal LayoutItem Head { get; init; }
    internal PagePlace Place { get; init; }

    internal Group Whole { get; init; }
    internal Group Content { get; init; }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (Whole.Alpha, Content.Alpha, Content.Rect.AnchoredPosition) = (1, 1, default);
    }

    /// <summary>The world behind isn't drawn any more, so the page stands at once and its parts rise into place.</summary>
    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled()
            .Join(Content.FadeTo(1, .16f).From(0))
            .Join(Content.SlideYTo(0, .28f).From(-Way).Ease(Ease.OutBack));
    }

    internal override Tween Close()
    {
        Rest();
        return Whole.FadeTo(0, .16f).Unscaled();
    }

    /// <summary>
    /// Makes the scene that stands beside the list in a window that lies. It is built when it is first seen. Its units make the window
    /// <see cref="Lying.Height"/> high.
    /// </summary>
    public Func<Node>? Scene { private get; set; }

    /// <summary>Moves parts when the window has changed its shape, before the page is laid out.</summary>
    public Action? Arrange { private get; set; }

    /// <summary>From the upper edge of the screen to the end of the head.</summary>
    public float HeaderHeight
    {
        get;
        set
        {
            field = value;
            Head.Height = value - 11;
        }
    }

    /// <summary>The width of the list in a window that lies.</summary>
    public float ListWidth { get; set; } = Kit.PageWidth;

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        if (Scene is not null && Lying.IsNow)
            Place.Make(Scene);
        Arrange?.Invoke();
        if (Lying.IsNow)
            Lie();
        else
            Stand();
    }

    /// <summary>The list keeps its width and stands at the right. All other space belongs to the page's scene.</summary>
    void Lie()
    {
        var near = Scrolls ? Rect.Height / Lying.Height : 1;
        var (width, inset) = (ListWidth * near, Rect.Height * (1 - 1 / near) / 2);
        Content.Rect.Pivot = Corner.Right;
        Content.Rect.LocalScale = new(near, near, 1);
        (Content.Rect.AnchorMin, Content.Rect.AnchorMax) = (Corner.BottomRight, Corner.TopRight);
        Content.Rect.Offsets = new(-ListWidth, inset, 0, inset);
        (Sheet.AnchorMin, Sheet.AnchorMax) = (Corner.BottomRight, Corner.TopRight);
        Sheet.Offsets = new(-width - Kit.Gap, -Surfaces.PopupRadius, -Surfaces.PopupRadius, -Surfaces.PopupRadius);
        Body.Padding = Body.Padding with { Bottom = Kit.Margin };
        ShowHead(new(width, HeaderHeight * near));
        Back.At(Corner.TopRight);
        Sides.ActiveSelf = true;
        Place.Node.ActiveSelf = Scene is not null;
        if (Scene is not null)
            Place.Stand(width, near);
    }

    void Stand()
    {
        const float nearest = 1.3f, wide = 1900, step = .05f;
        var nearness = Scrolls ? Math.Clamp(MathF.Floor(Rect.Width / wide / step) * step, 1, nearest) : 1;
        var (width, inset) = (Kit.PageWidth * nearness / 2, Rect.Height * (1 - 1 / nearness) / 2);
        Content.Rect.Pivot = Corner.Center;
        Content.Rect.LocalScale = new(nearness, nearness, 1);
        (Content.Rect.AnchorMin, Content.Rect.AnchorMax) = (Sheet.AnchorMin, Sheet.AnchorMax) = (Corner.Bottom, Corner.Top);
        Content.Rect.Offsets = new(-Kit.PageWidth / 2, inset);
        Sheet.Offsets = new(-width - Kit.Gap, -Surfaces.PopupRadius);
        Body.Padding = Body.Padding with { Bottom = Kit.AboveDock / nearness };
        ShowHead(new(MathF.Ceiling(Rect.Width / 330) * 330, HeaderHeight * nearness));
        Back.At(Corner.Top);
        Sides.ActiveSelf = Rect.Width > 2 * width + 4 * Kit.Margin;
        Place.Node.ActiveSelf = false;
    }

    /// <summary>The head is drawn for its width. Steps keep a window that is being resized from asking for ever new pictures.</summary>
    void ShowHead(Vector2 size)
    {
        Back.Sprite = Surfaces.Header(size, Look.Tones, Look.Line, size * new Vector2(.5f, .3f));
        Back.Rect.Size = size;
    }
}

partial class Kit
{
    /// <summary>The greatest width of the content, so that its parts don't stand too far apart in wide windows.</summary>
    internal const float PageWidth = 1320;

    /// <summary>The height that the bottom bar and its main button cover.</summary>
    internal const float AboveDock = DockHeight + 88;

    /// <param name="mark">The picture on the wallpaper at both sides, in a wide window.</param>
    /// <param name="header">Below the currencies, in the coloured head.</param>
    /// <param name="headerHeight">From the upper edge of the screen to the end of the head.</param>
    public Page Page(string name, HeaderLook look, Sprite mark, float headerHeight, Node header, params ReadOnlySpan<Node> parts)
    {
        var back = Make("head", new Image { TakesTaps = false }).At(Corner.Top);
        var close = CloseButton().At(Corner.TopRight, -29, -18).Free();
        var body = Column(Gap, parts).Grow();
        body.Padding = new(Margin, Gap, Margin, AboveDock);
        var scrolls = false;
        // Lists run on behind the bottom bar.
        foreach (var part in parts)
            if (part.TryGet<Mask>(out var mask))
                (mask.Reach, scrolls) = (mask.Reach with { Bottom = 88 }, true);
        var head = Column(Gap, header).Aligned(Corner.Bottom);
        head.Padding = new(Margin, 147, Margin, 0);
        var height = new LayoutItem { Stretch = true };
        head.Node.Add(height);
        var content = Column(0, head, body, close);
        (content.Rect.AnchorMin, content.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        content.Rect.Offsets = new(-PageWidth / 2, 0, -PageWidth / 2, 0);
        var (whole, inside) = (new Group(), new Group());
        content.Node.Add(inside);
        // A wall, and on it the sheet that holds the content.
        var sheet = Surface(Surfaces.PopupFrame());
        (sheet.Rect.AnchorMin, sheet.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        var sides = Surface(Surfaces.Plate(new(look.Line, look.Dark), 1)).Fill().With(Pattern(mark).Fill(), sheet);
        var page = Make(name, new Page
        {
            Whole = whole, Content = inside, Back = back, Sides = sides, Sheet = sheet.Rect, Body = body, Scrolls = scrolls,
            Look = look, Head = height, HeaderHeight = headerHeight, CloseButton = close, Place = PagePlace.Make(this),
        }).Fill();
        page.Node.Add(new Image(Surfaces.Plate(Tones.Cream, 1)));
        page.Node.Add(whole);
        return page.With(sides, back, content, page.Place.Node);
    }
}
