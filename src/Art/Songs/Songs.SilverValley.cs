using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A waltz from the days when there still was silver.</summary>
    public static readonly SoundRecipe SilverValley = Song("silver-valley", "g", () =>
    {
        const string dance = "G G C G  G Em Am D  G G C G  Em D G G", turn = "C C G G  D D G G  C C G Em  Am D G D";
        var chords = new Chords($"{dance} {dance} {turn}");
        return new Score(beatsPerMinute: 132, stepsPerBeat: 2)
            .Part(String(.6, 1.5), .24, -.35, chords.Play("1 3 4 5 4 3", 2))
            .Part(Kalimba, .12, .35, chords.Play(". . 4+5 . 5+6? .", 3))
            .Part(String(.5, 2.4), .75, .2,
                ". . . . . .".Times(15), ". . . . d4 -",
                "g4 - - - b4 - | a4 - g4 - e4 - | c4 - e4 - g4 - | d4 - - - - - | g4 - - - b4 - | e5 - - - b4 - | c5 - b4 - a4 - | f#4 - - - - -",
                "g4 - - - b4 - | d5 - - - b4 - | e5 - d5 - c5 - | b4 - - - - - | g4 - - - b4 - | a4 - - - f#4 - | g4 - - - - - | . . . . . .",
                "e5 - - - c5 - | g4 - - - c5 - | d5 - - - b4 - | g4 - - - - - | a4 - - - d5 - | c5 - - - a4 - | b4 - - - g4 - | d4 - - - - -",
                "e4 - g4 - c5 - | e5 - - - - - | d5 - b4 - g4 - | b4 - - - - - | c5 - - - a4 - | a4 - - - f#4 - | g4 - - - - - | . . . . . .")
            .Part(Bass, .28, 0, chords.Play("1 - - - . .", 2))
            .Part(Pad, .08, 0, chords.Play("1+3 - - - - -", 3))
            .Part(Kick, .18, 0, "c4 . . . . .")
            .Part(Brush, .1, .15, ". . c4? . c4? .")
            .Play().Tone(48, 9000).Room(.24, .65);
    });
}
