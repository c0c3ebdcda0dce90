namespace Gallery;

/// <summary>Finds texts that don't fit where they stand.</summary>
static class TextRoom
{
    /// <summary>The size of the smallest letters that can be read in a window as small as a phone, in canvas units.</summary>
    const float SmallestReadable = 22;

    public static IEnumerable<string> Faults(Node window)
    {
        foreach (var label in window.All<Label>(includeInactive: false))
        {
            if (label.Text.Length == 0)
                continue;
            var (size, room) = (label.Layout.Size, label.Rect.Size);
            if (size.X > room.X + 1)
                yield return $"'{label.Text}' needs {size.X:0} and has {room.X:0} of width";
            if (size.Y > room.Y * 1.25f)
                yield return $"'{label.Text}' needs {size.Y:0} and has {room.Y:0} of height";
            if (label.Layout.FontSize < Math.Min(SmallestReadable, label.Style.Size) - .5f)
                yield return $"'{label.Text}' is written in letters of {label.Layout.FontSize:0}";
        }
    }
}
