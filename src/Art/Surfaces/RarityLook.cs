namespace Art;

/// <summary>The colours that tell how rare something is, everywhere the same.</summary>
/// <param name="Dark">For text and pills.</param>
/// <param name="Light">For rays.</param>
public sealed record RarityLook(Tones Tones, uint Dark, uint Light)
{
    public static readonly RarityLook Common = new(new(0xA9BBD6, 0x6A80A8), 0x3D4F78, 0xDDE7F6);
    public static readonly RarityLook Rare = new(new(0x5CC4FF, 0x1F74E6), 0x124A9E, 0xBDE9FF) { Rank = 1 };
    public static readonly RarityLook Epic = new(new(0xC48CFF, 0x7636DC), 0x47208E, 0xEBD2FF) { Rank = 2 };
    public static readonly RarityLook Legendary = new(new(0xFFD550, 0xFF8C12), 0xA24A06, 0xFFF3B8) { Rank = 3 };
    public static readonly RarityLook Mythic = new(new(0xFF8A9A, 0xE01F5A), 0x8E1038, 0xFFD6DE) { Rank = 4 };

    public static readonly RarityLook Ultimate = new(new(0x5CF0C8, 0x0E9C8A), 0x065A50, 0xD2FFF2) { Rank = 5 };
    public static readonly RarityLook Unique = new(new(0x8A7BFF, 0xFF4FA8), 0x3A1478, 0xE8F4FF) { Rank = 6 };

    /// <summary>For what doesn't tell its rarity yet.</summary>
    public static readonly RarityLook Locked = new(Tones.Locked, 0x33406A, 0x9CA8C4);

    /// <summary>The higher, the rarer.</summary>
    public int Rank { get; init; }
}
