using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A city among the stars, seen from a taxi. Its meter ticks in every pause, a little faster each time.</summary>
    public static readonly SoundRecipe TaxiMeter = Song("taxi-meter", "a", () =>
    {
        const string floating = """
            a4 - - - ~f#5 - - - | ~e5 - - - ~g#4 - . . | a4 - - - ~d5 - ~c#5 - | ~b4 - - - - - . .
            d5 - - - ~f#5 - - - | ~g#5 - - - ~e5 - . . | ~f#5 - ~d5 - ~a4 - ~b4 - | ~a4 - - - - - . .
            """;
        const string orbit = """
            d5 - f#5 - b4 - - - | c#5 - a4 - f#4 - - - | b4 - e5 - g#4 - b4 - | c#5 - - - - - . .
            d5 - f#5 - b5 - - - | a5 - f#5 - c#5 - - - | d5 - c#5 - a4 - f#4 - | b4 - - - g#4 - . .
            """;
        const string ride = "D E D E  Bm E D D", turn = "Bm F#m E A  Bm F#m D E", band = "ride turn late rings last";
        // The higher it is written, the more often it ticks.
        static Note Meter(double frequency, double length)
        {
            var ticks = (int)Math.Round(12 * Math.Log2(frequency / Score.Frequency("c4"))) + 2;
            return Enumerable.Range(1, ticks - 1).Aggregate(Clockwork(880, 0), (all, tick) => all + Clockwork(880, 0).After(tick * length / ticks));
        }
        static string Fare(string one, string two) => $"{". . . . . . . .".Times(3)} . . . . . . {one} - {". . . . . . . .".Times(3)} . . . . . . {two} -";
        return new Score(beatsPerMinute: 100)
            .Section("dock", "D E D E").Section("ride", ride).Section("turn", turn).Section("late", ride).Section("nothing", "D E D E").Section("rings", turn).Section("last", ride)
            .Part(Role.Melody, Theremin, .15, ("ride last", floating))
            .Part(Role.Melody, Vibraphone, -.1, ("turn rings", orbit))
            .Part(Role.Melody, (frequency, length) => Theremin(frequency, length) + Celesta(frequency, length) * .8, .1, ("late", floating.Replace("~", "")))
            .Part(Role.Answer, Meter, -.5, ("ride", Fare("c4", "c#4")), ("turn", Fare("d4", "d#4")), ("late", Fare("e4", "f4")), ("rings", Fare("f#4", "g4")), ("last", Fare("g#4", "a4")))
            .Part(Role.Chords, Celesta, -.3, ("dock ride nothing last", "1 3 5 . 6 . 5 ."), ("turn late rings", ". 3 4 . 5 . 4 ."))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - - - 3 -"))
            .Part(Role.Pad, Pad, 0, ("dock nothing " + band, "1+2+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . . c4? .", "c4 . . c4 . . c4 .")
            .Part(Role.Shaker, Shaker, .4, (band, "c4? c4? c4 c4?"))
            .Play().Echo(.45, .32).Tone(48, 9500).Room(.3, .95);
    });
}
