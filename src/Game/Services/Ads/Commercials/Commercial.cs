namespace Game;

/// <summary>A commercial for a business of the highway. Its texts begin with its name.</summary>
/// <param name="Accent">The colour of the business.</param>
/// <param name="Play">Builds the set and plans what happens on it.</param>
sealed record Commercial(string Name, Tones Accent, uint Dark, Action<Film> Play)
{
    /// <summary>Seconds, of which the last belong to the sign.</summary>
    public const float Length = 8, Sign = 5.6f;

    public static readonly IReadOnlyList<Commercial> All =
    [
        new("tires", new(0x5BD07A, 0x13803F), 0x0B4A26, SquareWheels.Play),
        new("toilet", new(0xA98AF8, 0x6A45D0), 0x2C1258, NotDancing.Play),
        new("burgers", new(0xFF6A4E, 0xE02F36), 0x7A1218, TallBurger.Play),
        new("wash", new(0x6FC6FF, 0x1E74E0), 0x123C8A, ShrunkenTruck.Play),
        new("motel", new(0x5CD6CC, 0x1E9C94), 0x0E3E5A, NoWalls.Play),
        new("pawn", new(0xB98AFF, 0x5B3CB8), 0x34187A, DearRing.Play),
    ];
}
