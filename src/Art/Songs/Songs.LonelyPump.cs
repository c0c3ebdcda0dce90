using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A guitar on a porch, with the heat standing over the road. Somebody far away whistles four notes.</summary>
    public static readonly SoundRecipe LonelyPump = Song("lonely-pump", "g", () =>
    {
        Chords porch = new("Em G D A"), day = new("Em G D A  C G Am Em  C G D Em  C D Em Em  C D G B7"),
            evening = new("Em G D A  C G D Em  C D Em Em  C D G B7"), night = new("Em G D Em");
        const string rest = ". . . . . . . .", pick = "1 3 4 5 6 5 4 3", breathe = "1 - 4 5 - 6 5 -";
        const string hello = "b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .";
        const string hill = "g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | e4 - - - - - . .";
        const string on = """
            g4 - - - e4 - g4 - | a4 - - - f#4 - a4 - | b4 - - - - - g4 - | e4 - - - - - . .
            c5 - - b4 - - g4 - | a4 - - - d5 - - - | b4 - - - - - a4 g4 | f#4 - - - d#4 - - -
            """;
        string Band(string groove, string fill) =>
            string.Join(' ', rest.Times(4), groove.Times(19), fill, rest.Times(4), groove.Times(15), fill, rest.Times(4));
        return new Score(beatsPerMinute: 84, stepsPerBeat: 2)
            .Part(String(.35, 3), .3, -.3, porch.Play(breathe, 2), day.Play(pick, 2), porch.Play(breathe, 2), evening.Play(pick, 2), night.Play(breathe, 2))
            .Part(String(.6, 2.4), .85, .2,
                rest.Times(3), ". . . . . . e4 g4",
                hello, ". . . . g4 - e4 - | d4 - - - . . . . | . . . . a4 - b4 - | g4 - e4 - - - . .", hill, on,
                rest.Times(4),
                // The harmonica has the tune now. The guitar only answers.
                rest.Times(3), ". . . . g4 a4 b4 -", rest, ". . . . . . d5 b4", rest, ". . . . b4 g4 e4 -", rest.Times(3), ". . . . e4 g4 a4 -", rest.Times(4),
                rest.Times(4))
            .Part(Harmonica, .14, .1, rest.Times(24), rest.Times(3), ". . . . . . e4 g4", hello, hill, on, rest.Times(4))
            .Part(Whistle, .075, .5,
                rest, "g4 - d5 - b4 - - - | f#5 - - - - - . .", rest,
                rest.Times(20),
                rest, "g4 - d5 - b4 - - - | f#5 - - - - - . .", rest,
                rest.Times(4), "c4 - g4 - e4 - - - | b4 - - - - - . .", rest.Times(10),
                rest, "g4 - d5 - b4 - - - | f#5 - - - - - . .", rest)
            .Part(Bass, .3, 0, rest.Times(4), day.Play("1 - - - - - 3 -", 2), porch.Play("1 - - - - - - -", 2), evening.Play("1 - - 1? 3 - 1 -", 2), rest.Times(4))
            .Part(Pad, .09, 0, "e3+b3 - - - - - - - | g3+d4 - - - - - - - | d3+a3 - - - - - - - | a3+e4 - - - - - - -", day.Play("1+3 - - - - - - -", 3),
                porch.Play("1+3 - - - - - - -", 3), evening.Play("1+3 - - - - - - -", 3), night.Play("1+3 - - - - - - -", 3))
            .Part(Kick, .26, 0, Band("c4 . . . c4? . . .", "c4 . . c4? c4 . c4? ."))
            .Part(Brush, .14, .15, Band(". . c4 . . . c4 c4?", ". . c4 . c4? c4? c4 c4"))
            .Part(Shaker, .06, -.4, rest.Times(8), "c4? c4 c4? c4 c4? c4 c4? c4".Times(16), rest.Times(4), "c4? c4 c4? c4 c4? c4 c4? c4".Times(16), rest.Times(4))
            .Play().Tone(45, 9000).Room(.22, .7);
    });
}
