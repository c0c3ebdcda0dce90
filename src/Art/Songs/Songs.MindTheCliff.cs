using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A stroll through pink meadows with one step too many in each bar. Then there is no ground, and a pipe whistles.</summary>
    public static readonly SoundRecipe MindTheCliff = Song("mind-the-cliff", "a", () =>
    {
        Chords meadow = new("A E A E  A E F#m D  A Bm E7 A"), bridge = new("D A D E  F#m D Bm E7"), beyond = new("A E F#m D  A Bm E7 A");
        const string tune = """
            a4 - b4 - c#5 - e5 - c#5 - | b4 - - - g#4 - e4 - . . | a4 - b4 - c#5 - f#5 - c#5 - | d5 - - - a4 - f#4 - . .
            a4 - b4 - c#5 - e5 - c#5 - | d5 - - - b4 - f#4 - . . | e4 - g#4 - b4 - d5 - b4 - | a4 - - - - - . . . .
            """;
        const string stone = ". . . . . . c#5 a4? e4? c#4?", rest = ". . . . . . . . . .";
        const string stroll = "1 . 3+4+5 . 3+4+5? . 1 . 3+4+5 .", walk = "1 - 2 - 3 - 1 - 3 -", air = "1+3 - - - - - - - - -";
        return new Score(beatsPerMinute: 132, stepsPerBeat: 2, swing: .08)
            .Part(String(.5, 1.4), .55, .15, rest.Times(4), tune, rest.Times(8), tune)
            .Part(Whistle, .13, .3,
                rest.Times(12),
                "d4 - a4 - f#4 - - - . . | c#5 - - - - - - - . . | d4 - a4 - f#4 - - - . . | e5 - - - - - b4 - - -",
                "c#5 - - - - - a4 - - - | d5 - - - - - a4 - f#4 - | f#4 - - - b4 - d5 - - - | b4 - - - - - g#4 - - -",
                rest.Times(8))
            .Part(Marimba, .26, -.35, rest.Times(11), stone, bridge.Play("4 . . 5? 6? . . . 5? 4?", 2), rest.Times(7), stone)
            .Part(String(.35, .9), .3, -.25, meadow.Play(stroll, 2), bridge.Play("1 3 4 5 4 3 4 5 4 3", 2), beyond.Play(stroll, 2))
            .Part(Bass, .16, 0, meadow.Play(walk, 2), bridge.Play("1 - - - - - 3 - - -", 2), beyond.Play(walk, 2))
            .Part(Pad, .09, 0, meadow.Play(air, 3), bridge.Play("1+2+3 - - - - - - - - -", 3), beyond.Play(air, 3))
            .Part(Kick, .22, 0, "c4 . . . . . c4 . . .".Times(12), "c4 . . . . . . . . .".Times(8), "c4 . . . . . c4 . . .".Times(8))
            .Part(Brush, .12, .1, ". . . . c4 . . . c4 c4?".Times(12), rest.Times(8), ". . . . c4 . . . c4 c4?".Times(8))
            .Part(Shaker, .06, -.4, "c4 c4?")
            .Play().Tone(46, 9000).Room(.24, .75);
    });
}
