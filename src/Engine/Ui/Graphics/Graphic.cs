using System.Numerics;

namespace Engine;

/// <summary>Something visible in an interface. It fills its node's rectangle.</summary>
public abstract class Graphic : Component, IDrawn, IFadable, ITinted
{
    Color _color = Color.White;
    Material? _material;

    public Color Color { get => _color; set => Set(ref _color, value); }

    public float Alpha { get => _color.A; set => Color = _color with { A = value }; }

    /// <summary>None: the plain look.</summary>
    public Material? Material { get => _material; set => Set(ref _material, value); }

    /// <summary>Whether taps meet it or what lies behind. Invisible graphics take taps too.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>Rises with every change of the look.</summary>
    internal int Version { get; private set; }

    /// <summary>Draws the graphic, which then stays as it is until <see cref="Repaint"/>, or until its place or size changes.</summary>
    protected internal abstract void Paint(Painter painter);

    /// <summary>The length that the content asks a layout for; none if the node's own size counts. Axis 0 runs across, 1 up.</summary>
    internal virtual float? Measure(int axis, bool least) => null;

    /// <summary>Whether a point, seen from the pivot, can be tapped.</summary>
    protected internal virtual bool IsAt(Vector2 point) => Rect.Contains(point);

    protected void Repaint() => Version++;

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }

    internal override void OnSwitched(bool on)
    {
        if (on && Rect.Graphic is { } other && other != this)
            throw new InvalidOperationException($"{Node} can't show {this} beside {other}: each graphic needs a node of its own.");
        Rect.Graphic = on ? this : null;
    }
}
