namespace Engine;

/// <summary>The pieces of one line. Measures are those at the style's font size.</summary>
/// <param name="Width">Without the blanks at the end.</param>
/// <param name="Size">The largest letters, as a share of the style's font size.</param>
/// <param name="Height">The way from the baseline before.</param>
readonly record struct TextLine(int First, int End, float Width, float Size, float Height);
