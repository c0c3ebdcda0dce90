using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The house band at four in the morning, and the house still wins. When all have gone, it plays the highway's own tune.</summary>
    public static readonly SoundRecipe NeonStrip = Song("neon-strip", "c", () =>
    {
        const string tune = """
            . . e5 - d5 c5 - a4 | a4 - - c5 - - . . | . . f4 a4 c5 - a4 - | b4 - - - . . . .
            . . g4 b4 d5 - b4 - | c#5 - - a4 - - . . | . d5 - c5 a4 - f4 - | g4 - - - . . . .
            """;
        const string middle = """
            a4 - c5 - e5 - c5 - | g#4 - c5 - d5 - c5 - | b4 - - g4 - - . . | c#5 - e5 - - - . .
            d5 - - a4 - f4 a4 - | b4 - - d5 - - . . | c5 - - g4 - e4 - - | d4 - - - . . . .
            """;
        const string round = "Cmaj7 Am7 Dm7 G7  Em7 A7 Dm7 G7", bridge = "Fmaj7 Fm6 Em7 A7  Dm7 G7 C6 G7", band = "first bridge solo over last";
        return new Score(beatsPerMinute: 116, swing: .28)
            .Section("door", "Cmaj7 Am7 Dm7 G7").Section("first", round).Section("bridge", bridge).Section("four", "C G C G")
            .Section("solo", round).Section("over", bridge).Section("last", round).Section("sweeping", "Cmaj7 Am7 Dm7 G7")
            .Part(Role.Melody, Vibraphone, .2, ("first", tune), ("bridge over", middle))
            .Part(Role.Melody, Harmonica, -.1, ("solo", tune))
            .Part(Role.Melody, (frequency, length) => Vibraphone(frequency, length) + MutedTrumpet(frequency, length) * .5, .1, ("last", tune))
            .Part(Role.Melody, MutedTrumpet, .3, ("sweeping", "e5 - - d5 c5 - g4 - | b4 - - d5 - - - - | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Far, Bell, .5, ("four", "c4 - g4 - e4 - - - | b4 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(4), Vibraphone, -.3, ("first bridge over last four", "2+3 - . . . 2+3? . ."))
            .Part(Role.Chords, String(.3, .7), -.3, ("solo", ". . 2+3+4 . . 2+3+4? . ."))
            .Part(Role.Bass, Bass, 0, ("door sweeping " + band, "1 - 2 - 3 - 4 -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . . . .", "c4 . . . . c4 . c4?")
            .Drum(Role.Brush, Brush, .2, "door " + band, "c4 . c4 c4? c4 . c4 c4?", "c4 . c4 c4? c4 c4 c4? c4")
            .Part(Role.Shaker, Shaker, -.35, ("bridge over last", ". . c4 . . . c4 ."))
            .Place(FarTraffic)
            .Play().Tone(45, 9000).Room(.26, .6);
    });
}
