using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Windows down, the sea on the left.</summary>
    public static readonly SoundRecipe Coast = Song("coast", "d", () => new Score(beatsPerMinute: 104, stepsPerBeat: 2, swing: .08)
        .Part(String(.3, 1.1), .3, -.25,
            "f#3+a3+c#4 . . f#3+a3+c#4? . . f#3+a3+c#4 . | f#3+b3+d4 . . f#3+b3+d4? . . f#3+b3+d4 .",
            "g3+b3+d4 . . g3+b3+d4? . . g3+b3+d4 .       | g3+a3+c#4 . . g3+a3+c#4? . . g3+a3+c#4 .")
        .Part(Bass, .22, 0,
            "d2 - - a2 - - d2 - | g1 - - d2 - - g1 - | e2 - - b1 - - e2 - | a1 - - e2 - - a1 -")
        .Part(Vibraphone, .2, .25,
            "f#4 - - e4 d4 - - - | b3 - - d4 - - . .   | g4 - - f#4 e4 - - - | c#4 - - e4 - - . .",
            "f#4 - - a4 - - f#4 - | d4 - - - . . . .   | g4 - - b4 - - g4 - | e4 - - - . . . .",
            ". . a4 - - f#4 - - | . . b4 - - f#4 - -   | . . b4 - - g4 - -  | . . a4 - g4 - e4 -",
            "f#4 - - e4 d4 - a3 - | b3 - - d4 - - f#4 - | e4 - - - d4 - - - | c#4 - - - . . . .")
        .Part(Whistle, .075, .5, ". . . . . . . .".Times(8), "d4 - a4 - f#4 - c#5 - | - - - - . . . .", ". . . . . . . .".Times(6))
        .Part(Pad, .08, 0, "f#3+a3 - - - - - - - | f#3+b3 - - - - - - - | g3+b3 - - - - - - - | g3+a3 - - - - - - -")
        .Part(Kick, .17, 0, "c4 . . c4? c4 . . c4?")
        .Part(Brush, .12, .1, ". . c4 . . . c4 .")
        .Part(Shaker, .08, -.4, "c4 c4? c4? c4 c4? c4? c4 c4?")
        .Play().Tone(50, 9000).Room(.2, .6));
}
