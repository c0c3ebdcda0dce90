using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Drops fall from the firs long after the rain has stopped, and every one finds its note.</summary>
    public static readonly SoundRecipe Forest = Song("forest", "d", () =>
    {
        const string drops = """
            a4 - - d5 - - e5 - | c#5 - - - a4 - - - | b4 - - d5 - - f#5 - | d5 - - - b4 - - -
            a4 - - d5 - - f#5 - | e5 - - - c#5 - a4 - | b4 - d5 - g4 - b4 - | a4 - - - - - . .
            """;
        const string moss = """
            . . . . b4 - a4 - | f#4 - - - - - . . | . . . . g4 - f#4 - | e4 - - - - - . .
            d4 - - - b4 - - - | a4 - - - f#4 - - - | g4 - f#4 - e4 - - - | e4 - - - - - . .
            """;
        const string path = "D A Bm G  D A G A", clearing = "G D Em A  G D Em A", band = "path clearing back farther";
        return new Score(beatsPerMinute: 76)
            .Section("firs", "D A Bm G").Section("path", path).Section("clearing", clearing).Section("still", "D A D A").Section("back", path).Section("farther", clearing)
            .Part(Role.Melody, Kalimba, .2, ("path", drops))
            .Part(Role.Melody, String(.45, 2.4), -.1, ("clearing", moss))
            .Part(Role.Melody, (frequency, length) => String(.45, 2.4)(frequency, length) + Kalimba(frequency, length) * .5, .1, ("back", drops), ("farther", moss))
            .Part(Role.Far, Vibraphone, .5, ("still", "d4 - a4 - f#4 - - - | c#5 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(3), Kalimba, .35, ("firs still clearing farther", "1 3 5 . 6 . 5 3"))
            .Part(Role.Chords.In(2), String(.25, 3), -.25, ("still path back", "1 - 3 - 4 - 3 -"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - - - 3 -"))
            .Part(Role.Pad, Pad, 0, ("firs still " + band, "1+3 - - - - - - -"))
            .Part(Role.Shaker, Shaker, .4, ("clearing back farther", ". c4? . c4"))
            .Drum(Role.Kick, Kick, 0, "back farther", "c4 . . . . . c4? .", "c4 . . . c4 . c4 .")
            .Place(Rain)
            .Play().Tone(60, 9000).Room(.3, .9);
    });
}
