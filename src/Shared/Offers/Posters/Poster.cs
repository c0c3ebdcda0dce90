namespace Shared;

/// <summary>
/// A window that shows a place. It fills tall screens and those that lie; in shapes between, it stands in the middle as a poster. Its parts are
/// placed on <see cref="Width"/> by <see cref="Height"/> units, and get smaller where there is less room.
/// </summary>
public sealed class Poster : WindowFrame
{
    public const float Width = 1320, Height = 2347;

    /// <summary>How far the picture behind goes on above and below, for screens that are taller than the poster.</summary>
    public const float Reach = 500;

    const float Way = 140, Dark = .7f;

    internal Image Dim { get; init; }
    internal Group Sheet { get; init; }
    internal Node Stage { get; init; }
    internal Node Edges { get; init; }
    internal PosterSpread Spread { get; init; }
    internal Label Title { get; init; }
    internal Label Joke { get; init; }

    /// <summary>How far title and joke are from the middle, in a window that stands.</summary>
    internal float Aside { get; init; }

    /// <summary>Places the parts in a window of any shape. Without it, <see cref="PosterSpread"/> does.</summary>
    public Action<PageShape>? Arrange { private get; set; }

    /// <summary>Gives the poster another title and joke.</summary>
    public void Rename(Heading heading)
    {
        Title.SetText(heading.Title);
        Joke.SetText(heading.Joke);
        (Title.Style, Joke.Style) = (Title.Style with { Outline = Letters.Title(Title.Style.Size, heading.Dark).Outline }, Letters.Outlined(Joke.Style.Size, heading.Dark));
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (Dim.Alpha, Sheet.Alpha, Sheet.Rect.AnchoredPosition) = (Dark, 1, default);
    }

    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled()
            .Join(Dim.FadeTo(Dark, .2f).From(0))
            .Join(Sheet.FadeTo(1, .16f).From(0))
            .Join(Sheet.SlideYTo(0, .32f).From(-Way).Ease(Ease.OutBack));
    }

    internal override Tween Close()
    {
        Rest();
        return new Sequence(this).Unscaled()
            .Join(Dim.FadeTo(0, .2f))
            .Join(Sheet.FadeTo(0, .16f))
            .Join(Sheet.SlideYTo(-Way, .18f).Ease(Ease.InQuad));
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged() => Lay();
    protected override void OnDisable() => HidesWorld.Value = false;

    protected override void OnLateUpdate()
    {
        var stands = Sheet.Alpha == 1 && Sheet.Rect.AnchoredPosition == default;
        HidesWorld.Value = stands && !Edges.ActiveSelf;
        if (stands)
            Dim.Alpha = Edges.ActiveSelf ? Dark : 0;
    }

    /// <summary>Places all parts again, for instance after some were added.</summary>
    public void Lay()
    {
        var lies = Lying.IsNow;
        var near = lies ? Spread.NearIn(Rect.Size) : Math.Min(1, Rect.Height / Height);
        var size = lies ? Rect.Size / near : new(Width, Height);
        Stage.Rect.LocalScale = new(near, near, 1);
        Stage.Rect.Size = size;
        (Sheet.Rect.AnchorMin, Sheet.Rect.AnchorMax) = lies ? (Corner.BottomLeft, Corner.TopRight) : (Corner.Bottom, Corner.Top);
        var aside = lies ? 0 : -Width / 2;
        Sheet.Rect.Offsets = new(aside, 0, aside, 0);
        Edges.ActiveSelf = !lies && Rect.Width > Width + 4;
        if (lies)
            Spread.Lie(size, isAlone: Arrange is null);
        else
            Spread.Stand();
        if (Arrange is null)
            return;
        foreach (var line in new[] { Title, Joke })
            line.Rect.AnchoredPosition = line.Rect.AnchoredPosition with { X = lies ? 0 : Aside };
        Arrange(new(lies, near, size));
    }
}

/// <summary>The picture behind a poster.</summary>
/// <param name="Beside">The pictures beside it in a window that lies: -1 is the next to the left, 1 the next to the right.</param>
public sealed record Scenery(Sprite Middle, Func<int, Sprite> Beside)
{
    /// <summary>Every other picture is mirrored, so that no seam is seen between them.</summary>
    public bool IsWallpaper { get; init; } = true;

    /// <summary>
    /// In a window that lies, the lower part of the picture is shown, and not the upper one. For posters that place their parts themselves.
    /// </summary>
    public bool HasGround { get; init; }

    public static implicit operator Scenery(Sprite picture) => new(picture, _ => picture);
}

/// <summary>The keys of an offer's title, and of one joke in one line.</summary>
/// <param name="Dark">The colour around the letters.</param>
/// <param name="Aside">Moves the texts to the right, or to the left if negative, to make room for a head or a clock.</param>
public sealed record Heading(string Title, string Joke, uint Dark, float Aside = 0)
{
    public TextStyle? Style { get; init; }
}

static partial class PosterParts
{
    /// <summary>Where a title may begin beside a clock in the upper left corner.</summary>
    const float ClockRoom = 410;

    /// <param name="back">Made with <see cref="Backdrop(string, Action{SkiaSharp.SKCanvas})"/>.</param>
    public static Poster Poster(this Kit kit, Heading heading, Scenery back, params ReadOnlySpan<Node> parts)
    {
        var (title, joke) = (heading.Style ?? Letters.Title(150, heading.Dark), Letters.Outlined(50, heading.Dark));
        var stage = Node.Ui("stage").Sized(Shared.Poster.Width, Shared.Poster.Height).At(Corner.Center);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var room = heading.Aside > 0 ? 2 * (Shared.Poster.Width / 2 + heading.Aside - ClockRoom) : 930;
        var name = kit.Text(heading.Title, title).Sized(room, title.Size * 1.14f).At(Corner.Top, heading.Aside, -60);
        var line = kit.Text(heading.Joke, joke).Sized(1000, 64).At(Corner.Top, heading.Aside, -66 - title.Size * 1.1f);
        Node[] head = [name.Node, line.Node];
        var spread = new PosterSpread(back, [.. parts], heading.Title.Length > 0 ? head : []);
        stage.Add(spread.Back);
        stage.Add(parts);
        stage.Add(head);
        stage.Add(Make("purse", new VisitingPurse { Behind = [.. head.Concat(spread.Timers).Select(text => text.GetOrAdd<Group>())] }).Fill(), close);
        var (sheet, group) = (Node.Ui("sheet"), new Group());
        sheet.Add(group);
        sheet.Add(new Mask());
        var edges = Node.Ui("edges").Fill().With(Edge(Corner.BottomLeft, Corner.TopLeft), Edge(Corner.BottomRight, Corner.TopRight));
        sheet.Add(stage, edges);
        var dim = kit.Dim();
        return Make("poster", new Poster { Dim = dim, Sheet = group, Stage = stage, Edges = edges, Spread = spread,
            Title = name, Joke = line, Aside = heading.Aside, CloseButton = close }).Fill().With(dim, sheet);
    }

    /// <summary>A picture in the poster's size whose drawing goes on beyond its upper and lower edge.</summary>
    public static Sprite Backdrop(string name, Action<SkiaSharp.SKCanvas> draw) => new(name, new(Shared.Poster.Width, Shared.Poster.Height, draw)
    {
        Detail = 1, Bleed = new(60, Shared.Poster.Reach, 60, Shared.Poster.Reach),
    });

    /// <summary>A picture that is repeated at both sides, without what is there only once, such as the sun.</summary>
    /// <param name="draw">Draws the picture. It is told whether to draw what is there only once.</param>
    public static Scenery Backdrop(string name, Action<SkiaSharp.SKCanvas, bool> draw)
    {
        var sides = Backdrop($"{name} aside", canvas => draw(canvas, false));
        return new(Backdrop(name, canvas => draw(canvas, true)), _ => sides);
    }

    /// <summary>One place from end to end, of which a window that stands shows the middle.</summary>
    /// <param name="draw">Draws all of it, from <see cref="Washes.West"/> to <see cref="Washes.East"/>.</param>
    public static Scenery Panorama(string name, Action<SkiaSharp.SKCanvas> draw)
    {
        var pictures = new System.Collections.Concurrent.ConcurrentDictionary<int, Sprite>();
        return new(Backdrop(name, draw), place => pictures.GetOrAdd(place, Part)) { IsWallpaper = false };

        Sprite Part(int place) => Backdrop($"{name} {place}", canvas =>
        {
            canvas.Save();
            canvas.Translate(-place * Shared.Poster.Width, 0);
            draw(canvas);
            canvas.Restore();
        });
    }

    static Image Edge(System.Numerics.Vector2 from, System.Numerics.Vector2 to)
    {
        var edge = Picture(Surfaces.Plate(Tones.White, 1), 12, 100);
        (edge.Rect.AnchorMin, edge.Rect.AnchorMax) = (from, to);
        edge.Rect.Offsets = new(-6, 0, -6, 0);
        return edge;
    }
}
