namespace Engine;

/// <summary>Where the lines of a text begin and end.</summary>
public enum TextAlign
{
    Left,
    Center,
    Right,
}
