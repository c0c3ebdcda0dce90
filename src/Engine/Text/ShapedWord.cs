using System.Numerics;

namespace Engine;

/// <summary>A word as glyphs from left to right. Measures are shares of the font size.</summary>
sealed record ShapedWord(ShapedGlyph[] Glyphs, float Width);

/// <param name="Character">The first character within the word that the glyph stands for.</param>
readonly record struct ShapedGlyph(ushort Id, int Character, float Advance, Vector2 Offset);
