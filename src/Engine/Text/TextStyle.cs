namespace Engine;

/// <summary>How a text looks and how it fills its box. Sizes are canvas units.</summary>
public sealed record TextStyle
{
    public Font Font { get; init; } = Font.Black;
    public float Size { get; init; } = 44;

    /// <summary>How far a text that is too large for its box may shrink. None: it keeps its size.</summary>
    public float? SmallestSize { get; init; }

    public Color Color { get; init; } = Color.White;

    /// <summary>The colour at the baseline, for letters with a gradient.</summary>
    public Color? LowerColor { get; init; }

    public TextOutline? Outline { get; init; }

    public TextAlign Align { get; init; } = TextAlign.Center;
    public TextAnchor Anchor { get; init; } = TextAnchor.Capline;
    public bool Wrap { get; init; }

    /// <summary>As a share of the font's own line height.</summary>
    public float LineHeight { get; init; } = 1;

    /// <summary>Shows tags and escapes as they stand, for names that other players chose.</summary>
    public bool Plain { get; init; }
}
