using System.Numerics;

namespace Engine;

/// <summary>
/// A window onto larger content, which follows the finger, runs on and springs back from its ends. The node is the
/// window and has a <see cref="Mask"/>; the content is a child.
/// </summary>
public sealed class ScrollView : Component, IDraggable, IPressable, IScrollable
{
    /// <summary>The share of the speed that is left after a second.</summary>
    const float Drag = .135f;
    const float SpringTime = .1f;

    Pointer? _finger;
    Vector2 _grabbed, _velocity, _last;

    public Rect Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    public bool IsDragging => _finger is not null;

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get => _velocity; set => _velocity = value; }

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
    public Vector2 Range => Vector2.Max(Content.Size - Rect.Size, Vector2.Zero);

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
    public event Action<Pointer>? DragBegan;
    public event Action<Pointer>? Dragged;
    public event Action<Pointer>? DragEnded;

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

    bool IDraggable.TakesPress => true;

    bool IDraggable.Accepts(Vector2 direction) =>
        Horizontal && Vertical || (MathF.Abs(direction.X) > MathF.Abs(direction.Y) ? Horizontal : Vertical);

    void IPressable.OnPress(Pointer pointer) { }
    void IPressable.OnRelease(Pointer pointer) { }

    void IDraggable.OnDragPossible(Pointer pointer) => Stop();

    void IDraggable.OnDragBegin(Pointer pointer)
    {
        if (_finger is not null)
            return;
        _finger = pointer;
        _grabbed = Unstretched(Offset) + InOffsets(pointer.On(Rect));
        _last = Offset;
        DragBegan?.Invoke(pointer);
    }

    void IDraggable.OnDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        var wanted = _grabbed - InOffsets(pointer.On(Rect));
        var offset = Offset;
        if (Horizontal)
            offset.X = Stretched(wanted.X, Range.X, Rect.Width);
        if (Vertical)
            offset.Y = Stretched(wanted.Y, Range.Y, Rect.Height);
        Offset = offset;
        Dragged?.Invoke(pointer);
    }

    void IDraggable.OnDragEnd(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        DragEnded?.Invoke(pointer);
    }

    bool IScrollable.OnScroll(Vector2 way)
    {
        var before = Offset;
        // A plain wheel only turns up and down; it moves lists that lie on their side too.
        var turn = Vertical ? way with { Y = -way.Y } : new(way.X - way.Y, 0);
        Stop();
        Offset = Within(before + turn / Node.GetInParents<Canvas>()!.PixelsPerUnit);
        return before != Offset;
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

    protected internal override void OnLateUpdate()
    {
        var seconds = Clock.UnscaledDelta;
        if (seconds <= 0)
            return;
        var offset = Offset;
        if (_finger is not null)
        {
            // Averaged, so that the last twitch of the finger doesn't decide alone.
            _velocity = Vector2.Lerp(_velocity, (offset - _last) / seconds, 1 - MathF.Exp(-seconds * 20));
            _last = offset;
            return;
        }
        if (Horizontal)
            offset.X = Run(offset.X, ref _velocity.X, Range.X, seconds);
        if (Vertical)
            offset.Y = Run(offset.Y, ref _velocity.Y, Range.Y, seconds);
        Offset = offset;
    }

    static float Run(float offset, ref float velocity, float range, float seconds)
    {
        var end = Math.Clamp(offset, 0, range);
        if (offset != end)
            return Spring(offset, end, ref velocity, seconds);
        velocity *= MathF.Pow(Drag, seconds);
        if (MathF.Abs(velocity) < 4)
            velocity = 0;
        return offset + velocity * seconds;
    }

    /// <summary>A spring that doesn't swing, exact for steps of any length.</summary>
    static float Spring(float from, float to, ref float velocity, float seconds)
    {
        const float strength = 2 / SpringTime;
        var way = from - to;
        var push = (velocity + strength * way) * seconds;
        var fade = MathF.Exp(-strength * seconds);
        velocity = (velocity - strength * push) * fade;
        var rest = (way + push) * fade;
        if (MathF.Abs(rest) > .5f || MathF.Abs(velocity) > 20)
            return to + rest;
        velocity = 0;
        return to;
    }

    /// <summary>Beyond an end the content follows the finger less and less.</summary>
    static float Stretched(float offset, float range, float window)
    {
        var end = Math.Clamp(offset, 0, range);
        var over = MathF.Abs(offset - end);
        return end + MathF.Sign(offset - end) * (1 - 1 / (over * .55f / window + 1)) * window;
    }

    Vector2 Unstretched(Vector2 offset) =>
        new(Unstretched(offset.X, Range.X, Rect.Width), Unstretched(offset.Y, Range.Y, Rect.Height));

    static float Unstretched(float offset, float range, float window)
    {
        var end = Math.Clamp(offset, 0, range);
        var share = Math.Min(.95f, MathF.Abs(offset - end) / window);
        return end + MathF.Sign(offset - end) * (1 / (1 - share) - 1) / .55f * window;
    }

    /// <summary>The nearest offset that shows no emptiness. Axes that don't scroll keep their place.</summary>
    Vector2 Within(Vector2 offset)
    {
        var (now, range) = (Offset, Range);
        return new(Horizontal ? Math.Clamp(offset.X, 0, range.X) : now.X, Vertical ? Math.Clamp(offset.Y, 0, range.Y) : now.Y);
    }

    static Vector2 InOffsets(Vector2 point) => point with { Y = -point.Y };

    static float Shift(float min, float max, float from, float to) =>
        min < from || max - min > to - from ? min - from : max > to ? max - to : 0;

    float Left => ContentCorner.X;
    float Top => ContentCorner.Y;

    Vector2 ContentCorner
    {
        get
        {
            var position = Content.LocalPosition;
            return new Vector2(position.X, position.Y) + new Vector2(Content.Min.X, Content.Max.Y);
        }
    }

    (Vector2 Min, Vector2 Max) BoxOf(Rect item)
    {
        var (a, b) = (Rect.From(item, item.Min), Rect.From(item, item.Max));
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }
}
