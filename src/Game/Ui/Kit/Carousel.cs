namespace Game;

/// <summary>Banners that take turns by themselves, unless the player has just had a hand in it: he can drag them, or tap an arrow or a dot.</summary>
public sealed class Carousel(ScrollView view, RowLayout dots, KitButton back, KitButton next) : Component
{
    /// <summary>Seconds for which a banner is seen: by itself, and after the player has chosen it.</summary>
    const float Interval = 4, Courtesy = 10;

    const float DotSize = 24;

    /// <summary>Seconds after the last turn of a wheel until it goes on to the next whole banner.</summary>
    const double Rest = .15;

    float _left = Interval;
    int _index;
    Node? _seen;
    double _restsAt;
    Tween? _turn;

    int Count => dots.Node.Children.Count;
    Node[] Banners => [.. view.Content.Node.Children.Where(static banner => banner.ActiveSelf)];
    int Nearest => (int)MathF.Round(Math.Clamp(view.Position.X, 0, 1) * (Count - 1));

    /// <summary>Starts again after banners have come or gone, with the banner at this index. Indices beyond the last begin anew.</summary>
    public void Begin(int index)
    {
        this.KillTweens();
        var count = Banners.Length;
        dots.Holding([.. Enumerable.Range(0, count).Select(Dot)]);
        dots.Node.ActiveSelf = view.Enabled = count > 1;
        Runtime.Current.Ui.LayOut(Rect);
        index %= Math.Max(1, count);
        view.Position = view.Position with { X = Share(index) };
        Mark(index);
    }

    /// <summary>Banners have come or gone. The player goes on seeing the same one; if that has gone, the one that took its place.</summary>
    public void Stay() => Begin(Array.IndexOf(Banners, _seen) is >= 0 and var place ? place : Math.Min(_index, Banners.Length - 1));

    protected override void OnCreate()
    {
        view.DragBegan += _ => this.KillTweens();
        view.DragEnded += _ => Show(Nearest, Courtesy);
        view.Changed += () => _restsAt = Clock.UnscaledTime + Rest;
        back.Clicked += () => Show(_index - 1, Courtesy);
        next.Clicked += () => Show(_index + 1, Courtesy);
    }

    protected override void OnStart()
    {
        if (Count == 0)
            Begin(0);
    }

    protected override void OnUpdate()
    {
        if (view.IsDragging || Count < 2)
            return;
        // A wheel leaves it between two banners.
        var place = view.Position.X * (Count - 1);
        if (_turn is not { IsActive: true } && Clock.UnscaledTime > _restsAt && Math.Abs(place - _index) > .01f)
            Show((int)(place > _index ? MathF.Ceiling(place) : MathF.Floor(place)), Courtesy);
        if ((_left -= Clock.UnscaledDelta) > 0)
            return;
        Show((_index + 1) % Count, Interval);
    }

    void Show(int index, float seconds)
    {
        view.Stop();
        _turn = Tween.Between(view.Position.X, Share(index), .4f, x => view.Position = view.Position with { X = x }, this).Ease(Ease.InOutCubic).Unscaled();
        Mark(index);
        _left = seconds;
    }

    void Mark(int index)
    {
        (_index, _left, _seen) = (index, Interval, Banners.ElementAtOrDefault(index));
        (back.Node.ActiveSelf, next.Node.ActiveSelf) = (index > 0, index < Count - 1);
        for (var i = 0; i < Count; i++)
            dots.Node.Children[i].Require<Image>().Sprite = Surfaces.Plate(i == index ? Tones.Gold : Tones.Sand, DotSize / 2);
    }

    /// <summary>A dot is smaller than a finger, so the area for taps reaches beyond it.</summary>
    Node Dot(int index)
    {
        var tap = new Kit().TapArea().Fill(new(-7, -22, -7, -22));
        tap.Clicked += () => Show(index, Courtesy);
        return Kit.Picture(Surfaces.Plate(Tones.Sand, DotSize / 2), DotSize, DotSize).With(tap).Node;
    }

    float Share(int index) => (float)index / Math.Max(1, Count - 1);
}

partial class Kit
{
    public Node Carousel(float width, float height, params ReadOnlySpan<Node> banners)
    {
        var row = Row(0);
        foreach (var banner in banners)
            row.With(Node.Ui("page").Sized(width, height).With(banner.Fill(new(6, 0))));
        row.Node.Add(new SizeFitter());
        var (carousel, dots, arrows) = Turning(row, width, height, new(0, Gap));
        return Column(14, Node.Ui("carousel").Sized(width, height).With(carousel.At(Corner.Center), arrows.Fill()), dots);
    }

    /// <summary>
    /// Makes a carousel of the banners in a row. The caller places its dots and its arrows, which stand at the edges of their node.
    /// </summary>
    /// <param name="reach">How far beyond the edges banners are still seen.</param>
    public (Carousel Carousel, RowLayout Dots, Node Arrows) Turning(RowLayout banners, float width, float height, Edges reach)
    {
        var (view, dots) = (Strip(banners, width, height, reach), Row(14));
        var (back, next) = (Arrow(Corner.Left), Arrow(Corner.Right));
        var carousel = new Carousel(view, dots, back, next);
        view.Node.Add(carousel);
        back.Node.Find("face")!.Children[0].Transform.LocalRotation = Rotations.Euler(0, 0, 180);
        return (carousel, dots, Node.Ui("arrows").With(back, next));

        KitButton Arrow(System.Numerics.Vector2 side) => IconButton(Look.Blue, Art.Icon.Next, 80).At(side, Corner.Center);
    }
}
