using static Engine.Instruments;

namespace Events;

/// <summary>Hammers on two and four, and the stones hum along.</summary>
static class WorkSong
{
    static readonly Instrument Anvil = Struck((1, .5, .09), (2.4, .3, .06), (4.1, .12, .03));

    public static readonly SoundRecipe MindTheGems = new("mind-the-gems", .74, () =>
    {
        const string round = "C C F C  Am F G C", lunch = "F G Em Am  F G C G";
        const string tune = """
            g4 . e5 . g5 - e5 . | g4 . e5 . c5 - - . | a4 . c5 . f5 - c5 . | e5 - d5 c5 g4 - - .
            a4 . c5 . e5 - c5 . | a4 . c5 . f5 - e5 d5 | d5 - b4 - g4 - a4 b4 | c5 - - - . . . .
            """;
        const string humming = """
            f5 - - e5 f5 - a5 - | g5 - - f5 g5 - - . | e5 - - d5 e5 - g5 - | e5 - - - . . . .
            f5 - e5 - d5 - c5 - | d5 - c5 - b4 - a4 - | g4 . e5 . g5 - e5 . | d5 - b4 - g4 - - .
            """;
        var chords = new Chords($"{round} {round} {lunch} {round}");
        return new Score(beatsPerMinute: 112, stepsPerBeat: 2, swing: .2)
            .Part(Kalimba, .26, .15, tune, tune, humming, tune)
            .Part(Vibraphone, .1, -.3, chords.Play("1+3 - - - 2+3 - - -", 4))
            .Part(Marimba, .2, -.15, chords.Play("1 . 3 . 2 . 3 .", 3))
            .Part(Bass, .24, 0, chords.Play("1 - - . 3 - - .", 1))
            .Part(Anvil, .07, .35, ". . c6 . . . c6 .")
            .Part((_, _) => Thump(130, 48, .28), .18, 0, "c4 . . . c4 . . .")
            .Play().Tone(48, 7000).Room(.24, .6);
    });
}
