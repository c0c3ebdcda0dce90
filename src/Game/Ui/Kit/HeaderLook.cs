namespace Game;

/// <summary>The colours of a window's head.</summary>
/// <param name="Line">The line below the head.</param>
public sealed record HeaderLook(Tones Tones, uint Line, uint Dark)
{
    public static readonly HeaderLook Red = new(new(0xFF6A4E, 0xE02F36), 0xA81C24, 0x7A1218);
    public static readonly HeaderLook Gold = new(new(0xFFC23C, 0xF5841A), 0xC25A08, 0x8A3E04);
    public static readonly HeaderLook Blue = new(new(0x6FA8FF, 0x2E5FD4), 0x1F3F9C, 0x1B2F78);
    public static readonly HeaderLook Green = new(new(0x7FDC6A, 0x2FA84F), 0x1B7F2C, 0x14602A);
    public static readonly HeaderLook Purple = new(new(0xB98AFF, 0x6E42D8), 0x4A2A9E, 0x34187A);
    public static readonly HeaderLook Teal = new(new(0x5CD6CC, 0x1E9C94), 0x14706A, 0x0E524E);

    public static HeaderLook Of(RarityLook rarity) => new(rarity.Tones, rarity.Dark, rarity.Dark);
}
