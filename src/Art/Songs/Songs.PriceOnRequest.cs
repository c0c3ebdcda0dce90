using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A gavotte on lawn that was ironed. In the middle the owner comes by, to ask whether you are sitting. He hums the highway's own tune.</summary>
    public static readonly SoundRecipe PriceOnRequest = Song("price-on-request", "c", () =>
    {
        const string gavotte = """
            e5 - - f5 e5 - c5 - | d5 - - e5 d5 - b4 - | c5 - - d5 c5 - a4 - | b4 - g4 - e4 - . .
            a4 - c5 - f5 - c5 - | e5 - c5 - g4 - c5 - | d5 - - c5 b4 - d5 - | c5 - - - . . . .
            """;
        const string owner = """
            e5 - - c5 - - a4 - | a4 - - c5 e5 - - - | f5 - - d5 - - a4 - | g#4 - - - b4 - - -
            e5 - - c5 - - a4 - | a4 - - c5 e5 - g5 - | f5 - - d5 - - a4 - | b4 - - - . . . .
            """;
        const string lawn = "C G Am Em  F C G7 C", suit = "Am Fmaj7 Dm E7  Am Fmaj7 Dm G7", band = "lawn suit hedge again last";
        return new Score(beatsPerMinute: 108)
            .Section("gate", "C F C G").Section("lawn", lawn).Section("suit", suit).Section("hedge", lawn).Section("fountain", "C G C G")
            .Section("again", suit).Section("last", lawn).Section("leaving", "C G F G7")
            .Part(Role.Melody, Harpsichord, .15, ("lawn last", gavotte))
            .Part(Role.Melody, Vibraphone, .25, ("suit again", owner))
            .Part(Role.Melody, Kalimba, .2, ("hedge", gavotte))
            .Part(Role.Melody, Hum, .1, ("leaving", "e4 - - d4 c4 - g3 - | b3 - - d4 - - - - | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Answer, Kalimba, .4, ("gate", ". . . . . . g4 a4 | a4 - - - f4 - - - | e4 - - - . . g4 a4 | d4 - - - . . . ."))
            .Part(Role.Far, Celesta, .5, ("fountain", "c4 - g4 - e4 - - - | b4 - - - - - . . | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Chords.In(2), Harpsichord, -.3, ("gate lawn hedge fountain last leaving", ". . 4 5 6 5 4 5"), ("suit again", ". . 4+5 . . 4+5? . ."))
            .Part(Role.Bass, Bass, 0, ("lawn hedge last leaving", "1 - 2 - 3 - 2 -"), ("suit again", "1 - - 3 - - 1? -"))
            .Part(Role.Pad, Pad, 0, ("fountain " + band, "1+3 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4? . . .", "c4 . . . c4 . c4 .")
            .Drum(Role.Brush, Brush, .1, band, ". . c4? . . . c4? c4?", ". . c4? . c4 . c4 c4")
            .Place(Rain, .5)
            .Play().Tone(46, 9000).Room(.26, .8);
    });
}
