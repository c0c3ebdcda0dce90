namespace Engine;

/// <summary>What a node wishes from the layout that it stands in.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>Exactly so wide, whatever the content needs and however much room there is.</summary>
    public float? Width { get; set; }
    public float? Height { get; set; }

    /// <summary>Growing parts share what the others of their row or column leave, in proportion to this.</summary>
    public float Grow { get; set; }

    /// <summary>As high as its row, or as wide as its column.</summary>
    public bool Stretch { get; set; }

    /// <summary>Placed by hand, as if the layout weren't there.</summary>
    public bool Ignored { get; set; }

    internal float? Fixed(int axis) => axis == 0 ? Width : Height;

    internal override void OnSwitched(bool on) => Rect.Item = on ? this : null;
}
