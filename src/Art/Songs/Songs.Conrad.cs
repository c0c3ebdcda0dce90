using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>An old man who knows more about this road than the map does. His tune begins with four notes, and asks.</summary>
    public static readonly SoundRecipe Conrad = Song("conrad", "d", () =>
    {
        // Whose turn is it? For a bar, nobody's.
        const string story = """
            d4 - a4 - f#4 - - - | c#5 - - - - - - - | . . . . . . . . | . . . . . . d4 e4
            f#4 - - - a4 - f#4 - | e4 - - - - - c#4 - | d4 - - - g4 - b4 - | a4 - - - - - . .
            """;
        const string years = """
            b4 - - - d5 - b4 - | b4 - - - g4 - - - | a4 - - - f#4 - d4 - | e4 - - - - - . .
            g4 - - - b4 - - - | a4 - - - f#4 - - - | e4 - - - c#4 - - - | d4 - - - - - . .
            """;
        const string porch = "D A D A  D A G A", forty = "Bm G D A  G D A D", band = "forty turns more";
        Note Shovel(double frequency, double length) => Pickaxe(520, 0) * .4 + Noise(.3, t => 1500 - 2500 * t, .8, 4).Shape(t => Math.Min(1, t / .02) * Math.Exp(-t * 12));
        return new Score(beatsPerMinute: 80)
            .Section("hat", "D G D A").Section("turn", porch).Section("forty", forty).Section("turns", porch).Section("more", forty).Section("well", "D G D D")
            .Part(Role.Melody, Whistle, .2, ("turn", story))
            .Part(Role.Melody, String(.45, 2.6), .1, ("forty", years))
            .Part(Role.Melody, (frequency, length) => Whistle(frequency, length) * .5 + Fiddle(frequency, length) * .5, .15, ("turns", story), ("more", years))
            .Part(Role.Chords.In(2), String(.25, 3.2), -.15, ("hat turn well " + band, "1 3 4 5 6 5 4 3"))
            .Part(Role.Answer.In(3), Banjo, .4, ("turns more", "1 3 4 3 5 3 4 3"))
            .Part(Role.Bass, Bass, 0, ("turn " + band, "1 - - - - - - -"))
            .Part(Role.Pad, Pad, 0, ("hat turn well " + band, "1+3 - - - - - - -"))
            .Part(Role.Brush, Shovel, -.3, (band, "c4 . . . . . . ."))
            .Play().Tone(45, 9000).Room(.3, .8);
    });

    /// <summary>The deed is found. The four notes get their fifth, and are home.</summary>
    public static readonly SoundRecipe ConradAtHome = Once("conrad-at-home", "d", () => new Score(beatsPerMinute: 96)
        .Section("found", "D A D D").Section("home", "D")
        .Part(Role.Melody, (frequency, length) => Whistle(frequency, length) * .5 + String(.45, 2.6)(frequency, length), .15,
            ("found", "d4 - a4 - f#4 - - - | c#5 - - - - - - - | d5 - - - - - - - | - - - - . . . ."))
        .Part(Role.Chords.In(2), String(.25, 3.2), -.2, ("found", "1 3 4 5 6 5 4 3"))
        .Part(Role.Pad, Pad, 0, ("found", "1+3 - - - - - - -"))
        .Part(Role.Bass, Bass, 0, ("found", "1 - - - - - - -"))
        .Part(Role.Shaker, Shaker, .3, ("found", ". c4? . c4"))
        .Play().Tone(45, 13000).Room(.3, .8));
}
