using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A parade of people who shouldn't be trusted with rifles.</summary>
    public static readonly SoundRecipe DryLakeRange = Song("dry-lake-range", "c", () =>
    {
        const string tune = """
            g4 - e4 - c5 - g4 - | e5 - - d5 c5 - - - | a4 - c5 - f5 - c5 - | e5 - - - - - . .
            d5 - b4 - g4 - b4 - | f5 - - e5 d5 - b4 - | c5 - e5 - g4 - e4 - | g4 - - - . . . .
            """;
        const string middle = """
            c5 - - b4 a4 - e4 - | f#4 - a4 - c5 - - - | b4 - - a4 g4 - d4 - | g4 - b4 - d5 - - -
            c5 - a4 - f4 - a4 - | c5 - a4 - f#4 - a4 - | g4 - c5 - e5 - c5 - | d5 - b4 - g4 - - -
            """;
        const string march = "C C F C  G7 G7 C G7", trio = "Am D7 G G  F F#dim C G7", band = "march trio parade away last";
        return new Score(beatsPerMinute: 112, swing: .1)
            .Section("gate", "C C F G7").Section("march", march).Section("trio", trio).Section("halt", "C G C G")
            .Section("parade", march).Section("away", trio).Section("last", march)
            .Part(Role.Melody, Marimba, .25, ("march", tune), ("trio", middle))
            .Part(Role.Melody, Harmonica, -.1, ("parade", tune))
            .Part(Role.Melody, (frequency, length) => Marimba(frequency, length) + Whistle(frequency, length) * .25, .15, ("away", middle), ("last", tune))
            .Part(Role.Far, Vibraphone, .5, ("halt", "c4 - g4 - e4 - - - | b4 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords, Marimba, -.25, ("gate " + band, ". . 4+5+6 . . . 4+5+6? ."))
            .Part(Role.Bass, Tuba, 0, (band, "1 - . . 3 - . ."), ("halt", "1 - - - - - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . c4 . c4 . . .")
            // After the last bar, somebody's rifle goes off.
            .Drum(Role.Brush, Snare, .15, "gate " + band, "c4 . c4? c4? c4 . c4 c4?", "c4 . c4? c4? c4 . . c4!")
            .Place(Wind, -.3)
            .Play().Tone(48, 9000).Room(.16, .45);
    });
}
