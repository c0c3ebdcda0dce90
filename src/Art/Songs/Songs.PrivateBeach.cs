using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A shanty for one. The accordion shivers, and remembers last summer.</summary>
    public static readonly SoundRecipe PrivateBeach = Song("private-beach", "d", () =>
    {
        const string verse = """
            b4 - c#5 d5 - b4 | a4 - - f#4 - f#4 | e4 - f#4 a4 - e4 | f#4 - - - . f#4
            b4 - c#5 d5 - b4 | d5 - - a4 - f#4 | g4 - b4 e5 - d5 | c#5 - - a#4 - f#4
            """;
        const string home = """
            b4 - c#5 d5 - b4 | a4 - - f#4 - f#4 | e4 - f#4 a4 - c#5 | b4 - - - - -
            d5 - b4 g4 - b4 | c#5 - - a#4 - c#5 | b4 - - - - - | . . . . . .
            """;
        const string summer = """
            a4 - - f#4 - - | e4 - - - f#4 e4 | d4 - - g4 - b4 | a4 - - - a4 b4
            d5 - - a4 - f#4 | b4 - - g4 - - | e4 - f#4 g4 - b4 | a#4 - - c#5 - -
            """;
        const string cold = "Bm D A Bm  G D Em F#7", door = "Bm D A Bm  G F#7 Bm Bm", warm = "D A G D  D G Em F#7", band = "first home summer second again june last";
        return new Score(beatsPerMinute: 68, stepsPerBeat: 3, beatsPerBar: 2)
            .Section("fog", "Bm D A Bm").Section("first", cold).Section("home", door).Section("summer", warm).Section("tide", "D A D A")
            .Section("second", cold).Section("again", door).Section("june", warm).Section("last", door)
            .Part(Role.Melody, Accordion, .15, ("first", verse), ("home last", home))
            .Part(Role.Melody, Kalimba, .25, ("summer june", summer))
            .Part(Role.Melody, Fiddle, -.15, ("second", verse), ("again", home))
            .Part(Role.Far, Kalimba, .5, ("tide", "d4 - a4 - f#4 - | c#5 - - - - - | . . . . . . | . . . . . ."))
            .Part(Role.Chords.In(2), String(.3, 2.8), -.25, ("fog tide first home second again last", "1 3 4 5 4 3"), ("summer june", "1 . 4 5 . 4"))
            .Part(Role.Bass, Bass, 0, ("first home second again last", "1 - - 3 - 1?"), ("summer june", "1 - - - - -"))
            .Part(Role.Pad, Pad, 0, ("tide " + band, "1+3 - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . .", "c4 . . c4 . c4?")
            .Drum(Role.Brush, Brush, .2, band, ". . . c4 . c4?", ". . c4? c4 c4? c4")
            .Place(Surf, .4)
            .Play().Tone(45, 9000).Room(.3, .85);
    });
}
