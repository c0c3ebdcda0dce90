using Engine;
using static Engine.Instruments;

namespace Game;

partial class Songs
{
    /// <summary>A guitar on a porch, with the heat standing over the road.</summary>
    public static readonly SoundRecipe Desert = new("desert", .7, () => new Score(beatsPerMinute: 84, stepsPerBeat: 2)
        .Part(String(.35, 3), .5, -.2,
            "e2  b2 e3 g3  b3 g3 e3 b2 | g2  d3 g3 b3  d4 b3 g3 d3 | d3  a3 d4 f#4 a3 d4 a3 f#3 | a2  e3 a3 c#4 e4 c#4 a3 e3",
            "e2  b2 e3 g3  b3 g3 e3 b2 | g2  d3 g3 b3  d4 b3 g3 d3 | d3  a3 d4 f#4 a3 d4 a3 f#3 | a2  e3 a3 e3  a2 - - -",
            "c3  g3 c4 e4  g3 c4 g3 e3 | g2  d3 g3 b3  d4 b3 g3 d3 | a2  e3 a3 c4  e4 c4 a3 e3  | e2  b2 e3 g3  b3 g3 e3 b2",
            "c3  g3 c4 e4  g3 c4 g3 e3 | g2  d3 g3 b3  d4 b3 g3 d3 | d3  a3 d4 f#4 a3 d4 a3 f#3 | e2  b2 e3 b2  e2 - - -")
        .Part(String(.6, 2), .34, .3,
            ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . e4 g4",
            "b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .",
            ". . . . g4 - e4 - | d4 - - - . . . . | . . . . a4 - b4 - | g4 - e4 - - - . .",
            "g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | e4 - - - - - . .")
        .Part(Bass, .3, 0,
            "e2 - - - - - b1 - | g1 - - - - - d2 - | d2 - - - - - a1 - | a1 - - - - - e2 -",
            "e2 - - - - - b1 - | g1 - - - - - d2 - | d2 - - - - - a1 - | a1 - - - - - - -",
            "c2 - - - - - g1 - | g1 - - - - - d2 - | a1 - - - - - e2 - | e2 - - - - - b1 -",
            "c2 - - - - - g1 - | g1 - - - - - d2 - | d2 - - - - - a1 - | e2 - - - - - - -")
        .Part(Pad, .09, 0,
            "e3+b3 - - - - - - - | d3+b3 - - - - - - - | d3+a3 - - - - - - - | e3+a3 - - - - - - -",
            "e3+b3 - - - - - - - | d3+b3 - - - - - - - | d3+a3 - - - - - - - | e3+a3 - - - - - - -",
            "e3+c4 - - - - - - - | d3+b3 - - - - - - - | e3+c4 - - - - - - - | e3+b3 - - - - - - -",
            "e3+c4 - - - - - - - | d3+b3 - - - - - - - | d3+a3 - - - - - - - | e3+b3 - - - - - - -")
        .Part(Kick, .26, 0, "c4 . . . c4? . . .")
        .Part(Brush, .14, .15, ". . c4 . . . c4 c4?")
        .Part(Shaker, .06, -.4, "c4? c4 c4? c4")
        .Play().Tone(45, 7000).Room(.22, .7));
}
