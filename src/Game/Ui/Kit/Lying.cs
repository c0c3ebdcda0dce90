using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// A window that lies has little height and much width. It is measured by its height, so that 900 pixels of height show everything as
/// large as 720 pixels of width do in a window that stands.
/// </summary>
public static class Lying
{
    /// <summary>Units of its height.</summary>
    public const float Height = 1650;

    /// <summary>Width by height from which on a window lies.</summary>
    public const float From = 1.2f;

    /// <summary>Width by height from which on what stood above a page's list has room beside it. Before that, one figure and one button have.</summary>
    const float FoldsFrom = 1.5f;

    /// <summary>How much is left for words and buttons beside a picture. A narrow window leaves the picture more room.</summary>
    public static float Words => Folds ? Kit.PageWidth : 1140;

    /// <summary>In the same units.</summary>
    public static float Width => Height * Runtime.Current.Screen.Aspect;

    /// <summary>Things in the place beside a list keep to its middle. This much of it is empty at each side, in the widest windows.</summary>
    public static float Spare => Math.Max(0, (Width - Kit.PageWidth - PlaceWidth) / 2);

    /// <summary>Of the place beside a list in 16:9, for which its things are laid out.</summary>
    public const float PlaceWidth = 1613;

    public static bool Folds => Runtime.Current.Screen.Aspect >= FoldsFrom;

    public static bool IsNow => Is(Runtime.Current.Screen.Size);

    public static bool Is(Vector2 screen) => screen.X / screen.Y >= From;

    /// <summary>What is inside is placed for a height of 1650 units in a window that lies, and as ever in one that stands.</summary>
    public static Node Framed(Node inside)
    {
        var frame = Node.Ui("frame").Fill().With(inside.Fill());
        frame.Add(new LyingFrame(inside.Rect));
        return frame;
    }

    /// <summary>A column of this width at the right edge, below its head.</summary>
    public static T AtRight<T>(this T part, float width = Kit.PageWidth, float head = 0) where T : IPlaced
    {
        var rect = part.Transform.Node.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Offsets) = (Corner.BottomRight, Corner.TopRight, new(-width, head, 0, 0));
        return part;
    }

    /// <summary>What a window is about, beside its list: only in one that lies, and made when such a one first shows it.</summary>
    /// <param name="beside">The width of the list.</param>
    public static Node Place(Func<Node> scene, float beside = Kit.PageWidth)
    {
        var place = Node.Ui("place").Fill(new(0, 0, beside, 0));
        place.Add(new Mask());
        var inside = Node.Ui("inside").Fill();
        inside.Add(new LyingScene(() => Node.Ui("scene").With(scene().Fill(), PagePlace.Seam(new Kit()))));
        return place.With(inside);
    }

    /// <summary>Where a part stands in a window that lies, asked again whenever its shape changes. In others, it keeps the place that it has now.</summary>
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
