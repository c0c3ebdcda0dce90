using Engine;

namespace Game;

/// <summary>Banners that take turns by themselves, unless the player has just had a hand in it.</summary>
public sealed class Carousel(ScrollView view, IReadOnlyList<Image> dots) : Component
{
    const float Interval = 4, DotSize = 24;

    float _rest;

    int Last => dots.Count - 1;
    int Nearest => (int)MathF.Round(Math.Clamp(view.Position.X, 0, 1) * Last);

    internal static Sprite Dot(bool isLit) => Surfaces.Plate(isLit ? Tones.Gold : Tones.Sand, DotSize / 2);

    protected override void OnCreate()
    {
        view.DragBegan += _ => this.KillTweens();
        view.DragEnded += _ => Show(Nearest);
    }

    protected override void OnUpdate()
    {
        _rest = view.IsDragging ? 0 : _rest + Clock.UnscaledDelta;
        if (_rest >= Interval && Last > 0)
            Show((Nearest + 1) % dots.Count);
    }

    void Show(int index)
    {
        _rest = 0;
        view.Stop();
        Tween.Between(view.Position.X, (float)index / Math.Max(1, Last), .4f, x => view.Position = view.Position with { X = x }, this)
            .Ease(Ease.InOutCubic).Unscaled();
        for (var i = 0; i < dots.Count; i++)
            dots[i].Sprite = Dot(i == index);
    }
}

partial class Kit
{
    public Node Carousel(float width, float height, params Node[] banners)
    {
        var row = Row(0, [.. banners.Select(banner => Node.Ui("page").Sized(width, height).With(banner.Fill(new(6, 0))))]);
        row.Node.Add(new SizeFitter());
        var view = Strip(row, width, height, new(0, Gap));
        Image[] dots = [.. banners.Select((_, i) => Picture(Game.Carousel.Dot(i == 0), 24, 24))];
        view.Node.Add(new Carousel(view, dots));
        return Column(14, view, Row(14, [.. dots.Select(dot => dot.Node)]));
    }
}
