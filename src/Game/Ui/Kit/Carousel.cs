using Engine;

namespace Game;

/// <summary>Banners that take turns by themselves, unless the player has just had a hand in it.</summary>
public sealed class Carousel(ScrollView view, RowLayout dots) : Component
{
    /// <summary>Seconds that a banner is seen, and those that the player's own choice stays.</summary>
    const float Interval = 4, Courtesy = 10;

    const float DotSize = 24;

    float _left = Interval;

    int Count => dots.Node.Children.Count;
    int Nearest => (int)MathF.Round(Math.Clamp(view.Position.X, 0, 1) * (Count - 1));

    /// <summary>Banners have come or gone. It goes on with this one, counted on beyond the last.</summary>
    public void Begin(int index)
    {
        this.KillTweens();
        var count = view.Content.Node.Children.Count(static banner => banner.ActiveSelf);
        dots.Holding([.. Enumerable.Range(0, count).Select(_ => Kit.Picture(Surfaces.Plate(Tones.Sand, DotSize / 2), DotSize, DotSize).Node)]);
        dots.Node.ActiveSelf = view.Enabled = count > 1;
        Runtime.Current.Ui.LayOut(Rect);
        index %= Math.Max(1, count);
        view.Position = view.Position with { X = Share(index) };
        Mark(index);
    }

    protected override void OnCreate()
    {
        view.DragBegan += _ => this.KillTweens();
        view.DragEnded += _ => Show(Nearest, Courtesy);
    }

    protected override void OnStart()
    {
        if (Count == 0)
            Begin(0);
    }

    protected override void OnUpdate()
    {
        if (view.IsDragging || (_left -= Clock.UnscaledDelta) > 0 || Count < 2)
            return;
        Show((Nearest + 1) % Count, Interval);
    }

    void Show(int index, float seconds)
    {
        view.Stop();
        Tween.Between(view.Position.X, Share(index), .4f, x => view.Position = view.Position with { X = x }, this).Ease(Ease.InOutCubic).Unscaled();
        Mark(index);
        _left = seconds;
    }

    void Mark(int index)
    {
        _left = Interval;
        for (var i = 0; i < Count; i++)
            dots.Node.Children[i].Require<Image>().Sprite = Surfaces.Plate(i == index ? Tones.Gold : Tones.Sand, DotSize / 2);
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
        var (carousel, dots) = Turning(row, width, height, new(0, Gap));
        return Column(14, carousel, dots);
    }

    /// <summary>Banners in a row that take turns, and the dots that say which is seen, for a place of their own.</summary>
    /// <param name="reach">How far beyond the edges they are still seen.</param>
    public (Carousel Carousel, RowLayout Dots) Turning(RowLayout banners, float width, float height, Edges reach)
    {
        var (view, dots) = (Strip(banners, width, height, reach), Row(14));
        var carousel = new Carousel(view, dots);
        view.Node.Add(carousel);
        return (carousel, dots);
    }
}
