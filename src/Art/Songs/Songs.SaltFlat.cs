using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Straight on, pedal down, nothing in the way.</summary>
    public static readonly SoundRecipe SaltFlat = Song("salt-flat", "a", () =>
    {
        const string ride = """
            . . e4 a4 c#5 - b4 - | a4 - - - e4 - - - | b4 - - a4 g4 - d4 - | f#4 - - - a4 - - -
            . . e4 a4 c#5 - e5 - | c#5 - b4 - a4 - - - | g4 - b4 - d5 - b4 - | b4 - - - g#4 - - -
            """;
        const string refrain = """
            f#4 - a4 - d5 - - - | c#5 - - - a4 - - - | b4 - g#4 - b4 - e5 - | c#5 - - - - - . .
            d5 - - a4 f#4 - a4 - | e4 - - - a4 - c#5 - | b4 - - - - - - - | g#4 - b4 - e4 - - -
            """;
        const string verse = "A A G D  A A G E", wide = "D A E F#m  D A E E", band = "start ride wide again wider last";
        return new Score(beatsPerMinute: 120)
            .Section("start", verse).Section("ride", verse).Section("wide", wide).Section("neutral", "A E A E")
            .Section("again", verse).Section("wider", wide).Section("last", verse)
            .Part(Role.Melody, String(.62, 1.9), .12, ("ride last", ride), ("wide", refrain))
            .Part(Role.Melody, Harmonica, -.1, ("again", ride), ("wider", refrain))
            .Part(Role.Far, String(.2, 3), .55, ("neutral", "a4 - e5 - c#5 - - - | g#5 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(2), String(.45, .45), -.25, (band, "1 1? 3 1? 1 1? 3 4?"), ("neutral", "1 . . . 3 . . ."))
            .Part(Role.Answer.In(3), String(.4, 1.4), .3, ("wide again wider last", ". . 4+5+6 . . 4+5+6? . ."))
            .Part(Role.Bass, Bass, 0, ("ride wide again wider last", "1 . 1 . 1 . 1 1?"))
            .Part(Role.Pad, Pad, 0, ("neutral wide wider", "1+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . c4? .", "c4 . c4 . c4 c4 c4 c4")
            .Drum(Role.Brush, Brush, .1, "ride wide again wider last", ". . c4 . . . c4 .", ". . c4 . c4 c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.35, ("wide again wider last", "c4 c4? c4? c4?"))
            .Place(Wind, .3)
            .Play().Tone(45, 9000).Room(.16, .55);
    });
}
