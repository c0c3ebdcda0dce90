using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>It climbs and climbs, up to the alarm. Then it turns over.</summary>
    public static readonly SoundRecipe BurningFest = Song("burning-fest", "d", () =>
    {
        const string climb = """
            b3 - d4 - f#4 - d4 - | d4 - f#4 - a4 - f#4 - | g4 - b4 - d5 - b4 - | a4 - c#5 - e5 - c#5 -
            b4 - d5 - f#5 - d5 - | d5 - f#5 - a5 - f#5 - | g5 - b5 - g5 - b5 - | . . . . . . . .
            """;
        const string dream = """
            f#5 - - - e5 - d5 - | b4 - - - - - d5 - | a4 - - - f#4 - a4 - | e5 - - - c#5 - - -
            f#5 - - - e5 - d5 - | g5 - - - d5 - b4 - | e5 - d5 - b4 - g4 - | a#4 - - - f#4 - - -
            """;
        const string sand = "Bm D G A  Bm D Em F#7", fire = "Bm G D A  Bm G Em F#7", rest = ". . . . . . . .", band = "climb fire higher embers last";
        Note Alarm(double frequency, double length) => Enumerable.Range(1, 5).Aggregate(Bell(1480, 0) * .5, (all, ring) => all + (Bell(1480, 0) * .5).After(ring * .12));
        // A sigh, and the blanket goes with it.
        Note Turn(double frequency, double length) => Theremin(frequency, length).SlideFrom(2.6);
        return new Score(beatsPerMinute: 112)
            .Section("sleep", "Bm D G A").Section("climb", sand).Section("fire", fire).Section("higher", sand).Section("dream", fire).Section("embers", fire).Section("last", sand)
            .Part(Role.Melody, Kalimba, .15, ("climb last", climb), ("fire", dream))
            .Part(Role.Melody, Marimba, -.1, ("higher", climb))
            .Part(Role.Melody, Hum, 0, ("dream", dream.Replace('5', '4').Replace("b4", "b3").Replace("a#4", "a#3")))
            .Part(Role.Melody, (frequency, length) => Kalimba(frequency, length) + Harmonica(frequency, length) * .2, .1, ("embers", dream))
            .Part(Role.Answer, Alarm, .4, ("climb higher last", $"{rest.Times(7)} c4 . . . . . . ."))
            .Part(Role.Answer, Turn, -.3, ("climb higher last", $"{rest.Times(7)} . . . . f#3 - - -"))
            .Part(Role.Chords, Kalimba, -.35, ("sleep fire embers", "1 3 4 . 5 . 4 3"))
            .Part(Role.Chords.In(2), String(.3, .8), -.25, ("climb higher last", "1 . 3 4 . 3 4 ."))
            .Part(Role.Bass, Bass, 0, (band, "1 - . 1 . . 1 ."))
            .Part(Role.Pad, Pad, 0, ("sleep dream fire embers", "1+3 - - - - - - -"))
            .Part(Role.Shaker with { Level = -16 }, Clockwork, .5, ("sleep dream " + band, "a5 . g5? ."))
            .Drum(Role.Kick with { Level = -11 }, (_, _) => Thump(210, 80, .3) + Thump(900, 300, .04), 0, band, "c4 . . c4 . . c4 .", "c4 . c4 c4 . c4 c4 c4")
            .Drum(Role.Brush, Clap, .2, "fire higher embers last", ". . . . c4 . . .", ". . . . c4 . c4 c4")
            .Place(Wind)
            .Play().Tone(45, 9000).Room(.26, .8);
    });
}
