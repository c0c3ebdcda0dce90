using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The carousel of a village that is glad to see you. It laughs in the right places, three times each.</summary>
    public static readonly SoundRecipe DoComeIn = Song("do-come-in", "c", () =>
    {
        const string tune = """
            e5 - - - - - | b4 - - - e4 - | c5 - - - a4 - | g4 - - - - - | e5 - - - - - | g5 - - - e5 - | f5 - - - d5 - | b4 - - - g4 -
            e5 - - - - - | b4 - - - e4 - | c5 - - - a4 - | c#5 - - - e5 - | f5 - e5 - d5 - | b4 - - - d5 - | c5 - - - - - | . . . . . .
            """;
        const string laugh = "a4 . a4 . a4 . | f4 . f4 . f4 . | b4 . b4 . b4 . | d5 - - - - -", giggle = "c5 . c5 . c5 . | ab4 . ab4 . ab4 . | g4 - - - - - | g4 - a4 - b4 -";
        const string pipe = "f4 - c5 - a4 - | e5 - - - - - | f4 - c5 - a4 - | e5 - - - - -", rest = ". . . . . .";
        const string dance = "C Em F C  C Em Dm G7  C Em F A7  Dm G7 C C", hall = "F C F Am  Dm Dm G7 G7  F C F E7  Am Fm C G7", band = "dance hall round smile last";
        return new Score(beatsPerMinute: 150, beatsPerBar: 3)
            .Section("door", "C Em F C  C Em Dm G7").Section("dance", dance).Section("hall", hall).Section("quiet", "C Em F C  C Em Dm G7")
            .Section("round", dance).Section("smile", hall).Section("last", dance)
            .Part(Role.Melody, Organ, .2, ("dance last", tune), ("hall smile", $"{rest.Times(4)} {laugh} {rest.Times(4)} {giggle}"))
            .Part(Role.Melody, Celesta, .1, ("round", tune))
            .Part(Role.Melody, Whistle, -.2, ("hall smile", $"{pipe} {rest.Times(4)} {pipe} {rest.Times(4)}"))
            .Part(Role.Answer.In(4), Bell, .4, ("last quiet", "2 - . . 3? ."))
            .Part(Role.Chords.In(2), String(.4, .6), -.3, ("door dance round last", ". . 4+5+6 . 4+5+6? ."), ("hall smile quiet", "1 3 4 5 4 3"))
            .Part(Role.Bass, Tuba, 0, ("dance round last", "1 - - . . ."), ("hall smile", "1 - - - 3 -"))
            .Part(Role.Pad, Pad, 0, ("quiet " + band, "1+3 - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . .", "c4 . c4 . c4 .")
            .Drum(Role.Brush, Brush, .1, band, ". . c4 . c4? .", ". . c4 . c4 c4")
            .Place(Crickets, -.4)
            .Play().Tone(46, 9000).Room(.24, .7);
    });
}
