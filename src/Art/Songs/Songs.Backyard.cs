using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Victor's own tune on a sunny day. The spade cuts off its end.</summary>
    public static readonly SoundRecipe Backyard = Song("backyard", "f", () =>
    {
        const string riff = """
            . . . . f4 . a4 . | g4 . f4 . e4 - . . | . . . . f4 . a4 . | c5 - bb4 . . . . .
            d5 . bb4 . f4 . bb4 . | c5 . a4 . f4 . a4 . | g4 . bb4 . e4 . g4 . | . . . . . . . .
            """;
        const string lawn = """
            d5 - - f5 - - d5 - | c5 - - a4 - - f4 - | bb4 - g4 - e4 - g4 - | a4 - - - c5 - - -
            d5 - - f5 - - bb5 - | a5 - f5 - c5 - a4 - | b4 - d5 - f5 - d5 - | e5 - - - c5 - - -
            """;
        const string sun = "F C7 F F  Bb F C7 F", hose = "Bb F C7 F  Bb F G7 C7", rest = ". . . . . . . .", band = "dig hose tuba again last";
        Note Spade(double frequency, double length) => Pickaxe(620, 0) * .5 + Thump(260, 110, .12) + Noise(.24, t => 1800 - 3000 * t, .8, 8).Shape(t => Math.Min(1, t / .01) * Math.Exp(-t * 14));
        return new Score(beatsPerMinute: 104)
            .Section("fence", "F C7 F C7").Section("dig", sun).Section("hose", hose).Section("tuba", sun).Section("shade", "Bb F C7 F").Section("again", hose).Section("last", sun)
            .Part(Role.Melody, Clarinet, .15, ("dig last", riff), ("hose", lawn))
            .Part(Role.Melody, (frequency, length) => Tuba(frequency / 2, length) + Marimba(frequency, length) * .4, -.1, ("tuba", riff))
            .Part(Role.Melody, Accordion, -.15, ("again", lawn))
            .Part(Role.Answer, Whistle, .4, ("shade", "d4 - - - bb4 - - - | a4 - - - - - . . | g4 - - - bb4 - - - | a4 - - - - - . ."))
            .Part(Role.Answer, Spade, -.4, ("dig tuba last", $"{rest.Times(3)} . . . . c4 . . . {rest.Times(3)} c4 . . . . . . ."))
            .Part(Role.Chords, Ukulele, -.3, ("fence " + band, ". . 1+2+3 . . . 1+2+3 ."), ("shade", "1 3 4 5 4 3 4 3"))
            .Part(Role.Bass, Tuba, 0, ("fence dig hose again last", "1 - . . 3 - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . . c4 . c4 .")
            .Drum(Role.Brush, Brush, .15, band, ". . c4 . . . c4 c4?", ". . c4 . c4 c4? c4 c4")
            .Place(Crickets, .3)
            .Play().Tone(48, 9000).Room(.15, .45);
    });
}
