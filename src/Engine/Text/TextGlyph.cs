using System.Numerics;

namespace Engine;

/// <summary>A letter in its place.</summary>
/// <param name="Position">On the baseline, at the left.</param>
readonly record struct TextGlyph(FontFace Face, ushort Id, int Run, int Character, int Line, Vector2 Position, float Size);
