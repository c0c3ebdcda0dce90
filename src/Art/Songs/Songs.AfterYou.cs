using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A guitar and a clarinet let each other go first. At last they go together, and thank each other.</summary>
    public static readonly SoundRecipe AfterYou = Song("after-you", "bb", () =>
    {
        Chords please = new("Bb G7 C7 F7  Bb G7 C7 F7  Bb G7 C7 F7"), both = new("Eb Eb Bb Bb  C7 C7 F7 F7"),
            thanks = new("Bb G7 C7 F7  Bb G7 F7 Bb");
        const string rest = ". . . . . . . .";
        const string chop = ". . 4+5+6 . . . 4+5+6? .", stroll = "1 - 2 - 3 - 2 -";
        return new Score(beatsPerMinute: 104, stepsPerBeat: 2, swing: .28)
            .Part(String(.55, 1.8), .75, -.45,
                rest.Times(4),
                "d5 - c5 bb4 f4 - bb4 - | b4 - - - . . . .", rest.Times(2), "d5 - c5 bb4 f4 - bb4 - | d5 - - - . . . .", rest.Times(2),
                "g4 - bb4 - . . . .", rest.Times(2), "f4 - bb4 - . . . .",
                "c5 - e5 - . . . . | . . . . c5 - bb4 - | a4 - c5 - eb5 - c5 - | a4 - - - . . . .",
                "d5 - c5 bb4 f4 - bb4 - | b4 - - - d5 - . . | e5 - d5 c5 g4 - bb4 - | a4 - - - c5 - . .",
                "d5 - c5 bb4 f4 - bb4 - | d5 - - - f5 - - - | eb5 - c5 a4 c5 - a4 - | bb4 - - - . . . .")
            .Part(Clarinet, .1, .45,
                rest.Times(6),
                "e4 - f4 g4 bb4 - g4 - | a4 - - - . . . .", rest.Times(2), "e5 - d5 c5 g4 - bb4 - | a4 - - - c5 - . .",
                "eb4 - g4 - . . . .", rest.Times(2), "d4 - f4 - . . . .",
                ". . . . bb4 - g4 - | g4 - bb4 - . . . . | f4 - a4 - c5 - a4 - | f4 - - - . . . .",
                "bb4 - a4 f4 d4 - f4 - | g4 - - - b4 - . . | c5 - bb4 g4 e4 - g4 - | f4 - - - a4 - . .",
                "bb4 - a4 f4 d4 - f4 - | b4 - - - d5 - - - | c5 - a4 f4 a4 - f4 - | f4 - - - . . . .")
            .Part(Whistle, .12, 0, rest.Times(13), "eb4 - bb4 - g4 - - - | d5 - - - - - . .", rest.Times(13))
            .Part(String(.35, .6), .3, .2, please.Play(chop, 2), both.Play("4+5+6 . . . . . 4+5+6? .", 2), thanks.Play(chop, 2))
            .Part(Bass, .16, 0, please.Play(stroll, 2), both.Play("1 - - . 3 - - .", 2), thanks.Play(stroll, 2))
            .Part(Kick, .18, 0, "c4 . . . c4? . . .")
            .Part(Brush, .13, .1, "c4? . c4 . c4? . c4 c4?")
            .Part(Shaker, .06, -.3, ". c4? c4 c4?")
            .Play().Tone(46, 9000).Room(.2, .6);
    });
}
