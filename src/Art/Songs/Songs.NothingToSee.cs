using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Somebody tiptoes through the woods by night. Somebody else says yoo-hoo.</summary>
    public static readonly SoundRecipe NothingToSee = Song("nothing-to-see", "c", () =>
    {
        Chords woods = new("Am E7 Am E7  Am E7 Am F  Dm Am E7 Am"), smile = new("F C F Am  Dm G C E7"), away = new("Dm Am E7 Am");
        const string rest = ". . . . . . . . . . . .";
        const string leave = """
            d5 - c5 a4 - f4 a4 - - . . . | c5 - b4 a4 - e4 a4 - - . . .
            b4 - a4 g#4 - e4 d4 - - e4 - - | a4 - - . . . . . . . . .
            """;
        const string toes = "1 . . 2 . . 3 . . 2 . .", pluck = ". . . 4+5 . 4+5? . . . 5+6 . .", glow = "1+3 - - - - - - - - - - -";
        return new Score(beatsPerMinute: 88, stepsPerBeat: 3)
            .Part(Clarinet, .1, .2,
                rest.Times(4),
                "e4 . . a4 . . c5 . b4 a4 . . | g#4 - - b4 - - . . . . . . | e4 . . a4 . . c5 . d5 e5 . . | c5 - - a4 - - . . . . . .",
                leave,
                rest.Times(8),
                leave)
            .Part(Whistle, .12, -.2,
                rest.Times(12),
                "f4 - - c5 - - a4 - - - - - | e5 - - - - - - - - . . . | f4 - - c5 - - a4 - - - - - | e5 - - - - - c5 - - - - -",
                "d5 - - a4 - - f4 - - a4 - - | b4 - - - - - d5 - - - - - | c5 - - g4 - - e4 - - g4 - - | g#4 - - - - - b4 - - - - -",
                rest.Times(4))
            .Part(Vibraphone, .17, -.45,
                rest.Times(3), ". . . . . . b4 - . g#4 - -",
                rest, ". . . . . . b4 - . g#4 - -", rest, ". . . . . . c5 - . a4 - -", rest.Times(3), ". . . . . . c5 - . a4 - -",
                smile.Play(". . . . . . 5 - . 4 - -", 3),
                rest.Times(3), ". . . . . . c5 - . a4 - -")
            .Part(String(.25, .6), .34, .35, woods.Play(pluck, 2), smile.Play("1 . 3 4 . 5 6 . 5 4 . 3", 2), away.Play(pluck, 2))
            .Part(Bass, .17, 0, woods.Play(toes, 2), smile.Play("1 - - - - - 3 - - - - -", 2), away.Play(toes, 2))
            .Part(Pad, .1, 0, woods.Play(glow, 3), smile.Play("1+2+3 - - - - - - - - - - -", 3), away.Play(glow, 3))
            .Part(Kick, .2, 0, "c4 . . . . . c4? . . . . .")
            .Part(Shaker, .06, -.3, ". . . c4 . c4? . . . c4 . .")
            .Play().Tone(45, 9000).Room(.34, .9);
    });

    /// <summary>A clarinet that would rather not be noticed.</summary>
    static Note Clarinet(double frequency, double length) => new Note(length + .08, t =>
    {
        var phase = Math.Tau * frequency * t;
        return Math.Sin(phase + .8 * Math.Sin(2 * phase));
    }).Soften(2400).Shape(t => Math.Min(1, t / .035) * Math.Min(1, (length + .08 - t) / .08));
}
