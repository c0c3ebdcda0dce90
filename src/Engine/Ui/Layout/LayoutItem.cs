namespace Engine;

/// <summary>What a node wishes from the layout that it stands in.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>Instead of the width that the content needs.</summary>
    public float? Width { get; set; }
    public float? Height { get; set; }

    /// <summary>Its share of the room that is left over along a row or column.</summary>
    public float Grow { get; set; }

    /// <summary>As high as its row, or as wide as its column.</summary>
    public bool Stretch { get; set; }

    /// <summary>Placed by hand, as if the layout weren't there.</summary>
    public bool Ignored { get; set; }

    internal override void OnSwitched(bool on) => Rect.Item = on ? this : null;
}
