namespace Art;

/// <summary>The colours of a button: its face, the lip below, and the outline of its text.</summary>
public sealed record Look(Tones Face, uint Lip, uint Text)
{
    /// <summary>For claiming, for upgrades, and for what is free or costs money.</summary>
    public static readonly Look Green = new(Tones.Green, 0x1B7F2C, 0x14602A);

    /// <summary>For the way into a game.</summary>
    public static readonly Look Orange = new(new(0xFFD84A, 0xFF9416), 0xC25A08, 0x8A3E04);

    /// <summary>For what costs gems, and for a second choice.</summary>
    public static readonly Look Blue = new(new(0x7FD0FF, 0x2478E8), 0x1650AE, 0x123C8A);

    /// <summary>A large button whose time is still to come. It tells what is missing.</summary>
    public static readonly Look Quiet = new(new(0x9DB0DE, 0x5B74B8), 0x3A5292, 0x2A3F78);

    public static readonly Look Red = new(new(0xFF7A6A, 0xE0313E), 0xA31822, 0x7A1218);
    public static readonly Look Disabled = new(new(0xC3CAD8, 0x8C97AE), 0x66708A, 0x4E5872);
}
