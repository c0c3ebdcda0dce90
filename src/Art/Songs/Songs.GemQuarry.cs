using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A work song with pickaxes on two and four. The highest note is always left out: that one is Josephine's.</summary>
    public static readonly SoundRecipe GemQuarry = Song("gem-quarry", "e", () =>
    {
        const string gems = """
            b4 - e5 - f#5 g#5 . . | f#5 - d#5 - b4 - - - | c#5 - e5 - f#5 g#5 . . | e5 - c#5 - a4 - - -
            b4 - e5 - f#5 g#5 . . | e5 - - c#5 a4 - c#5 - | b4 - d#5 - f#5 - d#5 - | e5 - - - . . . .
            """;
        const string cart = """
            c#5 - e5 - a4 - c#5 - | b4 - - g#4 e4 - - - | a4 - c#5 - f#4 - a4 - | b4 - - - f#4 - - -
            c#5 - e5 - c#5 - a4 - | g#4 - b4 - e5 - - - | e5 - c#5 - a#4 - c#5 - | b4 - - - d#5 - - -
            """;
        const string wall = "E B C#m A  E A B7 E", rail = "A E F#m B7  A E F#7 B7", band = "wall rail deeper ride last";
        return new Score(beatsPerMinute: 108)
            .Section("pit", "E A B7 E").Section("wall", wall).Section("rail", rail).Section("deeper", wall).Section("lunch", "A E B7 E").Section("ride", rail).Section("last", wall)
            .Part(Role.Melody, (frequency, length) => Celesta(frequency, length) + Vibraphone(frequency, length) * .3, .15, ("wall last", gems))
            .Part(Role.Melody, Marimba, -.1, ("rail ride", cart), ("deeper", gems))
            .Part(Role.Answer, Hum, .2, ("lunch", "c#4 - - - e4 - - - | g#4 - - - - - . . | f#4 - - - d#4 - - - | e4 - - - - - . ."))
            .Part(Role.Chords, Marimba, -.3, ("pit " + band, "1 . 3 . 2 . 3 ."), ("lunch", "1 - - - 3 - - -"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - . 3 - - ."))
            .Part(Role.Pad, Pad, 0, ("lunch rail ride", "1+3 - - - - - - -"))
            .Drum(Role.Brush, (_, _) => Pickaxe(1320, 0), .35, "pit " + band, ". . c4 . . . c4 .", ". . c4 . . c4 c4 c4")
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . . c4 . c4 .")
            .Part(Role.Shaker, Shaker, -.4, ("rail deeper ride last", "c4? c4 c4? c4"))
            .Place(Wind, -.3)
            .Play().Tone(48, 9000).Room(.26, .75);
    });
}
