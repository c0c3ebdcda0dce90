using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A song for wood and two men with a saw. Its notes are sorted by length.</summary>
    public static readonly SoundRecipe WhisperingPines = Song("whispering-pines", "g", () =>
    {
        const string tune = """
            g4 a4 b4 g4 d5 b4 a4 b4 | c5 - e5 - c5 - g4 - | f#4 - - - a4 - - - | b4 - - - - - - -
            e4 g4 b4 g4 e5 d5 b4 g4 | a4 - c5 - e5 - c5 - | d5 - - - f#4 - - - | g4 - - - - - - -
            """;
        const string tea = """
            b4 - - - - - - - | c5 - - - g4 - - - | b4 - d5 - b4 - g4 - | a4 b4 a4 f#4 d4 f#4 a4 c5
            b4 - - - - - - - | e5 - - - c5 - - - | a4 - c5 - e5 - c5 - | d5 c5 a4 f#4 a4 f#4 e4 d4
            """;
        const string work = "G C D G  Em Am D7 G", kettle = "Em C G D  Em C Am D7", band = "work tea sort cake last";
        Note Saw(double from, double to) => Noise(.36, t => from + (to - from) * t / .36, 1.6, 3).Shape(t => Math.Sin(Math.PI * t / .36));
        Note Plank(double frequency, double length) => String(.5, 2.4)(frequency, length) + Marimba(frequency, length) * .8;
        return new Score(beatsPerMinute: 116)
            .Section("yard", "G D G D").Section("work", work).Section("tea", kettle).Section("felled", "G D G D")
            .Section("sort", work).Section("cake", kettle).Section("last", work).Section("evening", "Em Am D7 G")
            .Part(Role.Melody, Plank, .15, ("work last", tune), ("tea", tea))
            .Part(Role.Melody, Kalimba, .25, ("sort", tune), ("cake", tea))
            .Part(Role.Answer, Kalimba, .4, ("evening", ". . . . . . d5 e5 | d5 - - - b4 - - - | a4 - - - . . . . | g4 - - - - - - -"))
            // A saw has the melody, while its second man eats.
            .Part(Role.Far, Theremin, .5, ("felled", "g4 - ~d5 - ~b4 - - - | ~f#5 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(2), String(.45, .8), -.3, ("yard work sort last evening", ". . 4+5+6 . . . 4+5+6? ."), ("tea cake felled", "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, ("work sort last", "1 - . . 3 - . ."), ("tea cake", "1 - - - 3 - 2 -"))
            .Part(Role.Brush, (_, _) => Saw(900, 2000), -.5, ("yard work sort last", "c4 . . . . . . ."))
            .Part(Role.Brush, (_, _) => Saw(2000, 900), .5, ("yard work sort last", ". . . . c4 . . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . c4 . c4 . c4")
            .Drum(Role.Brush, Brush, .1, band, ". . c4 . . . c4 c4?", ". . c4 . c4 c4 c4? c4")
            .Place(Wind, .2)
            .Play().Tone(46, 9000).Room(.2, .6);
    });
}
