using Engine;
using static Engine.Instruments;

namespace Game;

partial class Songs
{
    /// <summary>A guitar on a porch, with the heat standing over the road.</summary>
    public static readonly SoundRecipe LonelyPump = new("lonely-pump", .7, () =>
    {
        var chords = new Chords("""
            Em G D A   Em G D A   C G Am Em   C G D Em
            C D Em Em  C D G B7
            """);
        return new Score(beatsPerMinute: 84, stepsPerBeat: 2)
            .Part(String(.35, 3), .5, -.2, chords.Play("1 3 4 5 6 5 4 3", 2))
            .Part(String(.6, 2), .34, .3,
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . e4 g4",
                "b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .",
                ". . . . g4 - e4 - | d4 - - - . . . . | . . . . a4 - b4 - | g4 - e4 - - - . .",
                "g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | e4 - - - - - . .",
                "g4 - - - e4 - g4 - | a4 - - - f#4 - a4 - | b4 - - - - - g4 - | e4 - - - - - . .",
                "c5 - - b4 - - g4 - | a4 - - - d5 - - - | b4 - - - - - a4 g4 | f#4 - - - d#4 - - -")
            .Part(Bass, .3, 0, chords.Play("1 - - - - - 3 -", 1))
            .Part(Pad, .09, 0, chords.Play("1+3 - - - - - - -", 3))
            .Part(Kick, .26, 0, "c4 . . . c4? . . .")
            .Part(Brush, .14, .15, ". . c4 . . . c4 c4?")
            .Part(Shaker, .06, -.4, "c4? c4 c4? c4")
            .Play().Tone(45, 7000).Room(.22, .7);
    });
}
