using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The great pump nods, and everybody nods with it. It remembers a small one in Nevada.</summary>
    public static readonly SoundRecipe BringTheHat = Song("bring-the-hat", "g", () =>
    {
        Chords nod = new("Em C Em B7  C Em D Em  C Em Am B7"), betsy = new("Em G D A  C G D B7"), all = new("C Em D Em  C Em Am B7");
        const string rest = ". . . . . . . .";
        const string tune = """
            c4 - g4 - e4 - . . | b4 - - - - - g4 - | a4 - - - f#4 - d4 - | e4 - - - - - . .
            c4 - g4 - e4 - . . | b4 - - - - - d5 - | c5 - - - a4 - e4 - | f#4 - - - d#4 - - -
            """;
        const string drive = "1 1? 1? 1 1? 1? 3 1?", chug = "1 . 1? 3 . 1? 4 3?", haze = "1+3 - - - - - - -", blow = ". . . . 1 . . .";
        var iron = Struck((1, .5, .4), (1.5, .3, .3), (2.76, .14, .16));
        return new Score(beatsPerMinute: 96, stepsPerBeat: 2)
            .Part(String(.75, 3), .46, .1, rest.Times(4), tune, rest.Times(8), tune)
            .Part(Whistle, .1, -.2, rest.Times(20), tune)
            .Part(String(.5, 2.2), .38, .3,
                rest.Times(12),
                "b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .",
                "g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | b4 - - - d#4 - - -",
                rest.Times(8))
            .Part(String(.35, .5), .36, -.3, nod.Play(chug, 2), betsy.Play("1 3 4 5 6 5 4 3", 2), all.Play(chug, 2))
            .Part(Bass, .2, 0, nod.Play(drive, 2), betsy.Play("1 - - - - - 3 -", 2), all.Play(drive, 2))
            .Part(Pad, .1, 0, nod.Play(haze, 3), betsy.Play(haze, 3), all.Play("1+2+3 - - - - - - -", 3))
            .Part(iron, .16, .35, nod.Play(blow, 3), betsy.Play(blow, 3), all.Play(blow, 3))
            .Part(Kick, .28, 0, "c4 . . . . . c4? .")
            .Part(Brush, .14, .1, ". . . . c4 . . c4?")
            .Part(Shaker, .06, -.4, "c4? c4 c4? c4")
            .Play().Tone(44, 9000).Room(.26, .85);
    });
}
