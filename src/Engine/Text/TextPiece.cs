namespace Engine;

/// <summary>The smallest part of a text that layout moves as a whole: a word, the blanks after it, an ideograph.</summary>
/// <param name="Run">The run of the styled text that it belongs to.</param>
/// <param name="Width">At the style's font size, with the room before it.</param>
/// <param name="Level">Its reading direction, see <see cref="ReadingDirection"/>.</param>
readonly record struct TextPiece(
    TextPieceKind Kind, int Start, int Run, FontFace Face, ShapedWord? Word, float Width, TextBreak Break, byte Level);
