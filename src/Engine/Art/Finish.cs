namespace Engine;

/// <summary>How a part of a model looks: its colour and what it is made of. A plain 0xRRGGBB is matte.</summary>
public readonly record struct Finish(Color Color, Surface Surface = Surface.Matte)
{
    /// <summary>The tint of each drawn instance multiplies the colour, so that one mesh serves cars of every colour.</summary>
    public bool Tinted { get; init; }

    public static Finish Satin(Finish of) => of with { Surface = Surface.Satin };
    public static Finish Paint(Finish of) => of with { Surface = Surface.Paint };
    public static Finish Lacquer(Finish of) => of with { Surface = Surface.Lacquer };
    public static Finish Polished(Finish of) => of with { Surface = Surface.Polished };
    public static Finish Glass(Finish of) => of with { Surface = Surface.Glass };
    public static Finish Sign(Finish of) => of with { Surface = Surface.Sign };
    public static Finish Lamp(Finish of) => of with { Surface = Surface.Lamp };
    public static Finish Neon(Finish of) => of with { Surface = Surface.Neon };

    /// <summary>The same, darker below 1 and brighter above.</summary>
    public Finish Shade(float factor) =>
        this with { Color = new(Color.R * factor, Color.G * factor, Color.B * factor, Color.A) };

    internal uint Packed => Color.WithAlpha((byte)Surface / 255f).Packed;

    public static implicit operator Finish(int rgb) => new(Color.Hex((uint)rgb));
    public static implicit operator Finish(Color color) => new(color);
}
