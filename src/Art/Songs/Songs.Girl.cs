using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Lily smiles, and the day begins: with the head of the highway's own tune.</summary>
    public static readonly SoundRecipe Girl = Song("girl", "c", () =>
    {
        const string smile = """
            e5 - - d5 c5 - g4 - | b4 - - d5 - - . . | c5 - - b4 a4 - e4 - | f4 - a4 - c5 - . .
            e5 - - d5 c5 - g4 - | b4 - d5 - g5 - - - | f5 - - e5 c5 - a4 - | b4 - - - d5 - . .
            """;
        const string plan = """
            c5 - a4 - c5 - f5 - | d5 - - b4 - - . . | e5 - c5 - g4 - c5 - | a4 - - - - - . .
            c5 - a4 - f4 - a4 - | b4 - d5 - f5 - d5 - | c5 - - - e5 - - - | d5 - - - . . . .
            """;
        const string day = "C G Am F  C G F G", idea = "F G C Am  F G C G", band = "day idea noon better last", strum = "4+5+6 . 4+5+6? 4+5+6 . 4+5+6? 4+5+6 4+5+6?";
        return new Score(beatsPerMinute: 108, swing: .08)
            .Section("door", "C G Am F").Section("day", day).Section("idea", idea).Section("note", "F G Am G").Section("noon", day).Section("better", idea).Section("last", day)
            .Part(Role.Melody, Kalimba, .2, ("day last", smile), ("idea", plan))
            .Part(Role.Melody, Clarinet, -.1, ("noon", smile))
            .Part(Role.Melody, (frequency, length) => Kalimba(frequency, length) + Celesta(frequency, length) * .5, .1, ("better", plan))
            .Part(Role.Chords.In(2), Ukulele, -.2, ("door " + band, strum), ("note", "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - 3 - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4? . . .", "c4 . . . c4 . c4 .")
            .Drum(Role.Brush, Brush, .1, band, ". . c4? . . . c4? .", ". . c4 . c4? c4 c4 c4")
            .Part(Role.Shaker, Shaker, .3, ("door " + band, "c4? c4? c4 c4?"))
            .Play().Tone(50, 9000).Room(.2, .5);
    });
}
