namespace Stories;

/// <summary>Makes what was drawn for a tall screen smaller where there is less height.</summary>
sealed class Fitted(params Node[] parts) : Component
{
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var scale = Math.Min(1, Rect.Height / BackRoom.Height);
        foreach (var part in parts)
            part.Rect.LocalScale = new(scale, scale, 1);
    }
}
