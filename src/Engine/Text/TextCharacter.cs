using System.Numerics;

namespace Engine;

/// <summary>Where a character's ink stands in the text's box. Blanks and what is not shown yet are not visible.</summary>
public readonly record struct TextCharacter(Vector2 Min, Vector2 Max, int Line, bool Visible);
