namespace Engine;

/// <summary>Where a text stands in the height of its box.</summary>
public enum TextAnchor
{
    Top,
    Middle,
    Bottom,

    /// <summary>Capitals and digits stand exactly in the middle, whatever room the letters below the line need.</summary>
    Capline,
}
