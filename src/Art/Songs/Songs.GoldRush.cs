using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Deep down a canary has the tune. Once it falls silent, and so does everybody.</summary>
    public static readonly SoundRecipe GoldRush = Song("gold-rush", "g", () =>
    {
        const string sing = """
            b4 - - - e5 - - - | g5 - - e5 - - - - | d5 - - - b4 - d5 - | a4 - - - - - . .
            b4 - - - e5 - g5 - | e5 - - - c5 - - - | c5 - b4 - a4 - c5 - | b4 - - - - - . .
            """;
        const string men = """
            c4 - - - e4 - - - | b3 - - - g3 - - - | a3 - - - d4 - - - | b3 - - - - - . .
            c4 - - - e4 - - - | g4 - - - e4 - b3 - | c4 - - - g3 - - - | f#3 - - - b3 - - -
            """;
        const string shaft = "Em C G D  Em C Am B7", seam = "Am Em D G  Am Em C B7", band = "sing dig back deeper";
        // The canary trills, where somebody else would hold the note.
        Note Canary(double frequency, double length) => new Note(length + .1, t =>
            Math.Sin(Math.Tau * 2 * frequency * t + Math.Min(1, 3 * t) * 2.2 * Math.Sin(Math.Tau * 13 * t)) + .12 * Math.Sin(Math.Tau * 4 * frequency * t))
            .Shape(t => Math.Min(1, t / .02) * Math.Min(1, (length + .1 - t) / .1) * (.75 + .25 * Math.Sin(Math.Tau * 13 * t)));
        return new Score(beatsPerMinute: 76)
            .Section("shaft", "Em C").Section("sing", shaft).Section("dig", seam).Section("silence", "Em").Section("back", shaft).Section("deeper", seam)
            .Part(Role.Melody, Canary, .25, ("sing back", sing))
            .Part(Role.Melody, Hum, -.1, ("dig deeper", men))
            .Part(Role.Answer, Canary, .25, ("deeper", ". . . . . . . . | . . . . 5 - 4 -"))
            .Part(Role.Chords.In(2), String(.3, 2.8), -.3, ("shaft " + band, "1 - 3 4 5 - 4 -"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - - - 1? -"))
            .Part(Role.Pad, Hum, 0, ("shaft sing back", "1+3 - - - - - - -"))
            .Drum(Role.Brush, (_, _) => Pickaxe(990, 0), .4, "shaft " + band, ". . c4 . . . c4 .", ". . c4 . . c4 c4 c4?")
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4? . . .", "c4 . . . c4 . c4 .")
            .Part(Role.Shaker, Shaker, -.4, (band, ". c4? c4 c4?"))
            .Play().Echo(.395, .35).Tone(45, 12000).Room(.36, 1);
    });
}
