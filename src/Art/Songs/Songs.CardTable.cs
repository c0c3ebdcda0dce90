using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A late game in a back room. The melody misses its last note: the bass had it up its sleeve.</summary>
    public static readonly SoundRecipe CardTable = Song("card-table", "bb", () =>
    {
        const string bluff = """
            d5 - - bb4 - - g4 - | c5 - - - eb5 - - - | d5 - c5 - a4 - f#4 - | . . . . . . . .
            d5 - - g5 - - d5 - | eb5 - - bb4 - - g4 - | a4 - c5 - f#4 - a4 - | . . . . . . . .
            """;
        const string raise = """
            eb5 - c5 - g4 - c5 - | f5 - - - a4 - - - | d5 - bb4 - f4 - bb4 - | eb5 - - - g4 - - -
            c5 - eb5 - g5 - eb5 - | c#5 - e5 - g5 - - - | f#5 - - d5 a4 - c5 - | a4 - - - . . . .
            """;
        const string table = "Gm Cm D7 Gm  Gm Eb D7 Gm", stakes = "Cm F7 Bb Eb  Cm A7 D7 D7", walk = "1 - 2 - 3 - 2 -", band = "bluff raise call last";
        return new Score(beatsPerMinute: 84, swing: .28)
            .Section("deal", "Gm Cm D7 Gm").Section("bluff", table).Section("raise", stakes).Section("call", table).Section("smoke", "Gm Eb D7 Gm").Section("last", table)
            .Part(Role.Melody, Vibraphone, .2, ("bluff last", bluff), ("raise", raise))
            .Part(Role.Melody, Clarinet, -.15, ("call", bluff))
            .Part(Role.Melody, String(.6, 1.6), 0, ("bluff call last", $"{". . . . . . . .".Times(3)} g3! - - - . . . ."))
            .Part(Role.Bass, Bass, 0, ("deal smoke raise", walk), ("bluff call last", $"{walk.Times(3)} . . . . 3 - 2 -"))
            .Part(Role.Chords, String(.25, .8), -.35, ("raise call last", ". . 2+3 . . . 2+3? ."), ("bluff", ". . . . . . 2+3? ."))
            .Part(Role.Answer, (_, _) => Noise(.09, t => 1100 + 9000 * t, .8).Shape(t => Math.Sin(Math.PI * t / .09)), -.4, ("deal smoke", "c4 . . . c4 . . ."))
            .Drum(Role.Brush, Brush, .2, "deal smoke " + band, "c4 . c4 c4? c4 . c4 c4?", "c4 . c4 c4? c4 c4? c4 c4")
            .Drum(Role.Kick, Kick, 0, band, "c4? . . . . . . .", "c4? . . . . . c4 .")
            .Place(FarTraffic, .4)
            .Play().Tone(45, 9000).Room(.24, .55);
    });
}
