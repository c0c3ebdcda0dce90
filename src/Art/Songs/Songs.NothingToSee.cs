using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Somebody tiptoes through the woods by night. Somebody else says yoo-hoo.</summary>
    public static readonly SoundRecipe NothingToSee = Song("nothing-to-see", "c", () =>
    {
        const string rest = ". . . . . . . . . . . .", hoo = ". . . . . . b4 - . g#4 - -";
        const string tune = """
            e4 . . a4 . . c5 . b4 a4 . . | g#4 - - b4 - - . . . . . . | e4 . . a4 . . c5 . d5 e5 . . | c5 - - a4 - - . . . . . .
            d5 - c5 a4 - f4 a4 - - . . . | c5 - b4 a4 - e4 a4 - - . . . | b4 - a4 g#4 - e4 d4 - - e4 - - | a4 - - . . . . . . . . .
            """;
        const string friends = """
            f4 - - c5 - - a4 - - - - - | e5 - - - - - - - - . . . | f4 - - c5 - - a4 - - - - - | e5 - - - - - c5 - - - - -
            d5 - - a4 - - f4 - - a4 - - | b4 - - - - - d5 - - - - - | c5 - - g4 - - e4 - - g4 - - | g#4 - - - - - b4 - - - - -
            """;
        const string woods = "Am E7 Am F  Dm Am E7 Am", smile = "F C F Am  Dm G C E7", band = "toes smile twig wave";
        return new Score(beatsPerMinute: 88, stepsPerBeat: 3)
            .Section("dark", "Am E7 Am E7").Section("toes", woods).Section("smile", smile).Section("still", "Am E7 Am E7")
            .Section("twig", woods).Section("wave", smile).Section("away", "Dm Am E7 Am")
            .Part(Role.Melody, Clarinet, .2, ("toes", tune))
            .Part(Role.Melody, Marimba, .1, ("twig", tune))
            .Part(Role.Melody, Whistle, -.2, ("smile wave", friends))
            .Part(Role.Answer, Vibraphone, -.45, ("dark still away", $"{rest} {rest} {rest} {hoo}"), ("toes twig", $"{rest} {hoo} {rest} {rest} {rest} {rest} {rest} {rest}"))
            .Part(Role.Chords.In(2), String(.25, .6), .35, ("dark toes twig away", ". . . 4+5 . 4+5? . . . 5+6 . ."), ("smile wave", "1 . 3 4 . 5 6 . 5 4 . 3"))
            .Part(Role.Bass, Bass, 0, ("toes twig away", "1 . . 2 . . 3 . . 2 . ."), ("smile wave", "1 - - - - - 3 - - - - -"))
            .Part(Role.Pad, Pad, 0, ("dark still away " + band, "1+3 - - - - - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . . c4? . . . . .", "c4 . . . . . c4 . c4? c4 . .")
            .Part(Role.Brush, Brush, -.3, (band, ". . . c4 . c4? . . . c4 . ."))
            .Place(Crickets, .3)
            .Play().Tone(45, 9000).Room(.34, .9);
    });
}
