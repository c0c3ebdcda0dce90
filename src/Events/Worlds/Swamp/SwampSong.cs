using static Engine.Instruments;

namespace Events;

/// <summary>A banjo, a slide guitar, and a drummer who sits on a leaf.</summary>
static class SwampSong
{
    public static readonly SoundRecipe KevinsBlues = new("kevins-blues", .65, () =>
    {
        Chords blues = new("E7 A7 E7 E7  A7 A7 E7 E7  B7 A7 E7 B7");
        const string rest = ". . . . . . . .";
        Note Croak(double frequency, double length) => Noise(.16, t => 240 + 900 * Math.Abs(Math.Sin(t * 90)), 5, 3).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .16)));
        Note Stomp(double frequency, double length) => Thump(130, 48, .28);
        return new Score(beatsPerMinute: 96, stepsPerBeat: 2, swing: .3)
            .Part(String(.75, .8), .34, .25, blues.Play("1 5 3 4 5 3 4 3", 3))
            .Part(String(.45, 2.2), .4, -.2,
                "e4 g4 g#4 - b4 - g4 e4", "a4 - - g4 e4 - - .", "e4 g4 g#4 - b4 - d5 -", "b4 - g4 e4 - - . .",
                "a4 c5 c#5 - e5 - c5 a4", "g4 - - e4 a4 - - .", "e4 g4 g#4 - b4 - g4 e4", rest,
                "f#4 - a4 - b4 - d5 -", "c#5 - a4 - g4 - e4 -", "g4 - g#4 - e4 - - -", rest,
                rest, "e5 - c#5 - a4 - - .", rest, "d5 - b4 - g#4 - e4 -", rest, "g4 a4 c5 - a4 - - .", rest, "b4 - d5 - e5 - - -",
                "d#5 - b4 - a4 - f#4 -", "e4 - g4 - a4 - c#5 -", "b4 - g#4 - e4 - - -", "f#4 - a4 - b4 - - .")
            .Part(Bass, .32, 0, blues.Play("1 - . 1 3 - 4 -", 1))
            .Part(Stomp, .24, 0, "c4 . . . c4? . . .")
            .Part(Croak, .2, -.5, rest, rest, rest, "c4 . c4? c4 . . . .")
            .Play().Tone(45, 7000).Room(.24, .7);
    });
}
