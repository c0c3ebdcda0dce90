using System.Numerics;

namespace Engine;

/// <summary>Says where a part of an interface stands in the same breath in which it is made.</summary>
public static class Placing
{
    public static T Sized<T>(this T part, float width, float height) where T : IPlaced
    {
        Rect(part).Size = new(width, height);
        return part;
    }

    /// <summary>Puts a point of the part, such as its upper left corner, on the same point of the parent, moved right and up.</summary>
    public static T At<T>(this T part, Vector2 corner, float x = 0, float y = 0) where T : IPlaced => part.At(corner, corner, x, y);

    /// <summary>Puts a point of the part on a point of the parent, moved right and up.</summary>
    public static T At<T>(this T part, Vector2 anchor, Vector2 pivot, float x = 0, float y = 0) where T : IPlaced
    {
        var rect = Rect(part);
        var size = rect.Size;
        rect.AnchorTo(anchor);
        (rect.Pivot, rect.AnchoredPosition, rect.Size) = (pivot, new(x, y), size);
        return part;
    }

    /// <summary>Fills the parent up to the given margins.</summary>
    public static T Fill<T>(this T part, Edges margins = default) where T : IPlaced
    {
        Rect(part).Stretch(margins);
        return part;
    }

    /// <summary>Takes a share of what is left over in its row or column.</summary>
    public static T Grow<T>(this T part, float share = 1) where T : IPlaced
    {
        Item(part).Grow = share;
        return part;
    }

    /// <summary>As high as its row, or as wide as its column.</summary>
    public static T Across<T>(this T part) where T : IPlaced
    {
        Item(part).Stretch = true;
        return part;
    }

    /// <summary>Stands where it was placed, whatever the layout around it does.</summary>
    public static T Free<T>(this T part) where T : IPlaced
    {
        Item(part).Ignored = true;
        return part;
    }

    /// <summary>Where the children of a row, column or grid stand when there is room to spare.</summary>
    public static T Aligned<T>(this T layout, Vector2 corner) where T : Layout
    {
        layout.Align = corner;
        return layout;
    }

    /// <summary>Adds children that are placed by hand.</summary>
    public static T With<T>(this T part, params ReadOnlySpan<Node> children) where T : IPlaced
    {
        part.Transform.Node.Add(children);
        return part;
    }

    /// <summary>These take the place of all children that it had.</summary>
    public static T Holding<T>(this T part, params ReadOnlySpan<Node> children) where T : IPlaced
    {
        part.Transform.Node.DestroyChildren();
        return part.With(children);
    }

    static Rect Rect(IPlaced part) => part.Transform.Node.Rect;
    static LayoutItem Item(IPlaced part) => part.Transform.Node.GetOrAdd<LayoutItem>();
}

/// <summary>Points of a rectangle.</summary>
public static class Corner
{
    public static readonly Vector2 TopLeft = new(0, 1), Top = new(.5f, 1), TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, .5f), Center = new(.5f, .5f), Right = new(1, .5f);
    public static readonly Vector2 BottomLeft = new(0, 0), Bottom = new(.5f, 0), BottomRight = new(1, 0);
}
