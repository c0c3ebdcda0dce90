namespace Stories;

/// <summary>Makes what was drawn for a tall screen smaller where there is less height.</summary>
sealed class Fitted(params Node[] parts) : Component
{
    /// <summary>In a window that lies, they have its whole width, and its height is that of <see cref="Lying"/>.</summary>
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
