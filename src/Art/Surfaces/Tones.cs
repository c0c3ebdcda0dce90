namespace Art;

/// <summary>The two colours of a surface: at its top and at its bottom.</summary>
public readonly record struct Tones(uint Top, uint Bottom)
{
    public static readonly Tones Navy = new(0x3A4C86, 0x25325F);
    public static readonly Tones Dock = new(0x42569A, 0x27356A);
    public static readonly Tones Cream = new(0xFFF3D8, 0xFBE3B4);
    public static readonly Tones Paper = new(0xFFF9EA, 0xF6E6C6);
    public static readonly Tones White = new(0xFFFFFF, 0xDCE6F8);
    public static readonly Tones Sand = new(0xE9CB94, 0xF3DBAC);
    public static readonly Tones Red = new(0xFF5A4E, 0xE01F2E);
    public static readonly Tones Green = new(0x9CF05C, 0x2FB53A);
    public static readonly Tones Sky = new(0x7FE0FF, 0x1E8FEA);
    public static readonly Tones Gold = new(0xFFE45C, 0xFF9F0F);
    public static readonly Tones Locked = new(0x8E9BB8, 0x5F6D92);
}
