using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A guitar on a porch, with the heat standing over the road. Somebody far away whistles four notes.</summary>
    public static readonly SoundRecipe LonelyPump = Song("lonely-pump", "g", () =>
    {
        const string pick = "1 3 4 5 6 5 4 3", breathe = "1 - 4 5 - 6 5 -", rest = ". . . . . . . .";
        const string hello = "b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .";
        const string hill = "g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | e4 - - - - - . .";
        const string on = """
            g4 - - - e4 - g4 - | a4 - - - f#4 - a4 - | b4 - - - - - g4 - | e4 - - - - - . .
            c5 - - b4 - - g4 - | a4 - - - d5 - - - | b4 - - - - - a4 g4 | f#4 - - - d#4 - - -
            """;
        return new Score(beatsPerMinute: 88)
            .Section("porch", "Em G D A").Section("hello", "Em G D A").Section("talk", "C G Am Em").Section("hill", "C G D Em").Section("on", "C D Em Em  C D G B7")
            .Section("dusk", "Em G D A").Section("evening", "Em G D A").Section("over", "C G D Em").Section("home", "C D Em Em  C D G B7").Section("night", "Em G D Em")
            .Part(Role.Melody, String(.6, 2.4), .2,
                ("porch dusk", $"{rest} {rest} {rest} . . . . . . e4 g4"), ("hello", hello), ("hill", hill), ("on", on),
                ("talk", ". . . . g4 - e4 - | d4 - - - . . . . | . . . . a4 - b4 - | g4 - e4 - - - . ."))
            .Part(Role.Melody, Harmonica, .1, ("evening", hello), ("over", hill), ("home", on))
            // The harmonica has the tune now. The guitar only answers.
            .Part(Role.Answer, String(.6, 2.4), .3,
                ("evening", $"{rest} . . . . . . d5 b4 {rest} . . . . b4 g4 e4 -"), ("over", $"{rest} {rest} {rest} . . . . e4 g4 a4 -"))
            .Part(Role.Far, Whistle, .5, ("porch dusk night", $"{rest} g4 - d5 - b4 - - - | f#5 - - - - - . . {rest}"))
            .Part(Role.Chords.In(2), String(.35, 3), -.3, ("porch dusk night", breathe), ("hello talk hill on evening over home", pick))
            .Part(Role.Bass, Bass, 0, ("hello talk hill on", "1 - - - - - 3 -"), ("dusk", "1 - - - - - - -"), ("evening over home", "1 - - 1? 3 - 1 -"))
            .Part(Role.Pad, Pad, 0, ("porch hello talk hill on dusk evening over home night", "1+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, "hello talk hill on evening over home", "c4 . . . c4? . . .", "c4 . . c4? c4 . c4? .")
            .Drum(Role.Brush, Brush, .15, "hello talk hill on evening over home", ". . c4 . . . c4 c4?", ". . c4 . c4? c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.4, ("talk hill on over home", "c4? c4"))
            .Place(Wind, -.2)
            .Play().Tone(45, 9000).Room(.22, .7);
    });
}
