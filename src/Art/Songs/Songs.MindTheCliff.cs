using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A stroll through pink meadows with one step too many in each bar. Then there is no ground, and a pipe whistles.</summary>
    public static readonly SoundRecipe MindTheCliff = Song("mind-the-cliff", "a", () =>
    {
        const string tune = """
            a4 - b4 - c#5 - e5 - c#5 - | b4 - - - g#4 - e4 - . . | a4 - b4 - c#5 - f#5 - c#5 - | d5 - - - a4 - f#4 - . .
            a4 - b4 - c#5 - e5 - c#5 - | d5 - - - b4 - f#4 - . . | e4 - g#4 - b4 - d5 - b4 - | a4 - - - - - . . . .
            """;
        const string pipe = """
            d4 - a4 - f#4 - - - . . | c#5 - - - - - - - . . | d4 - a4 - f#4 - - - . . | e5 - - - - - b4 - - -
            c#5 - - - - - a4 - - - | d5 - - - - - a4 - f#4 - | f#4 - - - b4 - d5 - - - | b4 - - - - - g#4 - - -
            """;
        const string meadow = "A E F#m D  A Bm E7 A", cliff = "D A D E  F#m D Bm E7", band = "meadow pink beyond last";
        return new Score(beatsPerMinute: 132, beatsPerBar: 5, swing: .08)
            .Section("gate", "A E A E").Section("meadow", meadow).Section("pink", meadow).Section("cliff", cliff)
            .Section("beyond", meadow).Section("over", cliff).Section("last", meadow)
            .Part(Role.Melody, String(.5, 1.4), .15, ("meadow last", tune))
            .Part(Role.Melody, (frequency, length) => String(.5, 1.4)(frequency, length) + Marimba(2 * frequency, length) * .4, .15, ("pink", tune))
            .Part(Role.Melody, Whistle, .3, ("cliff over", pipe))
            .Part(Role.Melody, Clarinet, -.1, ("beyond", tune))
            // A stone falls, and takes its time.
            .Part(Role.Answer, Marimba, -.35, ("gate meadow pink last", $"{". . . . . . . . . .".Times(3)} . . . . . . c#5 a4? e4? c#4?"))
            .Part(Role.Chords.In(2), String(.35, .9), -.25, ("gate " + band, "1 . 3+4+5 . 3+4+5? . 1 . 3+4+5 ."), ("cliff over", "1 3 4 5 4 3 4 5 4 3"))
            .Part(Role.Bass, Bass, 0, (band, "1 - 2 - 3 - 1 - 3 -"))
            .Part(Role.Pad, Pad, 0, ("cliff over " + band, "1+3 - - - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . . c4 . . .", "c4 . . . . . c4 . c4 c4")
            .Drum(Role.Brush, Brush, .1, band, ". . . . c4 . . . c4 c4?", ". . . . c4 . c4? c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.4, (band, "c4 c4?"))
            .Place(Wind, -.4)
            .Play().Tone(46, 9000).Room(.24, .75);
    });
}
