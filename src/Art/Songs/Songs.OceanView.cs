using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A holiday by the painted sea. The steel drum used to be a car.</summary>
    public static readonly SoundRecipe OceanView = Song("ocean-view", "f", () =>
    {
        var drum = Struck((1, .7, .8), (2, .34, .5), (3, .1, .25), (4.15, .04, .12));
        Chords beach = new("F C7 F C7  F Bb C7 F  Dm Gm C7 F"), behind = new("Bb Bbm6 F D7  Gm C7 F C7");
        const string drops = ". . . . . . . . | . . . . . . c5 d5 | c5 - - - a4 - - - | g4 - - - . . . .";
        const string tune = """
            a4 - - c5 - - a4 - | bb4 - - d5 - - . . | bb4 - g4 - e4 - g4 - | a4 - - - . . . .
            f4 - - a4 - - d5 - | d5 - - bb4 - - . . | c5 - bb4 - g4 - e4 - | f4 - - - . . . .
            """;
        const string low = """
            f4 - - a4 - - f4 - | f4 - - bb4 - - . . | g4 - e4 - c4 - e4 - | f4 - - - . . . .
            d4 - - f4 - - a4 - | bb4 - - g4 - - . . | e4 - g4 - e4 - c4 - | c4 - - - . . . .
            """;
        const string strum = ". 3+4+5 . 3+4+5? . . 3+4+5 .";
        return new Score(beatsPerMinute: 112, stepsPerBeat: 2)
            .Part(drum, .36, .2,
                ". . . . . . . .".Times(4),
                tune,
                "d5 - - - - - f5 - | db5 - - - bb4 - - - | c5 - - a4 - - f4 - | f#4 - - a4 - - c5 -",
                "bb4 - - - d5 - - - | e5 - - - c5 - bb4 - | a4 - - c5 - - a4 - | g4 - - - . . . .",
                ". . . . . . . .".Times(4),
                tune)
            .Part(drum, .2, -.3, ". . . . . . . .".Times(24), low)
            .Part(Kalimba, .2, .4, drops, ". . . . . . . .".Times(16), drops, ". . . . . . . .".Times(8))
            .Part(String(.4, .7), .27, -.25, beach.Play(strum, 3), behind.Play("1 3 4 5 4 3 4 3", 3), beach.Play(strum, 3))
            .Part(Bass, .15, 0, beach.Play("1 - - 3 - - 1 -", 2), behind.Play("1 - - - 3 - 2 -", 2), beach.Play("1 - - 3 - - 1 -", 2))
            .Part(Kick, .2, 0, "c4 . . c4? . . c4? .")
            .Part(Brush, .12, .1, ". . c4? . . . c4 .")
            .Part(Shaker, .07, -.4, "c4 c4? c4? c4 c4? c4? c4 c4?")
            .Play().Tone(48, 9000).Room(.18, .55);
    });
}
