using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Rocks as old as the world, and somebody whistles between them.</summary>
    public static readonly SoundRecipe RedCanyon = Song("red-canyon", "f", () =>
    {
        var chords = new Chords("""
            Dm Dm Bb C  Dm F C Dm
            Dm Dm Bb C  Dm F C Dm
            Bb F C Dm   Bb F Gm A
            """);
        return new Score(beatsPerMinute: 76, stepsPerBeat: 2)
            .Part(String(.28, 3.4), .36, -.3, chords.Play("1 3 4 5 6 5 4 3", 2))
            .Part(Whistle, .11, .15,
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . f4 g4",
                "a4 - - - - - f4 g4 | a4 - - - d5 - - - | a#4 - - - a4 - f4 - | g4 - - - - - . .",
                "a4 - - - - - f4 e4 | f4 - - - a4 - c5 - | g4 - - - e4 - - - | d4 - - - - - . .",
                "f4 - - - d5 - - - | c5 - - - a4 - - - | g4 - - - e4 - g4 - | a4 - - - - - . .",
                "d5 - - - c5 - a#4 - | a4 - - - f4 - - - | g4 - - - a#4 - - - | a4 - - - c#5 - - -")
            .Part(Bass, .3, 0, chords.Play("1 - - - - - 1? -", 2))
            .Part(Pad, .12, 0, chords.Play("1+2+3 - - - - - - -", 3))
            .Part(Kick, .3, 0, "c4 . . c4? . . c4? .")
            .Part(Shaker, .07, .4, ". c4? c4 c4? . c4? c4 c4")
            .Play().Tone(42, 9000).Room(.34, .95);
    });
}
