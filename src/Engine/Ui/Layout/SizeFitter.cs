namespace Engine;

/// <summary>Makes a node as large as its content. Nodes inside a layout don't need it: the layout sees to that.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    internal bool Fits(int axis) => axis == 0 ? Width : Height;

    internal override void OnSwitched(bool on) => Rect.Fitter = on ? this : null;
}
