namespace Engine;

/// <summary>Children side by side. What can grow shares the room that is left; what can shrink gives way when it is short.</summary>
public abstract class LineLayout : Layout
{
    readonly int _along;

    private protected LineLayout(int along) => _along = along;

    /// <summary>The room between two children.</summary>
    public float Gap { get; set; }

    private protected override float Measure(List<Rect> children, int axis, bool least)
    {
        var result = 0f;
        foreach (var child in children)
            result = axis == _along ? result + Of(child, axis, least) : Math.Max(result, Of(child, axis, least));
        return axis == _along ? result + Gaps(children) : result;
    }

    private protected override void Arrange(List<Rect> children, int axis, float room)
    {
        if (axis == _along)
        {
            ArrangeAlong(children, room);
            return;
        }
        foreach (var child in children)
        {
            var length = IsFlexible(child, axis) ? room : Of(child, axis);
            if (length > room)
                length = Math.Max(room, Of(child, axis, least: true));
            Place(child, axis, (room - length) * Align[axis], length);
        }
    }

    void ArrangeAlong(List<Rect> children, float room)
    {
        var (spare, growing) = (room - Gaps(children), 0f);
        foreach (var child in children)
            if (IsFlexible(child, _along))
                growing += child.Item!.Grow;
            else
                spare -= Of(child, _along);
        var shrink = spare < 0 ? Shrink(children, ref spare) : 0;
        var share = growing > 0 ? Math.Max(0, spare) / growing : 0;
        if (growing > 0)
            spare = Math.Min(0, spare);

        // Rows run to the right, columns down.
        var place = _along == 0 ? spare * Align[0] : room - spare * (1 - Align[1]);
        foreach (var child in children)
        {
            var length = IsFlexible(child, _along) ? share * child.Item!.Grow : Of(child, _along);
            if (shrink > 0 && !IsFlexible(child, _along))
                length -= shrink * (length - Of(child, _along, least: true));
            Place(child, _along, _along == 0 ? place : place - length, length);
            place += _along == 0 ? length + Gap : -length - Gap;
        }
    }

    /// <summary>How far, from 0 to 1, all that can shrink must do so. What is still missing remains in spare.</summary>
    float Shrink(List<Rect> children, ref float spare)
    {
        var yielding = 0f;
        foreach (var child in children)
            if (!IsFlexible(child, _along))
                yielding += Of(child, _along) - Of(child, _along, least: true);
        if (yielding <= 0)
            return 0;
        var shrink = Math.Min(1, -spare / yielding);
        spare = Math.Min(0, spare + yielding);
        return shrink;
    }

    float Of(Rect child, int axis, bool least = false) => Lengths.Of(child, axis, IsFlexible(child, axis), least);

    bool IsFlexible(Rect child, int axis) =>
        child.Item is { } item && (axis == _along ? item.Grow > 0 : item.Stretch) && item.Fixed(axis) is null;

    float Gaps(List<Rect> children) => Math.Max(0, children.Count - 1) * Gap;
}

/// <summary>Children from left to right.</summary>
public sealed class RowLayout() : LineLayout(0);

/// <summary>Children from top to bottom.</summary>
public sealed class ColumnLayout() : LineLayout(1);
