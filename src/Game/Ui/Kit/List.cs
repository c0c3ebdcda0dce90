namespace Game;

partial class Kit
{
    /// <summary>Parts one below the other that can be scrolled. It takes the room that its column leaves it.</summary>
    public ScrollView List(params ReadOnlySpan<Node> rows) => List(Gap, rows);

    public ScrollView List(float gap, params ReadOnlySpan<Node> rows)
    {
        var content = Column(gap, rows).At(Corner.Top);
        content.Padding = new(0, 11);
        content.Node.Add(new SizeFitter { Width = false });
        (content.Rect.AnchorMin, content.Rect.AnchorMax) = (Corner.TopLeft, Corner.TopRight);
        content.Rect.Offsets = default;
        var list = Make("list", new ScrollView { Content = content.Rect });
        // An invisible ground, so that the gaps between the rows can be dragged too.
        list.Node.Add(new Image { Color = Color.Clear });
        list.Node.Add(new Mask { Reach = new(Margin, 19, Margin, 30), Softness = new(0, 30) });
        list.Node.Add(new LayoutItem { Grow = 1, Stretch = true });
        return list.With(content);
    }

    /// <summary>A window on something wide that can be dragged sideways.</summary>
    /// <param name="reach">How far beyond the edges the content is still seen.</param>
    public ScrollView Strip(Node content, float width, float height, Edges reach = default)
    {
        var strip = Make("strip", new ScrollView { Content = content.At(Corner.Left).Rect, Horizontal = true, Vertical = false }, width, height);
        strip.Node.Add(new Image { Color = Color.Clear });
        strip.Node.Add(new Mask { Reach = reach, Softness = new(Math.Min(reach.Left, reach.Right), 0) });
        return strip.With(content);
    }
}
