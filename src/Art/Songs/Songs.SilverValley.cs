using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A waltz from the days when there still was silver.</summary>
    public static readonly SoundRecipe SilverValley = Song("silver-valley", "g", () =>
    {
        const string tune = """
            g4 - - - b4 - | a4 - g4 - e4 - | c4 - e4 - g4 - | d4 - - - - - | g4 - - - b4 - | e5 - - - b4 - | c5 - b4 - a4 - | f#4 - - - - -
            g4 - - - b4 - | d5 - - - b4 - | e5 - d5 - c5 - | b4 - - - - - | g4 - - - b4 - | a4 - - - f#4 - | g4 - - - - - | . . . . . .
            """;
        const string turn = """
            e5 - - - c5 - | g4 - - - c5 - | d5 - - - b4 - | g4 - - - - - | a4 - - - d5 - | c5 - - - a4 - | b4 - - - g4 - | d4 - - - - -
            e4 - g4 - c5 - | e5 - - - - - | d5 - b4 - g4 - | b4 - - - - - | c5 - - - a4 - | a4 - - - f#4 - | g4 - - - - - | . . . . . .
            """;
        const string dance = "G G C G  G Em Am D  G G C G  Em D G G", around = "C C G G  D D G G  C C G Em  Am D G D", band = "dance turn waltz again";
        return new Score(beatsPerMinute: 132, beatsPerBar: 3)
            .Section("gate", "G G C G  Em D G G").Section("dance", dance).Section("turn", around).Section("mine", "G D G D  Em C G D")
            .Section("waltz", dance).Section("again", around)
            .Part(Role.Melody, String(.5, 2.4), .2, ("dance", tune), ("turn", turn))
            .Part(Role.Melody, Harmonica, -.1, ("waltz", tune))
            .Part(Role.Melody, (frequency, length) => String(.5, 2.4)(frequency, length) + Celesta(2 * frequency, length) * .25, .15, ("again", turn))
            .Part(Role.Far, Celesta, .5, ("mine", $"g4 - d5 - b4 - | f#5 - - - - - {". . . . . .".Times(6)}"))
            .Part(Role.Chords.In(2), String(.6, 1.5), -.35, ("gate mine " + band, "1 3 4 5 4 3"))
            .Part(Role.Answer.In(3), Kalimba, .35, ("turn again", ". . 4+5 . 5+6? ."))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - . ."))
            .Part(Role.Pad, Pad, 0, ("mine " + band, "1+3 - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . .", "c4 . c4 . c4 .")
            .Drum(Role.Brush, Brush, .15, band, ". . c4? . c4? .", ". . c4 c4? c4 c4")
            .Place(Wind)
            .Play().Tone(48, 9000).Room(.24, .65);
    });
}
