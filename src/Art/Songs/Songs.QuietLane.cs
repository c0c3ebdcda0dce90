using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A carol for the last pine. It would be a silent night but for eight trucks.</summary>
    public static readonly SoundRecipe QuietLane = Song("quiet-lane", "eb", () =>
    {
        Chords snow = new("Eb Bb7 Eb Bb7  Eb Bb7 Cm Ab  Eb Fm Bb7 Eb"), stumps = new("Cm Gm Ab Eb  Fm Cm F7 Bb7"),
            again = new("Eb Bb7 Cm Ab  Eb Fm Bb7 Eb  Eb Bb7 Eb Bb7");
        const string tune = """
            bb4 - - - g4 bb4 | ab4 - - - f4 - | g4 - - - eb4 g4 | c5 - - - - -
            bb4 - - - eb5 d5 | c5 - - - ab4 - | bb4 - - - ab4 f4 | g4 - - - - -
            """;
        const string flakes = "1 3 4 5 4 3", still = "1 - - - - -", warm = "1+3 - - - - -";
        Note Truck(double frequency, double length) => Noise(2.6, t => 420 - 90 * t, .8, 9).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 2.6), 2));
        return new Score(beatsPerMinute: 92, stepsPerBeat: 2)
            .Part(Bell, .24, .2,
                ". . . . . .".Times(4), tune, ". . . . . .".Times(8), tune, ". . . . . .".Times(4))
            .Part(String(.4, 2.6), .75, .1,
                ". . . . . .".Times(12),
                "c5 - - - d5 eb5 | d5 - - - bb4 - | c5 - - - bb4 ab4 | bb4 - - - g4 -",
                "ab4 - - - bb4 c5 | g4 - - - eb4 - | a4 - - - c5 - | bb4 - - - - -",
                "g4 - - - eb4 g4 | f4 - - - d4 - | eb4 - - - c4 eb4 | ab4 - - - - -",
                "g4 - - - bb4 - | ab4 - - - f4 - | f4 - - - d4 - | eb4 - - - - -",
                ". . . . . .".Times(4))
            .Part(Kalimba, .2, .4,
                ". . . . . .".Times(29), ". . . . bb4 c5 | bb4 - - - g4 - | f4 - - - - -")
            .Part(String(.2, 3), .32, -.25, snow.Play(flakes, 2), stumps.Play("1 . 4 . 5 .", 2), again.Play(flakes, 2))
            .Part(Bass, .19, 0, snow.Play(still, 2), stumps.Play("1 - - - 3 -", 2), again.Play(still, 2))
            .Part(Pad, .1, 0, snow.Play(warm, 3), stumps.Play(warm, 3), again.Play(warm, 3))
            .Part(Truck, .3, -.2, ". . . . . .".Times(3), "c4 . . . . .")
            .Part(Shaker, .05, -.4, ". . c4? . c4 .")
            .Play().Tone(45, 9000).Room(.36, .9);
    });
}
