namespace Art;

/// <summary>The ground of a sign from top to bottom, its letters, and the dark tone around them.</summary>
public readonly record struct SignColors(Color Top, Color Bottom, Color Letters, Color Outline)
{
    public static readonly SignColors Red = Of(0xFF4A3D, 0xD8241C, 0xFFFFFF, 0x8E1512);
    public static readonly SignColors Orange = Of(0xFFB52E, 0xF0761E, 0xFFFFFF, 0x8E3A12);
    public static readonly SignColors Yellow = Of(0xFFD84A, 0xFFA416, 0xFFFFFF, 0x8E2A12);
    public static readonly SignColors Green = Of(0x35C77A, 0x13803F, 0xFFFFFF, 0x0B4A26);
    public static readonly SignColors Blue = Of(0x3FA7FF, 0x1D5FD0, 0xFFFFFF, 0x123C8A);
    public static readonly SignColors Purple = Of(0x7D3FC0, 0x4A1F7A, 0xFFE24A, 0x2C0F50);
    public static readonly SignColors Pink = Of(0xFF7AA8, 0xE8447E, 0xFFFFFF, 0x8A1A48);
    public static readonly SignColors Teal = Of(0x2FC9BE, 0x128A84, 0xFFFFFF, 0x0B4E4C);

    static SignColors Of(uint top, uint bottom, uint letters, uint outline) =>
        new(Color.Hex(top), Color.Hex(bottom), Color.Hex(letters), Color.Hex(outline));
}
