using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Everybody brought something, and one of them his tongs. He takes his solo seriously.</summary>
    public static readonly SoundRecipe Barbecue = Song("barbecue", "a", () =>
    {
        const string ribs = """
            a4 c#5 e5 c#5 f#5 - e5 - | c#5 - a4 - e4 - a4 - | d5 f#5 e5 d5 a4 - b4 - | c#5 - - - a4 - - -
            a4 c#5 e5 c#5 f#5 - e5 - | c#5 - e5 - a5 - e5 - | d5 - b4 - g#4 - b4 - | a4 - - - . . . .
            """;
        const string sauce = """
            f#5 - - ~e5 d5 - f#5 - | ~e5 - - c#5 a4 - c#5 - | b4 - d5 - ~g#5 - e5 - | c#5 - - - ~e5 - - -
            f#5 - - ~e5 d5 - ~a5 - | e5 - - c#5 a4 - c#5 - | b4 - d#5 - f#5 - d#5 - | ~e5 - - - . . . .
            """;
        const string solo = """
            c4 . c4 c4 . c4 c4 . | c4 c4 c4 . c4 . . . | e4 . c4 e4 . c4 e4 . | c4 e4 c4 e4 g4! . . .
            c4 . . . . . c4 c4 | c4 . . . . . . . | g4 e4 c4 g4 e4 c4 g4 e4 | c4! . . . . . . .
            """;
        const string grill = "A A D A  A A E7 A", table = "D A E7 A  D A B7 E7", band = "grill table more again last";
        Note Tongs(double frequency, double length) => Pickaxe(4 * frequency, 0) + Clockwork(3 * frequency, 0).After(.03);
        return new Score(beatsPerMinute: 120)
            .Section("smoke", "A A D E7").Section("grill", grill).Section("table", table).Section("more", grill).Section("tongs", "A A D A  A A E7 A").Section("again", table).Section("last", grill)
            .Part(Role.Melody, (frequency, length) => Banjo(frequency, length) + String(.7, 1.4)(frequency, length) * .5, .15, ("grill last", ribs))
            .Part(Role.Melody, Fiddle, -.15, ("table again", sauce))
            .Part(Role.Melody, Harmonica, .1, ("more", ribs))
            .Part(Role.Melody, Tongs, .1, ("tongs", solo))
            .Part(Role.Chords, Banjo, .35, ("smoke table more again", "1 3 4 3 5 3 4 3"))
            .Part(Role.Chords.In(2), String(.4, .6), -.3, ("grill table more again last", ". . 4+5+6 . . . 4+5+6 ."), ("tongs", "4+5+6 . . . . . . ."))
            .Part(Role.Bass, Bass, 0, (band, "1 - . . 3 - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . . c4 . c4 .")
            .Drum(Role.Brush with { Level = -17 }, Clap, 0, band, ". . c4 . . . c4 .", ". . c4 . c4 . c4 c4")
            .Part(Role.Shaker with { Level = -23 }, Shaker, -.35, ("smoke " + band, "c4 c4?"))
            .Place(Crickets, -.4)
            .Play().Tone(48, 9000).Room(.16, .45);
    });
}
