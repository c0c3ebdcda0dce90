namespace Engine;

/// <summary>How a text looks and how it fills its box. Sizes are canvas units.</summary>
public sealed record TextStyle
{
    public Font Font { get; init; } = Font.Black;
    public float Size { get; init; } = 44;

    /// <summary>How small a text may become that is too large for its box. None: it keeps its size.</summary>
    public float? SmallestSize { get; init; }

    public Color Color { get; init; } = Color.White;

    /// <summary>The colour at the baseline, where letters run from one colour into another.</summary>
    public Color? LowerColor { get; init; }

    public TextOutline? Outline { get; init; }

    /// <summary>The outline of what stands in submesh tags.</summary>
    public TextOutline? AccentOutline { get; init; }

    public TextAlign Align { get; init; } = TextAlign.Center;
    public TextAnchor Anchor { get; init; } = TextAnchor.Capline;
    public bool Wrap { get; init; }

    /// <summary>As a share of the font's own line height.</summary>
    public float LineHeight { get; init; } = 1;

    /// <summary>Added between letters.</summary>
    public float Spacing { get; init; }

    /// <summary>Shows tags and escapes as they stand, for names that other players chose.</summary>
    public bool Plain { get; init; }

    /// <summary>What sprite tags without a set of their own show.</summary>
    public TextSprites Sprites { get; init; } = TextSprites.Common;
}
