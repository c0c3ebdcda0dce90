namespace Engine;

/// <summary>What a vertex is made of: the alpha byte of its colour, read by the world shader.</summary>
public enum Surface : byte
{
    Neon = 10,
    Lamp = 60,
    Sign = 112,
    Polished = 128,
    Glass = 130,
    Lacquer = 150,
    Paint = 165,
    Satin = 215,
    Hair = 244,
    Matte = 255,
}
