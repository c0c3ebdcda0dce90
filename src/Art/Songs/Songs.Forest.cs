using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Drops fall from the firs long after the rain has stopped.</summary>
    public static readonly SoundRecipe Forest = Song("forest", "d", () => new Score(beatsPerMinute: 76, stepsPerBeat: 2)
        .Part(Kalimba, .2, .35,
            "d4 a4 f#4 d5 a4 f#4 d4 a4  | c#4 a4 e4 c#5 a4 e4 c#4 a4 | b3 f#4 d4 b4 f#4 d4 b3 f#4 | g3 d4 b3 g4 d4 b3 g3 d4",
            "d4 a4 f#4 d5 . f#4 d4 a4   | c#4 a4 e4 c#5 . e4 c#4 a4  | b3 f#4 d4 b4 . d4 b3 f#4    | g3 d4 b3 g4 a4 - . .",
            "g3 d4 b3 g4 d4 b3 g3 d4    | d4 a4 f#4 d5 a4 f#4 d4 a4  | e4 b4 g4 e5 b4 g4 e4 b4     | c#4 a4 e4 c#5 a4 e4 c#4 a4",
            "g3 d4 b3 g4 . b3 g3 d4     | d4 a4 f#4 d5 . f#4 d4 a4   | e4 b4 g4 e5 . g4 e4 b4      | a3 e4 c#4 a4 . . . .")
        .Part(String(.25, 3), .42, -.25,
            "d3 - - - - - a3 -  | a2 - - - - - e3 - | b2 - - - - - f#3 - | g2 - - - - - d3 -",
            "d3 - - - f#3 - a3 - | a2 - - - c#3 - e3 - | b2 - - - d3 - f#3 - | g2 - - - b2 - d3 -",
            "g2 - - - - - d3 -  | d3 - - - - - a3 - | e2 - - - - - b2 -  | a2 - - - - - e3 -",
            "g2 - - - b2 - d3 - | d3 - - - f#3 - a3 - | e2 - - - g2 - b2 - | a2 - - - - - - -")
        .Part(String(.45, 2.4), .8, -.1,
            ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . a4 b4",
            "a4 - - - f#4 - - - | e4 - - - - - . . | f#4 - - - d4 - - - | b3 - - - - - . .",
            ". . . . b4 - a4 - | f#4 - - - - - . . | . . . . g4 - f#4 - | e4 - - - - - . .",
            "d4 - - - b4 - - - | a4 - - - f#4 - - - | g4 - f#4 - e4 - - - | e4 - - - - - . .")
        .Part(Whistle, .075, .5, "d4 - a4 - f#4 - - - | c#5 - - - - - . .", ". . . . . . . .".Times(14))
        .Part(Pad, .12, 0,
            "f#3+a3 - - - - - - - | e3+a3 - - - - - - - | f#3+b3 - - - - - - - | g3+b3 - - - - - - -",
            "f#3+a3 - - - - - - - | e3+a3 - - - - - - - | f#3+b3 - - - - - - - | g3+b3 - - - - - - -",
            "g3+b3 - - - - - - - | f#3+a3 - - - - - - - | g3+b3 - - - - - - - | e3+a3 - - - - - - -",
            "g3+b3 - - - - - - - | f#3+a3 - - - - - - - | g3+b3 - - - - - - - | e3+a3 - - - - - - -")
        .Part(Shaker, .05, .4, ". c4? . c4")
        .Play().Tone(60, 9000).Room(.3, .9));
}
