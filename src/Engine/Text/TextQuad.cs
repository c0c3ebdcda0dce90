namespace Engine;

/// <summary>A piece of a drawn text: a letter, a part of one, or its outline.</summary>
public readonly record struct TextQuad(Texture Texture, Quad Quad, Color Top, Color Bottom);
