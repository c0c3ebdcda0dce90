using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Three bars of good cheer, and a flourish when the sign comes up.</summary>
    public static readonly SoundRecipe Jingle = Song("jingle", "c", () => new Score(beatsPerMinute: 128, stepsPerBeat: 2)
        .Part(String(.55, .8), .4, -.25,
            ". c4+e4+g4 . c4+e4+g4 . c4+e4+g4 c4+e4+g4? c4+e4+g4 | . c4+f4+a4 . c4+f4+a4 . c4+f4+a4 c4+f4+a4? c4+f4+a4 | . d4+g4+b4 . d4+g4+b4 . d4+f4+b4 d4+f4+b4? d4+f4+b4 | c4+e4+g4 . . c4+e4+g4 c4+e4+g4 - - -")
        .Part(Marimba, .5, .25,
            "g4 . e4 g4 a4 g4 e4 . | f4 . a4 c5 a4 . f4 . | g4 a4 b4 d5 f5 d5 b4 g4 | c5 . . g4 c5+e5 - - -")
        .Part(Bass, .34, 0,
            "c2 - g2 - c2 - g2 - | f2 - c2 - f2 - c2 - | g2 - d2 - g2 - b1 - | c2 . . g1 c2 - - -")
        .Part(Kick, .3, 0, "c4 . . . c4 . . . | c4 . . . c4 . . . | c4 . . . c4 . . . | c4 . . c4 c4 . . .")
        .Part(Brush, .2, .1, ". . c4 . . . c4 . | . . c4 . . . c4 . | . . c4 . c4? c4 c4 c4 | c4 . . c4 c4 . . .")
        .Play().Tone(50, 9000).Room(.2, .5));
}
