using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Straight on, pedal down, nothing in the way.</summary>
    public static readonly SoundRecipe SaltFlat = Song("salt-flat", "a", () =>
    {
        const string verse = "A A G D  A A G E", refrain = "D A E F#m  D A E E";
        const string ride = """
            . . e4 a4 c#5 - b4 - | a4 - - - e4 - - - | b4 - - a4 g4 - d4 - | f#4 - - - a4 - - -
            . . e4 a4 c#5 - e5 - | c#5 - b4 - a4 - - - | g4 - b4 - d5 - b4 - | b4 - - - g#4 - - -
            """;
        var chords = new Chords($"{verse} {verse} {refrain} {verse}");
        return new Score(beatsPerMinute: 120, stepsPerBeat: 2)
            .Part(String(.45, .45), .34, -.25, chords.Play("1 1? 3 1? 1 1? 3 4?", 2))
            .Part(String(.4, 1.4), .2, .3, chords.Play(". . 4+5+6 . . 4+5+6? . .", 2))
            .Part(String(.62, 1.9), .62, .12,
                ". . . . . . . .".Times(8),
                ride,
                "f#4 - a4 - d5 - - - | c#5 - - - a4 - - - | b4 - g#4 - b4 - e5 - | c#5 - - - - - . .",
                "d5 - - a4 f#4 - a4 - | e4 - - - a4 - c#5 - | b4 - - - - - - - | g#4 - b4 - e4 - - -",
                ride)
            .Part(Bass, .17, 0, chords.Play("1 . 1 . 1 . 1 1?", 2))
            .Part(Pad, .07, 0, chords.Play("1+3 - - - - - - -", 3))
            .Part(Kick, .26, 0, "c4 . . . c4 . c4? .")
            .Part(Brush, .17, .1, ". . c4 . . . c4 .")
            .Part(Shaker, .07, -.35, "c4 c4? c4? c4?")
            .Play().Tone(45, 9000).Room(.16, .55);
    });
}
