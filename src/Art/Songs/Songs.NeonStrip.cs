using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The house band at four in the morning, and the house still wins.</summary>
    public static readonly SoundRecipe NeonStrip = Song("neon-strip", "c", () =>
    {
        const string round = "Cmaj7 Am7 Dm7 G7  Em7 A7 Dm7 G7", bridge = "Fmaj7 Fm6 Em7 A7  Dm7 G7 C6 G7";
        const string tune = """
            . . e5 - d5 c5 - g4 | a4 - - c5 - - . . | . . f4 a4 c5 - a4 - | b4 - - - . . . .
            . . g4 b4 d5 - b4 - | c#5 - - a4 - - . . | . d5 - c5 a4 - f4 - | g4 - - - . . . .
            """;
        var chords = new Chords($"{round} {round} {bridge} {round}");
        return new Score(beatsPerMinute: 116, stepsPerBeat: 2, swing: .28)
            .Part(Vibraphone, .13, -.3, chords.Play("2+3+4 - . . . 2+3+4? . .", 4))
            .Part(Vibraphone, .2, .2,
                ". . . . . . . .".Times(8),
                tune,
                "a4 - c5 - e5 - c5 - | g#4 - c5 - d5 - c5 - | b4 - - g4 - - . . | c#5 - e5 - - - . .",
                "d5 - - a4 - f4 a4 - | b4 - - d5 - - . . | c5 - - g4 - e4 - - | d4 - - - . . . .",
                tune)
            .Part(Bass, .2, 0, chords.Play("1 - 2 - 3 - 4 -", 2))
            .Part(Kick, .12, 0, "c4 . . . . . . .")
            .Part(Brush, .15, .2, "c4 . c4 c4? c4 . c4 c4?")
            .Part(Shaker, .05, -.35, ". . c4 . . . c4 .")
            .Play().Tone(45, 9000).Room(.26, .6);
    });
}
