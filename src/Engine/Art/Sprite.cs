using System.Numerics;

namespace Engine;

/// <summary>A picture that widgets, texts and the world can show: a drawing, or a piece of a texture.</summary>
public sealed class Sprite
{
    public Sprite(string name, Drawing drawing)
    {
        (Name, Drawing) = (name, drawing);
        (Size, Border, Bleed) = (drawing.Size, drawing.Border, drawing.Bleed);
    }

    public Sprite(string name, Texture texture, Vector2 size) : this(name, texture, size, Vector2.Zero, Vector2.One) { }

    public Sprite(string name, Texture texture, Vector2 size, Vector2 uvMin, Vector2 uvMax)
    {
        (Name, Texture, Size) = (name, texture, size);
        (UvMin, UvMax) = (uvMin, uvMax);
    }

    public string Name { get; }

    /// <summary>Native size in canvas units, without the bleed.</summary>
    public Vector2 Size { get; }

    /// <summary>The sides that keep their shape when the sprite is stretched.</summary>
    public Edges Border { get; init; }

    /// <summary>How far outline and shadow reach beyond the size.</summary>
    public Edges Bleed { get; init; }

    /// <summary>None for a piece of a texture.</summary>
    public Drawing? Drawing { get; }
    internal Texture? Texture { get; }
    internal Vector2 UvMin { get; }
    internal Vector2 UvMax { get; }
}
