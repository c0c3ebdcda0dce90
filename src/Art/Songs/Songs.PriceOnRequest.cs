using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A gavotte on lawn that was ironed. In the middle the owner comes by, to ask whether you are sitting.</summary>
    public static readonly SoundRecipe PriceOnRequest = Song("price-on-request", "c", () =>
    {
        Chords lawn = new("C G Am Em  F C Dm G  C G Am Em  F C G7 C"), owner = new("Am Fmaj7 Dm E7  Am Fmaj7 Dm G7"),
            again = new("C G Am Em  F C G7 C");
        Note Harpsichord(double frequency, double length) => String(.7, 1.5)(frequency, length) + String(.6, .8)(2 * frequency, length) * .25;
        const string left = ". . 4 5 6 5 4 5", walk = "1 - 2 - 3 - 2 -";
        return new Score(beatsPerMinute: 108, stepsPerBeat: 2)
            .Part(Harpsichord, .6, .15,
                ". . . . . . . .".Times(7), ". . . . g4 - d5 -",
                "e5 - - f5 e5 - c5 - | d5 - - e5 d5 - b4 - | c5 - - d5 c5 - a4 - | b4 - g4 - e4 - . .",
                "a4 - c5 - f5 - c5 - | e5 - c5 - g4 - c5 - | d5 - - c5 b4 - d5 - | c5 - - - . . . .",
                ". . . . . . . .".Times(7), ". . . . g4 - d5 -",
                "e5 - - f5 e5 - c5 - | d5 - - e5 d5 - b4 - | c5 - - d5 c5 - a4 - | b4 - g4 - e4 - . .",
                "f5 - - e5 c5 - a4 - | g4 - c5 - e5 - c5 - | d5 - - c5 b4 - d5 - | c5 - - - . . . .")
            .Part(Vibraphone, .2, .3,
                ". . . . . . . .".Times(16),
                "e5 - - c5 - - a4 - | a4 - - c5 e5 - - - | f5 - - d5 - - a4 - | g#4 - - - b4 - - -",
                "e5 - - c5 - - a4 - | a4 - - c5 e5 - g5 - | f5 - - d5 - - a4 - | b4 - - - . . . .",
                ". . . . . . . .".Times(8))
            .Part(Kalimba, .2, .4,
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . g4 a4",
                "a4 - - - f4 - - - | e4 - - - . . g4 a4 | a4 - - - f4 - - - | d4 - - - . . . .",
                ". . . . . . . .".Times(24))
            .Part(Harpsichord, .2, -.3, lawn.Play(left, 2), owner.Play(". . 2+3+4 . . 2+3+4? . .", 3), again.Play(left, 2))
            .Part(Bass, .16, 0, lawn.Play(walk, 2), owner.Play("1 - - 3 - - 1? -", 2), again.Play(walk, 2))
            .Part(Pad, .07, 0, lawn.Play("1+3 - - - - - - -", 3), owner.Play("1+3 - - - - - - -", 3), again.Play("1+3 - - - - - - -", 3))
            .Part(Kick, .2, 0, "c4 . . . c4? . . .")
            .Part(Brush, .1, .1, ". . c4? . . . c4? c4?")
            .Play().Tone(46, 9000).Room(.26, .8);
    });
}
