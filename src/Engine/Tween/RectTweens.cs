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
}
