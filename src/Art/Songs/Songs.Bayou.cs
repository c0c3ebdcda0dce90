using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A dance on the boardwalk. After each phrase a frog answers, one beat late. It's Kevin.</summary>
    public static readonly SoundRecipe Bayou = Song("bayou", "c", () =>
    {
        const string dance = """
            d5 - b4 g4 a4 b4 d5 - | c5 - a4 - f4 - - - | g4 a4 b4 d5 - b4 a4 - | g4 - - - . . . .
            a4 - c5 - f5 - c5 a4 | g4 - e4 - g4 - c5 - | b4 - a4 g4 d4 - f4 - | g4 - - - . . . .
            """;
        const string bow = """
            e5 - - ~c5 e5 - ~g5 - | d5 - - b4 ~d5 - - - | c5 - a4 - c5 - ~f5 - | ~d5 - - - . . . .
            e5 - - ~c5 ~g5 - e5 - | d5 - b4 - g4 - b4 - | a4 - c5 - a4 - f4 - | ~g4 - - - . . . .
            """;
        const string boards = "G F G G  F C G G", water = "C G F G  C G F G", rest = ". . . . . . . .", band = "dance bow porch deep last";
        Note Frog(double frequency, double length) => Noise(.18, t => 420 + 900 * Math.Abs(Math.Sin(t * 90)), 5, 3).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .18)));
        return new Score(beatsPerMinute: 92, swing: .28)
            .Section("mist", "G F G G").Section("dance", boards).Section("bow", water).Section("porch", boards).Section("mud", "G F G G").Section("deep", water).Section("last", boards)
            .Part(Role.Melody, Accordion, .15, ("dance last", dance))
            .Part(Role.Melody, Fiddle, -.15, ("bow deep", bow), ("porch", dance))
            .Part(Role.Answer, Accordion, .3, ("deep", "1+2 - - - 2+3 - - -"))
            .Part(Role.Answer, Frog, -.45, ("mist mud " + band, $"{rest.Times(3)} . . . . . . c4 c4?"))
            .Part(Role.Chords.In(3), Banjo, .35, ("mist " + band, "1 3 4 3 5 3 4 3"))
            .Part(Role.Chords.In(2), JewsHarp, -.3, ("mist mud dance last", "1 . 1? 1 . 1? 1 ."))
            .Part(Role.Bass, Bass, 0, (band, "1 - . 1 3 - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4? . . .", "c4 . . . c4 . c4 c4")
            .Drum(Role.Brush, Washboard, .2, band, "c4 . c4 c4? c4 . c4 c4?", "c4 . c4 c4 c4? c4 c4 c4")
            .Place(Crickets, .3)
            .Play().Tone(45, 9000).Room(.2, .6);
    });
}
