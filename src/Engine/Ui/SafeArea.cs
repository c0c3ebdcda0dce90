namespace Engine;

/// <summary>Keeps its node where the whole screen can be seen, and no wider than its content can bear.</summary>
public sealed class SafeArea : Component
{
    static Screen Screen => Runtime.Current.Screen;

    /// <summary>Width by height at most. 0: as wide as the screen.</summary>
    public float MaxAspect { get; set; }

    /// <summary>Fills the sides, and is shown only while there are any.</summary>
    public Node? Columns { get; set; }

    /// <summary>After each fitting.</summary>
    public event Action? Updated;

    public void Fit()
    {
        var (min, max) = Screen.SafeArea;
        var allowed = (max.Y - min.Y) * MaxAspect;
        var isNarrowed = MaxAspect > 0 && max.X - min.X > allowed;
        if (isNarrowed)
        {
            var middle = (min.X + max.X) / 2;
            (min.X, max.X) = (middle - allowed / 2, middle + allowed / 2);
        }
        Columns?.ActiveSelf = isNarrowed;
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Offsets) = (min / Screen.Size, max / Screen.Size, default);
        Updated?.Invoke();
    }

    protected internal override void OnEnable()
    {
        Screen.SafeAreaChanged += Fit;
        Fit();
    }

    protected internal override void OnDisable() => Screen.SafeAreaChanged -= Fit;
}
