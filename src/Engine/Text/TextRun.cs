namespace Engine;

/// <summary>Characters in a row that look alike. Measures are shares of the style's font size.</summary>
/// <param name="Start">The first character; the run ends where the next begins.</param>
/// <param name="Lead">Empty room before the first character.</param>
readonly record struct TextRun(
    int Start, Font Font, float Size, Color? Color, float Raise, float Spacing, float Lead, float LineHeight);
