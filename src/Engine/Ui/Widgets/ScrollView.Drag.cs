using System.Numerics;

namespace Engine;

partial class ScrollView : IDraggable, IPressable, IScrollable
{
    Vector2 _grabbed, _last;

    public event Action<Pointer>? DragBegan;
    public event Action<Pointer>? DragEnded;

    /// <summary>The player moves the content, with a finger or with the wheel.</summary>
    public event Action? MovedByHand;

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
        MovedByHand?.Invoke();
    }

    void IDraggable.OnDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        var wanted = _grabbed - InOffsets(pointer.On(Rect));
        var offset = Offset;
        if (Horizontal)
            offset.X = ScrollMotion.Stretched(wanted.X, Range.X, Rect.Width);
        if (Vertical)
            offset.Y = ScrollMotion.Stretched(wanted.Y, Range.Y, Rect.Height);
        Offset = offset;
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
        // A plain wheel only turns up and down; it moves lists that lie on their side too, unless the page around them goes that way.
        var turn = Vertical ? way with { Y = -way.Y } : new(Node.Parent?.GetInParents<ScrollView>() is { Vertical: true } ? way.X : way.X - way.Y, 0);
        Stop();
        Offset = Within(before + turn / Node.GetInParents<Canvas>()!.PixelsPerUnit);
        if (before == Offset)
            return false;
        MovedByHand?.Invoke();
        return true;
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
            offset.X = ScrollMotion.Run(offset.X, ref _velocity.X, Range.X, seconds);
        if (Vertical)
            offset.Y = ScrollMotion.Run(offset.Y, ref _velocity.Y, Range.Y, seconds);
        Offset = offset;
    }

    Vector2 Unstretched(Vector2 offset) =>
        new(ScrollMotion.Unstretched(offset.X, Range.X, Rect.Width), ScrollMotion.Unstretched(offset.Y, Range.Y, Rect.Height));

    static Vector2 InOffsets(Vector2 point) => point with { Y = -point.Y };
}
