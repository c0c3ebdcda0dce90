namespace Game;

partial class Kit
{
    /// <summary>A pin that points at something in the world which can be collected.</summary>
    public Button Pin(Sprite icon)
    {
        var pin = Make("pin", new Button(), 110, 139);
        pin.Node.Add(new Image(Surfaces.Pin()));
        pin.Rect.Pivot = Corner.Bottom;
        return pin.With(Icon(icon, 104).At(Corner.Top, Corner.Center, 0, -55));
    }

    /// <summary>A small sign in the world that something can be upgraded.</summary>
    public Button UpgradeMark(float size = 73)
    {
        var mark = Make("upgrade", new Button(), size, size);
        mark.Node.Add(new Image(Surfaces.Disc(Tones.Green, size, 0)));
        var arrow = Icon(Art.Icon.Up, size * .68f);
        arrow.Node.Add(new UIObjectAnimator(new Jump(size * .16f, Interval: 1.4f, Duration: .3f, Cycles: 2)) { IsInStep = true });
        return mark.With(arrow);
    }

    /// <summary>How far a service has come, no wider than the place where it is done.</summary>
    public Bar WorkBar(Sprite icon)
    {
        var bar = Bar(Tones.Green, width: 56, height: 21);
        return bar.With(Icon(icon, 31).At(Corner.Left, Corner.Center, -4, 3));
    }
}
