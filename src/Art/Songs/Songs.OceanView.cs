using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A holiday by the painted sea. The steel drum used to be a car.</summary>
    public static readonly SoundRecipe OceanView = Song("ocean-view", "f", () =>
    {
        const string tune = """
            a4 - - c5 - - a4 - | bb4 - - d5 - - . . | bb4 - g4 - e4 - g4 - | a4 - - - . . . .
            f4 - - a4 - - d5 - | d5 - - bb4 - - . . | c5 - bb4 - g4 - e4 - | f4 - - - . . . .
            """;
        const string low = """
            f4 - - a4 - - f4 - | f4 - - bb4 - - . . | g4 - e4 - c4 - e4 - | f4 - - - . . . .
            d4 - - f4 - - a4 - | bb4 - - g4 - - . . | e4 - g4 - e4 - c4 - | c4 - - - . . . .
            """;
        const string behind = """
            d5 - - - - - f5 - | db5 - - - bb4 - - - | c5 - - a4 - - f4 - | f#4 - - a4 - - c5 -
            bb4 - - - d5 - - - | e5 - - - c5 - bb4 - | a4 - - c5 - - a4 - | g4 - - - . . . .
            """;
        const string beach = "F Bb C7 F  Dm Gm C7 F", wall = "Bb Bbm6 F D7  Gm C7 F C7", strum = ". 3+4+5 . 3+4+5? . . 3+4+5 .", band = "beach wall swim paint last";
        return new Score(beatsPerMinute: 112)
            .Section("waves", "F C7 F C7").Section("beach", beach).Section("wall", wall).Section("tide", "F C F C")
            .Section("swim", beach).Section("paint", wall).Section("last", beach)
            .Part(Role.Melody, SteelDrum, .2, ("beach last", tune), ("wall", behind))
            .Part(Role.Melody, Kalimba, .1, ("swim", tune))
            .Part(Role.Melody, (frequency, length) => SteelDrum(frequency, length) + Kalimba(2 * frequency, length) * .3, .1, ("paint", behind))
            .Part(Role.Answer, SteelDrum, -.3, ("last", low))
            .Part(Role.Far, SteelDrum, .5, ("tide", "f4 - c5 - a4 - - - | e5 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Answer, Kalimba, .4, ("waves", ". . . . . . . . | . . . . . . c5 d5 | c5 - - - a4 - - - | g4 - - - . . . ."))
            .Part(Role.Chords, Ukulele, -.25, ("waves beach swim last", strum), ("tide wall paint", "1 3 4 5 4 3 4 3"))
            .Part(Role.Bass, Bass, 0, ("beach swim last", "1 - - 3 - - 1 -"), ("wall paint", "1 - - - 3 - 2 -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . c4? . . c4? .", "c4 . . c4? c4 . c4 .")
            .Drum(Role.Brush, Brush, .1, band, ". . c4? . . . c4 .", ". . c4? . c4 c4 c4? c4")
            .Part(Role.Shaker, Shaker, -.4, ("waves " + band, "c4 c4? c4? c4 c4? c4? c4 c4?"))
            .Place(Surf, -.3)
            .Play().Tone(48, 9000).Room(.18, .55);
    });
}
