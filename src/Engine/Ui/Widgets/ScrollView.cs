using System.Numerics;

namespace Engine;

/// <summary>
/// A window onto larger content, which follows the finger, runs on and springs back from its ends. The node is the
/// window and has a <see cref="Mask"/>; the content is a child.
/// </summary>
public sealed partial class ScrollView : Component
{
    Pointer? _finger;

    /// <summary>Canvas units a second.</summary>
    Vector2 _velocity;

    public Rect Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    public bool IsDragging => _finger is not null;

    /// <summary>How far the content is moved from its upper left end: to the left, and up.</summary>
    public Vector2 Offset
    {
        get => new(Rect.Min.X - Left, Top - Rect.Max.Y);
        set
        {
            var move = value - Offset;
            if (move == Vector2.Zero)
                return;
            Content.AnchoredPosition += new Vector2(-move.X, move.Y);
            Changed?.Invoke();
        }
    }

    /// <summary>How far the content can be moved: 0 where all of it is visible.</summary>
    public Vector2 Range => Vector2.Max(Content.Size * ContentScale - Rect.Size, Vector2.Zero);

    /// <summary>0 to 1 from left to right and from bottom to top; beyond that while it is pulled over an end.</summary>
    public Vector2 Position
    {
        get
        {
            var (offset, range) = (Offset, Range);
            return new(range.X > 0 ? offset.X / range.X : 0, range.Y > 0 ? 1 - offset.Y / range.Y : 1);
        }
        set => Offset = new Vector2(value.X, 1 - value.Y) * Range;
    }

    public event Action? Changed;

    public void Stop() => _velocity = Vector2.Zero;

    /// <summary>Moves just as far as needed to show all of an item, or its upper left part if it is too large.</summary>
    public void Show(Rect item, float margin = 0)
    {
        Stop();
        var (min, max) = BoxOf(item);
        var offset = Offset;
        if (Horizontal)
            offset.X += Shift(min.X - margin, max.X + margin, Rect.Min.X, Rect.Max.X);
        if (Vertical)
            offset.Y += Shift(-max.Y - margin, -min.Y + margin, -Rect.Max.Y, -Rect.Min.Y);
        Offset = Within(offset);
    }

    /// <summary>Puts the middle of an item in the middle, as far as the ends allow.</summary>
    public void Center(Rect item)
    {
        Stop();
        var (min, max) = BoxOf(item);
        var way = (min + max) / 2 - Rect.Center;
        var offset = Offset + new Vector2(Horizontal ? way.X : 0, Vertical ? -way.Y : 0);
        Offset = Within(offset);
    }

    /// <summary>Whether any part of an item can be seen.</summary>
    public bool IsVisible(Rect item)
    {
        var (min, max) = BoxOf(item);
        return max.X > Rect.Min.X && max.Y > Rect.Min.Y && min.X < Rect.Max.X && min.Y < Rect.Max.Y;
    }

    /// <summary>Whether an item can be seen from its top to its foot.</summary>
    public bool IsWhole(Rect item)
    {
        var (min, max) = BoxOf(item);
        return max.Y <= Rect.Max.Y && min.Y >= Rect.Min.Y;
    }

    protected internal override void OnDisable()
    {
        _finger = null;
        Stop();
        Offset = Within(Offset);
    }

    protected internal override void OnRectSizeChanged()
    {
        if (_finger is null)
            Offset = Within(Offset);
    }

    /// <summary>The nearest offset that shows no emptiness. Axes that don't scroll keep their place.</summary>
    Vector2 Within(Vector2 offset)
    {
        var (now, range) = (Offset, Range);
        return new(Horizontal ? Math.Clamp(offset.X, 0, range.X) : now.X, Vertical ? Math.Clamp(offset.Y, 0, range.Y) : now.Y);
    }

    static float Shift(float min, float max, float from, float to) =>
        min < from || max - min > to - from ? min - from : max > to ? max - to : 0;

    Vector2 ContentScale => Content.LocalScale.AsVector2();
    float Left => ContentCorner.X;
    float Top => ContentCorner.Y;

    Vector2 ContentCorner
    {
        get
        {
            var position = Content.LocalPosition;
            return new Vector2(position.X, position.Y) + new Vector2(Content.Min.X, Content.Max.Y) * ContentScale;
        }
    }

    (Vector2 Min, Vector2 Max) BoxOf(Rect item)
    {
        var (a, b) = (Rect.From(item, item.Min), Rect.From(item, item.Max));
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }
}
