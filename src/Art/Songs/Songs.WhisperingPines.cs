using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A song for wood and two men with a saw. Its notes are sorted by length.</summary>
    public static readonly SoundRecipe WhisperingPines = Song("whispering-pines", "g", () =>
    {
        Chords work = new("G D G D  G C D G  Em Am D7 G"), tea = new("Em C G D  Em C Am D7"), again = new("G C D G  Em Am D7 G  G D G D");
        const string tune = """
            g4 a4 b4 g4 d5 b4 a4 b4 | c5 - e5 - c5 - g4 - | f#4 - - - a4 - - - | b4 - - - - - - -
            e4 g4 b4 g4 e5 d5 b4 g4 | a4 - c5 - e5 - c5 - | d5 - - - f#4 - - - | g4 - - - - - - -
            """;
        const string step = "1 - . . 3 - . .", strum = ". . 4+5+6 . . . 4+5+6? .";
        Note Saw(double from, double to) => Noise(.36, t => from + (to - from) * t / .36, 1.6, 3).Shape(t => Math.Sin(Math.PI * t / .36));
        return new Score(beatsPerMinute: 116, stepsPerBeat: 2)
            .Part((frequency, length) => String(.5, 2.4)(frequency, length) + Marimba(frequency, length) * .8, .3, .15,
                ". . . . . . . .".Times(4),
                tune,
                "b4 - - - - - - - | c5 - - - g4 - - - | b4 - d5 - b4 - g4 - | a4 b4 a4 f#4 d4 f#4 a4 c5",
                "b4 - - - - - - - | e5 - - - c5 - - - | a4 - c5 - e5 - c5 - | d5 c5 a4 f#4 a4 f#4 e4 d4",
                tune,
                ". . . . . . . .".Times(4))
            .Part(Kalimba, .2, .4,
                ". . . . . . . .".Times(29), ". . . . . . d5 e5 | d5 - - - b4 - - - | a4 - - - . . . .")
            .Part(String(.45, .8), .32, -.3, work.Play(strum, 2), tea.Play("1 3 4 5 6 5 4 3", 2), again.Play(strum, 2))
            .Part(Bass, .16, 0, work.Play(step, 2), tea.Play("1 - - - 3 - 2 -", 2), again.Play(step, 2))
            .Part((_, _) => Saw(900, 2000), .2, -.5, "c4 . . . . . . .")
            .Part((_, _) => Saw(2000, 900), .2, .5, ". . . . c4 . . .")
            .Part(Kick, .24, 0, "c4 . . . c4 . . .")
            .Part(Brush, .13, .1, ". . c4 . . . c4 c4?")
            .Play().Tone(46, 9000).Room(.2, .6);
    });
}
