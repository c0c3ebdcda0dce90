using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The carousel of a village that is glad to see you. It laughs in the right places, three times each.</summary>
    public static readonly SoundRecipe DoComeIn = Song("do-come-in", "c", () =>
    {
        Chords dance = new("C Em F C  C Em Dm G7  C Em F C  C Em Dm G7  C Em F A7  Dm G7 C C"),
            hall = new("F C F Am  Dm Dm G7 G7  F C F E7  Am Fm C G7"), again = new("C Em F C  C Em Dm G7  C Em F A7  Dm G7 C C");
        const string rest = ". . . . . .";
        const string tune = """
            e5 - - - - - | b4 - - - e4 - | c5 - - - a4 - | g4 - - - - - | e5 - - - - - | g5 - - - e5 - | f5 - - - d5 - | b4 - - - g4 -
            e5 - - - - - | b4 - - - e4 - | c5 - - - a4 - | c#5 - - - e5 - | f5 - e5 - d5 - | b4 - - - d5 - | c5 - - - - - | . . . . . .
            """;
        const string oom = "1 - - . . .", pah = ". . 4+5+6 . 4+5+6? .";
        return new Score(beatsPerMinute: 150, stepsPerBeat: 2)
            .Part(Organ, .13, .2,
                rest.Times(8), tune,
                rest.Times(4), "a4 . a4 . a4 . | f4 . f4 . f4 . | b4 . b4 . b4 . | d5 - - - - -",
                rest.Times(4), "c5 . c5 . c5 . | ab4 . ab4 . ab4 . | g4 - - - - - | g4 - a4 - b4 -",
                tune)
            .Part(Whistle, .13, -.2,
                rest.Times(24),
                "f4 - c5 - a4 - | e5 - - - - - | f4 - c5 - a4 - | e5 - - - c5 -", rest.Times(4),
                "f4 - c5 - a4 - | e5 - - - - - | f4 - c5 - a4 - | e5 - - - - -", rest.Times(4),
                rest.Times(16))
            .Part(Bell, .12, .4, rest.Times(40), again.Play("5 - . . 6? .", 3))
            .Part(String(.4, .6), .32, -.3, dance.Play(pah, 2), hall.Play("1 3 4 5 4 3", 2), again.Play(pah, 2))
            .Part(Bass, .17, 0, dance.Play(oom, 2), hall.Play("1 - - - 3 -", 2), again.Play(oom, 2))
            .Part(Pad, .08, 0, dance.Play("1+3 - - - - -", 3), hall.Play("1+2+3 - - - - -", 3), again.Play("1+3 - - - - -", 3))
            .Part(Kick, .2, 0, "c4 . . . . .")
            .Part(Brush, .1, .1, ". . c4 . c4? .")
            .Play().Tone(46, 9000).Room(.24, .7);
    });

    /// <summary>Small pipes, and a lot of good will.</summary>
    static Note Organ(double frequency, double length) => new Note(length + .07, t =>
    {
        var phase = Math.Tau * frequency * t;
        return .7 * Math.Sin(phase + .08 * Math.Sin(Math.Tau * 6 * t)) + .25 * Math.Sin(2 * phase) + .1 * Math.Sin(3 * phase);
    }).Shape(t => Math.Min(1, t / .025) * Math.Min(1, (length + .07 - t) / .07));
}
