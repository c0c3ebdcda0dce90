using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Perfume, pearls, and a price for everything. At the end of each phrase a till rings, a little earlier each time.</summary>
    public static readonly SoundRecipe Sabrina = Song("sabrina", "ab", () =>
    {
        const string pearls = """
            c5 - - ab4 - - f4 - | f4 - - ab4 c5 - - - | db5 - - bb4 - - f4 - | e4 - - - g4 - - -
            c5 - - ab4 - - f4 - | f4 - - ab4 c5 - f5 - | db5 - - f5 - - db5 - | c5 - - - - - . .
            """;
        const string price = """
            bb4 - db5 - f5 - - - | c5 - - ab4 - - . . | bb4 - g4 - e4 - g4 - | f4 - - - - - . .
            ab4 - c5 - f5 - c5 - | db5 - - bb4 - - . . | g4 - bb4 - c5 - e5 - | g4 - - - . . . .
            """;
        const string salon = "Fm C#maj7 Bbm C7  Fm C#maj7 Bbm C7", offer = "Bbm Fm C7 Fm  C#maj7 Bbm C7 C7", band = "salon offer again deal";
        // A phrase of four bars, whose last one has the till so many steps before its end.
        static string Till(int early) => $"{". . . . . . . .".Times(3)} {". ".Times(7 - early)} c4 {". ".Times(early)}";
        Note Ring(double frequency, double length) => Bell(1047, 0) + Clockwork(700, 0) * .8;
        return new Score(beatsPerMinute: 88, swing: .15)
            .Section("perfume", "Fm C#maj7 Bbm C7").Section("salon", salon).Section("offer", offer).Section("pause", "Bbm Fm C7 C7")
            .Section("again", salon).Section("deal", offer)
            .Part(Role.Melody, Vibraphone, .2, ("salon", pearls), ("offer deal", price))
            .Part(Role.Melody, Clarinet, .1, ("again", pearls))
            .Part(Role.Answer.In(3), Harp, .35, ("perfume pause", "1 2 3 4 5 6 7 8"), ("offer again deal", ". . . . 4 5 6 7"))
            .Part(Role.Answer, Ring, -.5, ("salon", $"{Till(0)} {Till(1)}"), ("offer", $"{Till(2)} {Till(3)}"), ("again", $"{Till(4)} {Till(5)}"), ("deal", $"{Till(6)} {Till(7)}"))
            .Part(Role.Chords.In(3), String(.3, 1), -.25, (band, ". . 2+3+4 . . 2+3+4? . ."))
            .Part(Role.Bass, Bass, 0, ("perfume " + band, "1 - - 3 - - 1? -"))
            .Part(Role.Pad, Pad, 0, ("perfume pause " + band, "1+2+3 - - - - - - -"))
            .Drum(Role.Brush, Brush, .15, band, ". . c4? . c4 . c4? c4?", ". . c4? . c4 c4 c4? c4")
            .Drum(Role.Kick, Kick, 0, "offer deal", "c4 . . . . . c4? .", "c4 . . . c4 . c4 .")
            .Play().Tone(45, 9000).Room(.32, .8);
    });
}
