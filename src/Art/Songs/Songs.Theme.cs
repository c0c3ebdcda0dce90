using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The highway's own tune, played once when something great has been done.</summary>
    public static readonly SoundRecipe Theme = Once("theme", "g", () => new Score(beatsPerMinute: 112)
        .Section("road", "G D Em C  G D C D").Section("home", "G D Em C  C D G G")
        .Part(Role.Melody, (frequency, length) => String(.6, 2)(frequency, length) * 2.2 + Harmonica(frequency, length) * .2, .2,
            ("road", """
                b4 - - a4 g4 - d4 - | f#4 - - a4 - - - - | g4 - - f#4 e4 - b4 - | c5 - - - b4 - a4 -
                b4 - - a4 g4 - d4 - | f#4 - a4 - d5 - - - | e5 - - d5 c5 - g4 - | a4 - - - - - . .
                """),
            ("home", """
                d5 - - c5 b4 - g4 - | a4 - - d5 - - - - | b4 - - a4 g4 - e4 - | g4 - - - c5 - - -
                e5 - - d5 c5 - e5 - | d5 - c5 - a4 - f#4 - | g4 - - - - - - - | . . . . . . . .
                """))
        .Part(Role.Chords.In(2), String(.45, 1.2), -.35, ("road home", "4+5+6 . 4+5+6? 4+5+6? . 4+5+6? 4+5+6 ."))
        .Part(Role.Pad, Vibraphone, .35, ("road home", "4 - - - 5 - - -"))
        .Part(Role.Bass, Bass, 0, ("road home", "1 - . 1 3 - . 3?"))
        .Drum(Role.Kick, Kick, 0, "road home", "c4 . . . c4 . c4? .", "c4 . . . c4 . c4 .")
        .Drum(Role.Brush, Brush, .1, "road home", ". . c4 . . . c4 .", ". . c4 . c4? c4? c4 c4")
        .Part(Role.Shaker, Shaker, -.35, ("road home", "c4 c4? c4? c4?"))
        .Play().Tone(45, 9000).Room(.2, .6));
}
