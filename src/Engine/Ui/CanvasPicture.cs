using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The flat pictures that show a canvas. Every frame looks over what is visible; only when something differs from the last
/// time is the batch filled again.
/// </summary>
sealed class CanvasPicture(Canvas canvas)
{
    static readonly Logger Log = new(nameof(Canvas));

    readonly List<Part> _parts = [];
    QuadBatch _batch = new();

    /// <summary>Seen in place of the new picture, until that is complete.</summary>
    QuadBatch? _kept;

    Painter? _painter;
    (Atlas? Atlas, int Generation, float PixelsPerUnit) _paintedFor;
    int _count;
    bool _changed;

    public QuadBatch Update(Atlas atlas, bool keepsSeen)
    {
        (_count, _changed) = (0, false);
        var alpha = 1f;
        Enter(canvas.Rect.Parent, ref alpha);
        Collect(canvas.Rect, alpha);
        Leave(canvas.Rect.Parent);
        if (_count < _parts.Count)
        {
            _parts.RemoveRange(_count, _parts.Count - _count);
            _changed = true;
        }

        var wanted = (atlas, atlas.Generation, canvas.PixelsPerUnit);
        var isDue = _changed || _paintedFor != wanted;
        if (isDue && keepsSeen && _kept is null)
            (_kept, _batch, _painter) = (_batch, new(), null);
        var view = canvas.View;
        if (_batch.View != view)
            _batch.View = view;
        if (isDue)
        {
            _paintedFor = wanted;
            Fill(atlas, canvas.PixelsPerUnit);
        }
        return _batch;
    }

    public QuadBatch Seen(bool isNew)
    {
        if (isNew)
            _kept = null;
        return _kept ?? _batch;
    }

    /// <summary>A canvas inside another one keeps the masks and the fading of what it stands in.</summary>
    void Enter(Rect? outer, ref float alpha)
    {
        if (outer is null)
            return;
        Enter(outer.Parent, ref alpha);
        alpha *= outer.Group?.Alpha ?? 1;
        if (outer.Mask is { } mask)
            Add(new(mask, mask.Version, outer.Version, 0, PartKind.Mask));
    }

    void Leave(Rect? outer)
    {
        for (; outer is not null; outer = outer.Parent)
            if (outer.Mask is { } mask)
                Add(new(mask, 0, 0, 0, PartKind.MaskEnd));
    }

    void Collect(Rect rect, float alpha)
    {
        alpha *= rect.Group?.Alpha ?? 1;
        if (alpha <= 0)
            return;
        if (rect.Graphic is { Color.A: > 0 } graphic)
            Add(new(graphic, graphic.Version, rect.Version, alpha, PartKind.Graphic));
        if (rect.Mask is { } mask)
            Add(new(mask, mask.Version, rect.Version, 0, PartKind.Mask));
        var children = rect.Node.Children;
        for (int i = 0, count = children.Count; i < count; i++)
            if (children[i] is { ActiveSelf: true, Transform: Rect { Canvas: null } child })
                Collect(child, alpha);
        if (rect.Mask is { } end)
            Add(new(end, 0, 0, 0, PartKind.MaskEnd));
    }

    void Add(in Part part)
    {
        if (_count == _parts.Count)
            _parts.Add(part);
        else if (_parts[_count] == part)
        {
            _count++;
            return;
        }
        else
            _parts[_count] = part;
        _count++;
        _changed = true;
    }

    void Fill(Atlas atlas, float pixelsPerUnit)
    {
        _painter ??= new(_batch);
        (_painter.Atlas, _painter.PixelsPerUnit) = (atlas, pixelsPerUnit);
        _batch.Clear();
        foreach (ref readonly var part in CollectionsMarshal.AsSpan(_parts))
            switch (part.Kind)
            {
                case PartKind.Mask:
                    ((Mask)part.Source).Push(_batch);
                    break;
                case PartKind.MaskEnd:
                    _batch.PopClip();
                    break;
                default:
                    Paint((Graphic)part.Source, part.Alpha);
                    break;
            }
    }

    void Paint(Graphic graphic, float alpha)
    {
        _painter!.Begin(graphic, alpha);
        try
        {
            graphic.Paint(_painter);
        }
        catch (Exception exception)
        {
            Log.Error(exception, graphic.ToString());
        }
    }

    enum PartKind { Graphic, Mask, MaskEnd }

    readonly record struct Part(Component Source, int Version, int Pose, float Alpha, PartKind Kind);
}
