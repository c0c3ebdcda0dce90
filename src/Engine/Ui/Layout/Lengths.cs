namespace Engine;

/// <summary>How much room things ask for.</summary>
static class Lengths
{
    /// <param name="flexible">Its present length doesn't count, because the layout will set it.</param>
    /// <param name="least">After shrinking as far as it can.</param>
    public static float Of(Rect rect, int axis, bool flexible = false, bool least = false)
    {
        if (rect.Item?.Fixed(axis) is { } length)
            return length;
        if (rect.Layout is { } layout)
            return layout.Measure(axis, least);
        if (rect.Graphic?.Measure(axis, least) is { } own)
            return own;
        return flexible ? 0 : rect.Size[axis];
    }
}
