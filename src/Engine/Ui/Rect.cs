using System.Numerics;

namespace Engine;

/// <summary>
/// The pose of an interface object: a rectangle tied to its parent's by anchors (0 to 1, from the lower left corner).
/// Sizes and places are always up to date when read.
/// </summary>
public sealed class Rect : Transform
{
    Vector2 _anchorMin = new(.5f), _anchorMax = new(.5f), _pivot = new(.5f), _anchoredPosition, _sizeDelta = new(100);
    float _depth;
    Vector2 _size;
    bool _sizeStale = true;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }

    /// <summary>The point of the rectangle that is placed, and around which it turns and scales.</summary>
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>Where the pivot lies, from its anchor.</summary>
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => Set(ref _anchoredPosition, value); }

    /// <summary>The size where both anchors meet; otherwise what is added to the distance between them.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value); }

    public Vector2 Size
    {
        get
        {
            if (_sizeStale)
            {
                _size = _sizeDelta + (_anchorMax - _anchorMin) * ParentSize;
                _sizeStale = false;
            }
            return _size;
        }
        set => SizeDelta = value - (_anchorMax - _anchorMin) * ParentSize;
    }

    public float Width { get => Size.X; set => Size = Size with { X = value }; }
    public float Height { get => Size.Y; set => Size = Size with { Y = value }; }

    /// <summary>The lower left corner, seen from the pivot.</summary>
    public Vector2 Min => -_pivot * Size;
    public Vector2 Max => (Vector2.One - _pivot) * Size;
    public Vector2 Center => (new Vector2(.5f) - _pivot) * Size;

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + _anchoredPosition, _depth);
        set
        {
            _depth = value.Z;
            _anchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
            Invalidate();
        }
    }

    /// <summary>The distances of the edges inwards from their anchors.</summary>
    public Edges Offsets
    {
        get
        {
            var (low, high) = (_anchoredPosition - _pivot * _sizeDelta, _anchoredPosition + (Vector2.One - _pivot) * _sizeDelta);
            return new(low.X, -high.Y, -high.X, low.Y);
        }
        set
        {
            _sizeDelta = new(-value.Left - value.Right, -value.Top - value.Bottom);
            _anchoredPosition = new Vector2(value.Left, value.Bottom) + _pivot * _sizeDelta;
            Invalidate();
        }
    }

    /// <summary>Ties the edges to the parent's, at the given distances.</summary>
    public void Stretch(Edges offsets = default)
    {
        (_anchorMin, _anchorMax) = (Vector2.Zero, Vector2.One);
        Offsets = offsets;
    }

    /// <summary>Both anchors on one point of the parent.</summary>
    public void AnchorTo(Vector2 point)
    {
        (_anchorMin, _anchorMax) = (point, point);
        Invalidate();
    }

    /// <summary>A point of another rectangle, seen from this one's pivot.</summary>
    public Vector2 From(Rect other, Vector2 point)
    {
        var local = ToLocal(other.ToWorld(new(point, 0)));
        return new(local.X, local.Y);
    }

    /// <summary>A point of the screen on the rectangle's plane, seen from the pivot.</summary>
    public Vector2? FromScreen(Vector2 pixels) => Node.GetInParents<Canvas>() is { } canvas ? Meet(canvas.Root.Through(pixels)) : null;

    public bool Contains(Vector2 local) =>
        local.X >= Min.X && local.Y >= Min.Y && local.X <= Max.X && local.Y <= Max.Y;

    /// <summary>Where a line of sight meets the rectangle's plane, seen from the pivot.</summary>
    public Vector2? Meet(Ray ray)
    {
        if (!Matrix4x4.Invert(WorldMatrix, out var inverse))
            return null;
        var from = Vector3.Transform(ray.Origin, inverse);
        var along = Vector3.TransformNormal(ray.Direction, inverse);
        var distance = -from.Z / along.Z;
        if (!float.IsFinite(distance) || distance < 0)
            return null;
        var point = from + along * distance;
        return new(point.X, point.Y);
    }

    // The parts of the node that layout, drawing and taps look at in every frame.
    internal Canvas? Canvas;
    internal Graphic? Graphic;
    internal Group? Group;
    internal Mask? Mask;
    internal Layout? Layout;
    internal LayoutItem? Item;
    internal SizeFitter? Fitter;

    /// <summary>The size that components were last told of.</summary>
    internal Vector2 ReportedSize = new(float.NaN);

    internal Rect? Parent => Node?.Parent?.Transform as Rect;
    Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    Vector2 AnchorPoint => Parent is { } parent
        ? parent.Min + (_anchorMin + (_anchorMax - _anchorMin) * _pivot) * parent.Size
        : Vector2.Zero;

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Invalidate();
    }

    /// <summary>From its anchors, so that a resized window doesn't leave it beside its place.</summary>
    private protected override Resting<Vector3> MakeRestingPosition() =>
        new(() => new(AnchoredPosition, 0), place => AnchoredPosition = new(place.X, place.Y), Vector3.Add);

    private protected override bool IsStale => _sizeStale && base.IsStale;

    private protected override void MarkStale()
    {
        base.MarkStale();
        _sizeStale = true;
    }
}
