using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A carol for the last pine. It would be a silent night but for eight trucks, and six telephones.</summary>
    public static readonly SoundRecipe QuietLane = Song("quiet-lane", "eb", () =>
    {
        const string carol = """
            bb4 - - - g4 bb4 | ab4 - - - f4 - | g4 - - - eb4 g4 | c5 - - - - -
            bb4 - - - eb5 d5 | c5 - - - ab4 - | bb4 - - - ab4 f4 | g4 - - - - -
            """;
        const string stumps = """
            c5 - - - d5 eb5 | d5 - - - bb4 - | c5 - - - bb4 ab4 | bb4 - - - g4 -
            ab4 - - - bb4 c5 | g4 - - - eb4 - | a4 - - - c5 - | bb4 - - - - -
            """;
        const string low = """
            g4 - - - eb4 g4 | f4 - - - d4 - | eb4 - - - c4 eb4 | ab4 - - - - -
            g4 - - - bb4 - | ab4 - - - f4 - | f4 - - - d4 - | eb4 - - - - -
            """;
        const string night = "Eb Bb7 Cm Ab  Eb Fm Bb7 Eb", bare = "Cm Gm Ab Eb  Fm Cm F7 Bb7", band = "carol stumps choir late last";
        Note Truck(double frequency, double length) => Noise(2.6, t => 420 - 90 * t, .8, 9).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 2.6), 2));
        Note Phone(double frequency, double length) => Whistle(frequency, length) + Organ(2 * frequency, length) * .2;
        var score = new Score(beatsPerMinute: 92, beatsPerBar: 3)
            .Section("snow", "Eb Bb7 Eb Bb7").Section("carol", night).Section("stumps", bare).Section("phones", "Eb Bb Eb Bb Eb Bb Eb Bb")
            .Section("choir", night).Section("late", bare).Section("last", night).Section("sleep", "Eb Bb7 Eb Bb7")
            .Part(Role.Melody, Bell, .2, ("carol last", carol))
            .Part(Role.Melody, String(.4, 2.6), .1, ("stumps late", stumps))
            .Part(Role.Melody, Kalimba, .2, ("choir", carol))
            .Part(Role.Answer, String(.4, 2.6), -.1, ("choir last", low))
            .Part(Role.Answer, Kalimba, .4, ("sleep", ". . . . . . | . . . . bb4 c5 | bb4 - - - g4 - | f4 - - - - -"))
            .Part(Role.Chords.In(2), String(.2, 3), -.25, ("snow sleep carol choir last", "1 3 4 5 4 3"), ("stumps late phones", "1 . 4 . 5 ."))
            .Part(Role.Bass, Bass, 0, ("carol choir last", "1 - - - - -"), ("stumps late", "1 - - - 3 -"))
            .Part(Role.Pad, Pad, 0, ("snow phones sleep " + band, "1+3 - - - - -"))
            .Part(Role.Brush, Truck, -.2, ("snow sleep " + band, $"{". . . . . .".Times(3)} c4 . . . . ."))
            .Part(Role.Shaker, Shaker, -.4, (band, ". . c4? . c4 ."));
        for (var phone = 0; phone < 6; phone++)
        {
            // Each telephone rings a beat after the one before. Nobody is calling.
            var (before, after) = (". ".Times(2 * phone), ". ".Times(36 - 2 * phone));
            score.Part(Role.Far with { Level = -11 }, Phone, phone * .3 - .75, ("phones", $"{before} eb4 - bb4 - g4 - | d5 - - - - - {after}"));
        }
        return score.Place(Wind).Play().Tone(45, 9000).Room(.36, .9);
    });
}
