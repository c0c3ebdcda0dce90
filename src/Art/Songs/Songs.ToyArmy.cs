using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>An army from a toy box, on parade. In the seventh bar all stop: there are ducks on the road.</summary>
    public static readonly SoundRecipe ToyArmy = Song("toy-army", "f", () =>
    {
        const string tune = """
            f4 . a4 . c5 . a4 . | bb4 - a4 g4 e4 - c4 - | f4 . a4 . c5 . f5 . | d5 - - - bb4 - - -
            c5 . a4 . f4 . a4 . | g4 - a4 bb4 g4 - e4 - | g4 . . . . . bb4 a4 | g4 - e4 - f4 . . .
            """;
        const string slide = """
            d5 - - - ~f5 - - - | ~c5 - - - a4 - - - | bb4 - g4 - e4 - g4 - | a4 - - - - - . .
            d5 - - - ~f5 - - - | ~c5 - - - ~a5 - - - | g5 - f5 - d5 - b4 - | c5 - - - - - . .
            """;
        const string march = "F C7 F Bb  F C7 C7 F", field = "Bb F C7 F  Bb F G7 C7", halt = ". . . . . . . .";
        static string Marching(string bar, string stop) => $"{bar.Times(6)} {stop} {bar}";
        Note Duck(double frequency, double length) => new Note(.16, t => Math.Sin(Math.Tau * (620 - 500 * t) * t + 2.6 * Math.Sin(Math.Tau * 310 * t)))
            .Soften(2600).Shape(t => Math.Sin(Math.PI * t / .16));
        return new Score(beatsPerMinute: 126)
            .Section("box", "F C7 F C7").Section("march", march).Section("field", field).Section("tubas", march).Section("nap", "Bb F C7 F")
            .Section("charge", field).Section("last", march).Section("home", "F C7 F Bb  F C7 F C7")
            .Part(Role.Melody, ToyPiano, .2, ("march last", tune), ("nap", "d5 - - - - - bb4 - | c5 - - - - - a4 - | bb4 - - - g4 - - - | a4 - - - - - . ."))
            .Part(Role.Melody, Whistle, .1, ("field charge", slide))
            .Part(Role.Melody, (frequency, length) => Tuba(frequency / 2, length) + ToyPiano(frequency, length) * .7, -.1, ("tubas", tune))
            .Part(Role.Answer, Duck, -.4, ("march tubas last", $"{halt.Times(6)} . . c4 . c4 . . . {halt}"))
            .Part(Role.Chords.In(4), ToyPiano, -.3, ("box home field charge", ". . 1+2+3 . . . 1+2+3? ."),
                ("march tubas last", Marching(". . 1+2+3 . . . 1+2+3? .", halt)))
            .Part(Role.Bass, Tuba, 0, ("box home field charge", "1 - . . 3 - . ."), ("march last", Marching("1 - . . 3 - . .", "1 . . . . . . .")))
            .Part(Role.Brush, Snare, .15, ("field charge home", "c4 . c4? c4? c4 . c4 c4"), ("box nap", $"{halt.Times(3)} c4 - - - - - - -"),
                ("march tubas last", Marching("c4 . c4? c4? c4 . c4 .", halt)))
            .Part(Role.Kick, Kick, 0, ("field charge", "c4 . . . c4 . . ."), ("march tubas last", Marching("c4 . . . c4 . . .", "c4 . . . . . . .")))
            .Place(Wind, .4)
            .Play().Tone(48, 9000).Room(.18, .5);
    });
}
