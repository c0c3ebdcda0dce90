using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A parade of people who shouldn't be trusted with rifles.</summary>
    public static readonly SoundRecipe DryLakeRange = Song("dry-lake-range", "c", () =>
    {
        const string march = "C C F C  G7 G7 C G7", trio = "Am D7 G G  F F#dim C G7";
        const string tune = """
            g4 - e4 - c5 - g4 - | e5 - - d5 c5 - - - | a4 - c5 - f5 - c5 - | e5 - - - - - . .
            d5 - b4 - g4 - b4 - | f5 - - e5 d5 - b4 - | c5 - e5 - g4 - e4 - | g4 - - - . . . .
            """;
        var chords = new Chords($"{march} {march} {trio} {march}");
        return new Score(beatsPerMinute: 112, stepsPerBeat: 2, swing: .1)
            .Part(Marimba, .34, -.25, chords.Play(". . 4+5+6 . . . 4+5+6? .", 3))
            .Part(Marimba, .3, .25,
                ". . . . . . . .".Times(8),
                tune,
                "c5 - - b4 a4 - e4 - | f#4 - a4 - c5 - - - | b4 - - a4 g4 - d4 - | g4 - b4 - d5 - - -",
                "c5 - a4 - f4 - a4 - | c5 - a4 - f#4 - a4 - | g4 - c5 - e5 - c5 - | d5 - b4 - g4 - - -",
                tune)
            .Part(Whistle, .07, .1, ". . . . . . . .".Times(24), tune)
            .Part(Bass, .2, 0, chords.Play("1 - . . 3 - . .", 2))
            .Part(Kick, .24, 0, "c4 . . . c4 . . .")
            .Part(Brush, .15, .15, "c4 . c4? c4? c4 . c4 c4?")
            .Play().Tone(48, 9000).Room(.16, .45);
    });
}
