using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Windows down, the sea on the left, and a dear old man whistles. The music whistles along.</summary>
    public static readonly SoundRecipe Coast = Song("coast", "d", () =>
    {
        const string man = """
            d4 - a4 - f#4 - - - | c#5 - - - - - b4 a4 | b4 - - d5 - - b4 - | g4 - - - b4 - - -
            d4 - a4 - f#4 - - - | c#5 - - - - - e5 - | d5 - - b4 g4 - b4 - | a4 - - - - - . .
            """;
        const string sea = """
            d5 - - d5 f#5 - d5 - | b4 - - - g4 - b4 - | a4 - - d5 a4 - f#4 - | e4 - - - - - . .
            d5 - - d5 f#5 - a5 - | g5 - - - d5 - b4 - | e5 - d5 - b4 - g4 - | a4 - - - c#5 - - -
            """;
        const string road = "D A Bm G  D A G A", wide = "Bm G D A  Bm G Em A", strum = "4+5+6 . . 4+5+6? . . 4+5+6 .", band = "road wide stroll wider home";
        return new Score(beatsPerMinute: 104, swing: .08)
            .Section("gate", "D G D A").Section("road", road).Section("wide", wide).Section("stop", "D A D A").Section("stroll", road).Section("wider", wide).Section("home", road)
            .Part(Role.Melody, Whistle, .2, ("road home", man))
            .Part(Role.Melody, Vibraphone, -.1, ("wide wider", sea))
            .Part(Role.Melody, String(.5, 2), .1, ("stroll", man))
            .Part(Role.Far, Whistle, .5, ("stop", "d4 - a4 - f#4 - - - | c#5 - - - - - - - | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(2), String(.3, 1.1), -.25, ("gate " + band, strum), ("stop", "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, (band, "1 - - 3 - - 1 -"))
            .Part(Role.Pad, Pad, 0, ("stop " + band, "1+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . c4? c4 . . c4?", "c4 . . c4? c4 . c4 c4")
            .Drum(Role.Brush, Brush, .1, band, ". . c4 . . . c4 .", ". . c4 . c4? c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.4, ("gate " + band, "c4 c4? c4? c4 c4? c4? c4 c4?"))
            .Place(Surf, -.5)
            .Play().Tone(50, 9000).Room(.2, .6);
    });
}
