using System.Globalization;

namespace Features;

/// <summary>Where the developers' menu and its button are, and how large: each developer wants to see another part of the game.</summary>
sealed record DebugMenuSettings
{
    /// <summary>Empty for a wrench.</summary>
    public string ButtonText { get; init; } = "";
    public int ButtonFontSize { get; init; } = 40;

    /// <summary>Null for the left edge.</summary>
    public DebugMenuPlace? ButtonPosition { get; init; }

    /// <inheritdoc cref="ButtonPosition"/>
    public DebugMenuPlace? MenuPosition { get; init; }

    public float ContentScale { get; init; } = 1;
}

/// <summary>Shares of the window, from its upper left corner.</summary>
sealed record DebugMenuPlace(float X, float Y, float Width, float Height)
{
    /// <summary>From percent, such as "50 0 50 100". Null when no such place could be tapped.</summary>
    public static DebugMenuPlace? Parse(string text)
    {
        var shares = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => float.TryParse(word, CultureInfo.InvariantCulture, out var share) ? share / 100 : float.NaN).ToArray();
        return shares is [>= 0 and < 1, >= 0 and < 1, > 0 and <= 1, > 0 and <= 1] ? new(shares[0], shares[1], shares[2], shares[3]) : null;
    }
}
