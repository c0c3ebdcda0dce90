namespace Stories;

/// <summary>Scales parts that were drawn for a tall screen to fit into a lower one.</summary>
sealed class Fitted(params Node[] parts) : Component
{
    /// <summary>In a window that lies, the parts get its whole width, and the height of <see cref="Lying"/>.</summary>
    public bool Spreads { get; init; }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var lies = Spreads && Lying.IsNow;
        var scale = lies ? Rect.Height / Lying.Height : Math.Min(1, Rect.Height / BackRoom.Height);
        foreach (var part in parts)
        {
            part.Rect.LocalScale = new(scale, scale, 1);
            if (Spreads)
                part.Rect.Size = lies ? Rect.Size / scale : new(BackRoom.Width, BackRoom.Height);
        }
    }
}
