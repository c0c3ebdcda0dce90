namespace Engine;

/// <summary>A piece of a drawn text: a letter, the outline of one, or a part of a sprite.</summary>
public readonly record struct TextQuad(Texture Texture, Quad Quad, Color Top, Color Bottom);
