using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A shanty for one. The accordion shivers, and remembers last summer.</summary>
    public static readonly SoundRecipe PrivateBeach = Song("private-beach", "d", () =>
    {
        Chords winter = new("Bm D A Bm  Bm D A Bm  G D Em F#7  Bm D A Bm  G F#7 Bm Bm"), summer = new("D A G D  D G Em F#7"),
            again = new("Bm D A Bm  G F#7 Bm Bm");
        const string home = """
            b4 - c#5 d5 - b4 | a4 - - f#4 - f#4 | e4 - f#4 a4 - c#5 | b4 - - - - -
            d5 - b4 g4 - b4 | c#5 - - a#4 - c#5 | b4 - - - - - | . . . . . .
            """;
        const string wave = "1 3 4 5 4 3", swell = "1 - - - - -";
        return new Score(beatsPerMinute: 68, stepsPerBeat: 3)
            .Part(Accordion, .17, .15,
                ". . . . . .".Times(3), ". . . . . f#4",
                "b4 - c#5 d5 - b4 | a4 - - f#4 - f#4 | e4 - f#4 a4 - e4 | f#4 - - - . f#4",
                "b4 - c#5 d5 - b4 | d5 - - a4 - f#4 | g4 - b4 e5 - d5 | c#5 - - a#4 - f#4",
                home,
                ". . . . . .".Times(8),
                home)
            .Part(Kalimba, .26, .35,
                ". . . . . .".Times(19), ". . . . a4 b4",
                "a4 - - f#4 - - | e4 - - - f#4 e4 | d4 - - g4 - b4 | a4 - - - a4 b4",
                "d5 - - a4 - f#4 | b4 - - g4 - - | e4 - f#4 g4 - b4 | a#4 - - c#5 - -",
                ". . . . . .".Times(8))
            .Part(String(.3, 2.8), .42, -.25, winter.Play(wave, 2), summer.Play("1 . 4 5 . 4", 2), again.Play(wave, 2))
            .Part(Bass, .19, 0, winter.Play("1 - - 3 - 1?", 2), summer.Play(swell, 2), again.Play("1 - - 3 - 1?", 2))
            .Part(Pad, .1, 0, winter.Play("1+3 - - - - -", 3), summer.Play("1+2+3 - - - - -", 3), again.Play("1+3 - - - - -", 3))
            .Part(Kick, .2, 0, "c4 . . . . .")
            .Part(Brush, .1, .2, ". . . c4 . c4?")
            .Play().Tone(45, 9000).Room(.3, .85);
    });

    /// <summary>Two reeds that are not quite in tune.</summary>
    static Note Accordion(double frequency, double length) => new Note(length + .1, t =>
    {
        var (one, other) = (Math.Tau * frequency * .9985 * t, Math.Tau * (frequency * 1.0015 + 2) * t);
        return .6 * Math.Sin(one + .9 * Math.Sin(one)) + .4 * Math.Sin(other + .9 * Math.Sin(other));
    }).Soften(2200).Shape(t => Math.Min(1, t / .05) * Math.Min(1, (length + .1 - t) / .1));
}
