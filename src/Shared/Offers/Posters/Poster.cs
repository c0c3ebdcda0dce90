namespace Shared;

/// <summary>
/// A window that is a place: it fills a tall screen, and stands as a poster in the middle of a wide one. What is on it is drawn for
/// <see cref="Width"/> by <see cref="Height"/>, and gets smaller where there is less room.
/// </summary>
public sealed class Poster : WindowFrame
{
    public const float Width = 1320, Height = 2347;

    /// <summary>How far the picture behind goes on above and below, for screens that are taller still.</summary>
    public const float Reach = 500;

    const float Way = 140, Dark = .7f;

    internal Image Dim { get; init; }
    internal Group Sheet { get; init; }
    internal Node Stage { get; init; }
    internal Node Edges { get; init; }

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

    protected override void OnRectSizeChanged()
    {
        var scale = Math.Min(1, Rect.Height / Height);
        Stage.Rect.LocalScale = new(scale, scale, 1);
        Edges.ActiveSelf = Rect.Width > Width + 20;
    }
}

/// <summary>What an offer is called, by its key, and one joke in one line.</summary>
/// <param name="Dark">Around the letters.</param>
/// <param name="Aside">Makes room for somebody's head.</param>
public sealed record Heading(string Title, string Joke, uint Dark, float Aside = 0)
{
    public TextStyle? Style { get; init; }
}

static partial class PosterParts
{
    /// <param name="back">Made with <see cref="Backdrop"/>.</param>
    public static Poster Poster(this Kit kit, Heading heading, Sprite back, params ReadOnlySpan<Node> parts)
    {
        var (title, joke) = (heading.Style ?? Letters.Title(150, heading.Dark), Letters.Outlined(50, heading.Dark));
        var stage = Node.Ui("stage").Sized(Shared.Poster.Width, Shared.Poster.Height).At(Corner.Center);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        stage.Add(Picture(back, Shared.Poster.Width, Shared.Poster.Height).At(Corner.Center));
        stage.Add(parts);
        stage.Add(
            kit.Text(heading.Title, title).Sized(930, title.Size * 1.14f).At(Corner.Top, heading.Aside, -60),
            kit.Text(heading.Joke, joke).Sized(1000, 64).At(Corner.Top, heading.Aside, -66 - title.Size * 1.1f),
            Make("purse", new VisitingPurse(), Shared.Poster.Width, Shared.Poster.Height), close);
        var (sheet, group) = (Node.Ui("sheet"), new Group());
        (sheet.Rect.AnchorMin, sheet.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        sheet.Rect.Offsets = new(-Shared.Poster.Width / 2, 0, -Shared.Poster.Width / 2, 0);
        sheet.Add(group);
        sheet.Add(new Mask());
        var edges = Node.Ui("edges").Fill().With(Edge(Corner.BottomLeft, Corner.TopLeft), Edge(Corner.BottomRight, Corner.TopRight));
        sheet.Add(stage, edges);
        var dim = kit.Dim();
        return Make("poster", new Poster { Dim = dim, Sheet = group, Stage = stage, Edges = edges, CloseButton = close }).Fill().With(dim, sheet);
    }

    /// <summary>A picture of 1320 x 2347 whose drawing goes on beyond its upper and lower edge.</summary>
    public static Sprite Backdrop(string name, Action<SkiaSharp.SKCanvas> draw) => new(name, new(Shared.Poster.Width, Shared.Poster.Height, draw)
    {
        Detail = 1, Bleed = new(60, Shared.Poster.Reach, 60, Shared.Poster.Reach),
    });

    static Image Edge(System.Numerics.Vector2 from, System.Numerics.Vector2 to)
    {
        var edge = Picture(Surfaces.Plate(Tones.White, 1), 12, 100);
        (edge.Rect.AnchorMin, edge.Rect.AnchorMax) = (from, to);
        edge.Rect.Offsets = new(-6, 0, -6, 0);
        return edge;
    }
}
