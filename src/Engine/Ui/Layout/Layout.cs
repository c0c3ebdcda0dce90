using System.Numerics;

namespace Engine;

/// <summary>
/// Puts the children of its node in order. It does so again when something that counts for it has changed; what tweens do
/// to the children in between is left alone. Switched off, it leaves them where they are.
/// </summary>
public abstract class Layout : Component
{
    readonly List<Rect> _children = [];
    readonly List<Placement>[] _placed = [[], []];
    readonly List<Placement> _wanted = [];
    readonly (long Pass, float Length)[] _measured = new (long, float)[2];

    /// <summary>The room between the node's edges and the children.</summary>
    public Edges Padding { get; set; }

    /// <summary>Where the children stand in a node with more room than they need: (0, 0) is the lower left corner.</summary>
    public Vector2 Align { get; set; } = new(.5f);

    /// <summary>The length that the children need, with the padding. Axis 0 runs across, 1 up.</summary>
    /// <param name="least">After all that can shrink has shrunk.</param>
    internal float Measure(int axis, bool least = false)
    {
        if (least)
            return Measure(Collect(), axis, true) + PaddingOf(axis);
        var pass = Runtime.Current.Ui.LayoutPass;
        if (_measured[axis].Pass != pass)
            _measured[axis] = (pass, Measure(Collect(), axis, false) + PaddingOf(axis));
        return _measured[axis].Length;
    }

    internal void Arrange(int axis)
    {
        var placed = _placed[axis];
        var room = Rect.Size[axis] - PaddingOf(axis);
        _wanted.Clear();
        _wanted.Add(new(Rect, Rect.Min[axis], Rect.Size[axis]));
        Arrange(Collect(), axis, room);
        if (IsSame(placed))
            return;
        placed.Clear();
        placed.AddRange(_wanted);
        for (var i = 1; i < placed.Count; i++)
            Put(placed[i], axis);
    }

    /// <summary>Places all children in the next pass, even where nothing seems to have changed.</summary>
    internal void Forget()
    {
        _placed[0].Clear();
        _placed[1].Clear();
    }

    internal override void OnSwitched(bool on)
    {
        Rect.Layout = on ? this : null;
        Forget();
    }

    private protected abstract float Measure(List<Rect> children, int axis, bool least);
    private protected abstract void Arrange(List<Rect> children, int axis, float room);

    /// <param name="start">From the left or lower edge inside the padding.</param>
    private protected void Place(Rect child, int axis, float start, float length) =>
        _wanted.Add(new(child, Rect.Min[axis] + (axis == 0 ? Padding.Left : Padding.Bottom) + start, length));

    float PaddingOf(int axis) => axis == 0 ? Padding.Left + Padding.Right : Padding.Top + Padding.Bottom;

    List<Rect> Collect()
    {
        _children.Clear();
        for (int i = 0, count = Node.Children.Count; i < count; i++)
            if (Node.Children[i] is { ActiveSelf: true, Transform: Rect { Item: not { Ignored: true } } child })
                _children.Add(child);
        return _children;
    }

    bool IsSame(List<Placement> placed)
    {
        if (placed.Count != _wanted.Count)
            return false;
        for (var i = 0; i < placed.Count; i++)
            if (placed[i] != _wanted[i])
                return false;
        return true;
    }

    static void Put(Placement placement, int axis)
    {
        var (child, start, length) = placement;
        var (size, position) = (child.Size, child.LocalPosition);
        if (size[axis] != length)
        {
            size[axis] = length;
            child.Size = size;
        }
        position[axis] = start + length * child.Pivot[axis];
        child.LocalPosition = position;
    }

    /// <param name="Start">Seen from the parent's pivot.</param>
    readonly record struct Placement(Rect Child, float Start, float Length);
}
