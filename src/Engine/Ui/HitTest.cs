namespace Engine;

/// <summary>Finds what a finger meets. It lies over what was drawn before it, and doesn't reach through masks.</summary>
static class HitTest
{
    public static Graphic? Topmost(Canvas canvas, Ray ray)
    {
        for (var outer = canvas.Rect.Parent; outer is not null; outer = outer.Parent)
            if (outer.Group is { BlocksTaps: false } || IsMasked(outer, ray))
                return null;
        return Find(canvas.Rect, ray, false);
    }

    static Graphic? Find(Rect rect, Ray ray, bool masked)
    {
        if (rect.Group is { BlocksTaps: false })
            return null;
        var inside = masked || IsMasked(rect, ray);
        var children = rect.Node.Children;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i] is { ActiveSelf: true, Transform: Rect { Canvas: null } child } && Find(child, ray, inside) is { } found)
                return found;
        if (rect.Graphic is not { TakesTaps: true } graphic || masked)
            return null;
        return rect.Meet(ray) is { } point && graphic.IsAt(point) && Runtime.Current.Ui.Admits?.Invoke(rect.Node) != false ? graphic : null;
    }

    static bool IsMasked(Rect rect, Ray ray) => rect.Mask is { } mask && !(rect.Meet(ray) is { } point && mask.Shows(point));
}
