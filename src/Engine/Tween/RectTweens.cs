using System.Numerics;

namespace Engine;

/// <summary>Tweens of interface objects that keep to their anchors when the window is resized.</summary>
public static class RectTweens
{
    /// <summary>Moves the anchored position.</summary>
    public static Tween<Vector2> SlideTo(this IPlaced placed, Vector2 end, float duration)
    {
        var rect = (Rect)placed.Transform;
        return new(rect, () => rect.AnchoredPosition, value => rect.AnchoredPosition = value, end, duration);
    }

    public static Tween<float> SlideXTo(this IPlaced placed, float end, float duration)
    {
        var rect = (Rect)placed.Transform;
        return new(rect, () => rect.AnchoredPosition.X, value => rect.AnchoredPosition = rect.AnchoredPosition with { X = value }, end, duration);
    }

    public static Tween<float> SlideYTo(this IPlaced placed, float end, float duration)
    {
        var rect = (Rect)placed.Transform;
        return new(rect, () => rect.AnchoredPosition.Y, value => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }, end, duration);
    }

    public static Tween<Vector2> ResizeTo(this IPlaced placed, Vector2 end, float duration)
    {
        var rect = (Rect)placed.Transform;
        return new(rect, () => rect.SizeDelta, value => rect.SizeDelta = value, end, duration);
    }

    /// <summary>Moves both anchors: the lower left one and the upper right one.</summary>
    public static Tween<Vector4> MoveAnchorsTo(this IPlaced placed, Vector2 min, Vector2 max, float duration)
    {
        var rect = (Rect)placed.Transform;
        return new(rect, () => new(rect.AnchorMin.X, rect.AnchorMin.Y, rect.AnchorMax.X, rect.AnchorMax.Y),
            value => (rect.AnchorMin, rect.AnchorMax) = (new(value.X, value.Y), new(value.Z, value.W)),
            new(min.X, min.Y, max.X, max.Y), duration);
    }
}
