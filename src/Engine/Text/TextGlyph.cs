using System.Numerics;

namespace Engine;

/// <summary>A letter or sprite in its place.</summary>
/// <param name="Id">0 for a sprite.</param>
/// <param name="Position">On the baseline, at the left.</param>
readonly record struct TextGlyph(FontFace Face, ushort Id, int Run, int Character, int Line, Vector2 Position, float Size, float Advance);
