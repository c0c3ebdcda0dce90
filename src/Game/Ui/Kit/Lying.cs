using System.Numerics;

namespace Game;

/// <summary>
/// A window "lies" when it is clearly wider than high, and "stands" otherwise. One that lies is measured by its height, so that 900 pixels of height
/// show everything as large as 720 pixels of width do in one that stands.
/// </summary>
public static class Lying
{
    /// <summary>The height of a window that lies, in units.</summary>
    public const float Height = 1650;

    /// <summary>Width by height from which on a window lies.</summary>
    public const float From = 1.2f;

    /// <summary>
    /// The ratio of width to height from which on there is room beside a page's list for everything that stands above the list in narrower windows: 16:9,
    /// or a hair less, as some screens have it.
    /// </summary>
    const float FoldsFrom = 1.77f;

    /// <summary>How much is left for words and buttons beside a picture. A narrow window leaves the picture more room.</summary>
    public static float Words => Folds ? Kit.PageWidth : 1140;

    /// <summary>The width of a window that lies, in the same units as its height.</summary>
    public static float Width => Height * Runtime.Current.Screen.Aspect;

    /// <summary>The empty space at each side of the scene beside a list. Only the widest windows have any.</summary>
    public static float Spare => Math.Max(0, (Width - Kit.PageWidth - PlaceWidth) / 2);

    /// <summary>The width of the scene beside a list, in a window of 16:9.</summary>
    public const float PlaceWidth = 1613;

    public static bool Folds => Runtime.Current.Screen.Aspect >= FoldsFrom;

    public static bool IsNow => Is(Runtime.Current.Screen.Size);

    public static bool Is(Vector2 screen) => screen.X / screen.Y >= From;

    /// <summary>Scales a part so that a window that lies always has the same height for it. In a window that stands, the part stays as it is.</summary>
    public static Node Framed(Node inside)
    {
        var frame = Node.Ui("frame").Fill().With(inside.Fill());
        frame.Add(new LyingFrame(inside.Rect));
        return frame;
    }

    /// <summary>Makes a part a column at the right edge, below the window's head.</summary>
    public static T AtRight<T>(this T part, float width = Kit.PageWidth, float head = 0) where T : IPlaced
    {
        var rect = part.Transform.Node.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Offsets) = (Corner.BottomRight, Corner.TopRight, new(-width, head, 0, 0));
        return part;
    }

    /// <summary>Makes the scene beside a window's list, which is seen only in a window that lies. It is built when it is first seen.</summary>
    /// <param name="beside">The width of the list.</param>
    public static Node Place(Func<Node> scene, float beside = Kit.PageWidth)
    {
        var place = Node.Ui("place").Fill(new(0, 0, beside, 0));
        place.Add(new Mask());
        var inside = Node.Ui("inside").Fill();
        inside.Add(new LyingScene(() => Node.Ui("scene").With(scene().Fill(), PagePlace.Seam(new Kit()))));
        return place.With(inside);
    }

    /// <summary>Gives a part another place in a window that lies. In a window that stands, it keeps its present one.</summary>
    public static T Lies<T>(this T part, Action<T> place) where T : IPlaced
    {
        part.Transform.Node.Add(new TwoPlaces(() => place(part)));
        return part;
    }
}

sealed class LyingFrame(Rect inside) : Component
{
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var near = Lying.IsNow ? Rect.Height / Lying.Height : 1;
        inside.LocalScale = new(near, near, 1);
        var spare = Rect.Size * (1 - 1 / near) / 2;
        inside.Stretch(new(spare.X, spare.Y));
    }
}

public sealed class LyingScene(Func<Node> make) : Component
{
    Node? _scene;

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        if (Lying.IsNow && _scene is null)
            Node.Add(_scene = make().Fill());
        _scene?.ActiveSelf = Lying.IsNow;
    }
}

sealed class TwoPlaces(Action lie) : Component
{
    (Vector2 Min, Vector2 Max, Vector2 Pivot, Vector2 Position, Vector2 Size, Vector3 Scale, Quaternion Turn)? _standing;

    protected override void OnEnable()
    {
        Runtime.Current.Screen.SizeChanged += Fit;
        Fit();
    }

    protected override void OnDisable() => Runtime.Current.Screen.SizeChanged -= Fit;

    void Fit()
    {
        if (Lying.IsNow)
        {
            _standing ??= (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.AnchoredPosition, Rect.SizeDelta, Rect.LocalScale, Rect.LocalRotation);
            lie();
        }
        else if (_standing is { } standing)
        {
            (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.AnchoredPosition, Rect.SizeDelta, Rect.LocalScale, Rect.LocalRotation) = standing;
            _standing = null;
        }
    }
}
