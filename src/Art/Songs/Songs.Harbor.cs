using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A case for a trumpet with a hat on, by night and in the rain. Where the last note belongs, there is a splash.</summary>
    public static readonly SoundRecipe Harbor = Song("harbor", "f", () =>
    {
        const string suspect = """
            . . a4 - d5 - f5 - | e5 - d5 - bb4 - - - | . . a4 - c#5 - e5 - | d5 - - - a4 - - -
            . . a4 - d5 - f5 - | f5 - d5 - bb4 - - - | g4 - bb4 - a4 - c#5 - | . . . . . . . .
            """;
        const string witness = """
            bb4 - - d5 - - g4 - | e4 - - g4 bb4 - - - | a4 - - c5 - - f4 - | d5 - - - bb4 - - -
            g4 - bb4 - d5 - g5 - | f5 - - e5 d5 - a4 - | g#4 - b4 - d5 - b4 - | a4 - c#5 - e5 - . .
            """;
        const string pier = "Dm Gm A7 Dm  Dm Bb A7 Dm", office = "Gm C7 F Bb  Gm Dm E7 A7", rest = ". . . . . . . .", band = "pier office alibi last";
        Note Splash(double frequency, double length) => Thump(420, 130, .14) * .7 + Noise(.7, t => 900 + 2600 * Math.Exp(-t * 7), .8, 6).Shape(t => Math.Min(1, t / .01) * Math.Exp(-t * 6));
        return new Score(beatsPerMinute: 84, swing: .28)
            .Section("quay", "Dm Gm A7 Dm").Section("pier", pier).Section("office", office).Section("alibi", pier).Section("fog", "Dm Gm A7 Dm").Section("last", pier)
            .Part(Role.Melody, MutedTrumpet, .15, ("pier last", suspect))
            .Part(Role.Melody, Clarinet, -.15, ("office", witness), ("alibi", suspect))
            .Part(Role.Answer, Splash, -.4, ("pier alibi last", $"{rest.Times(7)} c4 . . . . . . ."))
            .Part(Role.Chords, Vibraphone, -.3, ("quay fog " + band, ". . 2+3+4 . . . 2+3+4? ."))
            .Part(Role.Bass, String(.5, 1.2), 0, ("quay fog " + band, "1 - 2 - 3 - 2 -"))
            .Part(Role.Pad, Pad, 0, ("fog office", "1+3 - - - - - - -"))
            .Drum(Role.Brush, Brush, .2, band, "c4? . c4 . c4? . c4 c4?", "c4? . c4 c4? c4 c4? c4 c4")
            .Drum(Role.Kick, Kick, 0, band, "c4? . . . . . . .", "c4? . . . c4 . . .")
            .Place(Rain)
            .Play().Tone(48, 9000).Room(.32, .85);
    });
}
