using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Rocks as old as the world. Whatever is played between them comes back, a little late.</summary>
    public static readonly SoundRecipe RedCanyon = Song("red-canyon", "f", () =>
    {
        const string walk = """
            a4 - - - - - f4 g4 | a4 - - - d5 - - - | bb4 - - - a4 - f4 - | g4 - - - - - . .
            a4 - - - - - f4 e4 | f4 - - - a4 - c5 - | g4 - - - e4 - - - | d4 - - - - - . .
            """;
        const string climb = """
            f4 - - - d5 - - - | c5 - - - a4 - - - | g4 - - - e4 - g4 - | a4 - - - - - . .
            d5 - - - c5 - bb4 - | a4 - - - f4 - - - | g4 - - - bb4 - - - | a4 - - - c#5 - - -
            """;
        const string around = "Dm Dm Bb C  Dm F C Dm", up = "Bb F C Dm  Bb F Gm A", band = "walk climb back higher";
        return new Score(beatsPerMinute: 76)
            .Section("dawn", "Dm F C Dm").Section("walk", around).Section("climb", up).Section("still", "F C F C").Section("back", around).Section("higher", up)
            .Part(Role.Melody, Harmonica, .15, ("walk", walk), ("climb higher", climb))
            .Part(Role.Melody, String(.55, 2.8), -.1, ("back", walk))
            .Part(Role.Far, Bell, .5, ("still", "f4 - c5 - a4 - - - | e5 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(2), String(.28, 3.4), -.3, ("dawn still", "1 - 3 - 5 - 4 -"), (band, "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - - - - 1? -"))
            .Part(Role.Pad, Pad, 0, ("dawn still " + band, "1+2+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . c4? . . c4? .", "c4 . . c4? c4 . c4 c4")
            .Part(Role.Shaker, Shaker, .4, (band, ". c4? c4 c4? . c4? c4 c4"))
            .Place(Wind)
            .Play().Echo(.395, .3).Tone(42, 9000).Room(.3, .95);
    });
}
