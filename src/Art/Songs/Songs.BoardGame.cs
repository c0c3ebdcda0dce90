using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A small car hops over the board. The tune lands where it does.</summary>
    public static readonly SoundRecipe BoardGame = Song("board-game", "c", () => Board(132, ToyPiano, Clarinet, Ukulele));

    /// <summary>The same board at midnight. Nobody is at the wheel.</summary>
    public static readonly SoundRecipe GhostRide = Song("ghost-ride", "d#", () =>
        Board(116, (frequency, length) => ToyPiano(frequency, length) * .7 + Theremin(frequency, length) * .4, Theremin, Harpsichord, isDark: true));

    /// <summary>The same board, with a turkey on it that has looked at the calendar.</summary>
    public static readonly SoundRecipe TurkeyTrot = Song("turkey-trot", "c", () => Board(134, Fiddle, Harmonica, String(.3, .8)));

    /// <param name="toy">Has the tune of the hopping car.</param>
    /// <param name="wind">Has the second tune, for the streets between.</param>
    /// <param name="isDark">In minor.</param>
    static Take Board(double speed, Instrument toy, Instrument wind, Instrument strings, bool isDark = false)
    {
        const string hops = """
            c5 . d5 . e5 . . . | a4 - - - - - . . | g4 . a4 . b4 . d5 . | e5 - - - - - . .
            c5 . e5 . g5 . e5 . | c5 - - - - - . . | d5 . b4 . a4 . b4 . | g4 - - - - - . .
            """;
        const string street = """
            a4 - c5 a4 f4 - a4 - | g4 - c5 g4 e4 - g4 - | b4 - d5 - f5 - d5 - | e5 - - - c5 - - -
            a4 - c5 a4 f5 - c5 - | e5 - c5 g4 e4 - g4 - | f#4 - a4 - c5 - a4 - | b4 - - - d5 - - -
            """;
        var (box, wheel, board, town) = isDark
            ? ("Cm Fm Gm Gm", "Fm Cm Gm Cm", "Cm Fm Gm Cm  Cm G# Gm Gm", "Fm Cm Gm Cm  Fm Cm Fm Gm")
            : ("C F G G7", "F C G7 C", "C F G C  C Am G G7", "F C G7 C  F C D7 G7");
        const string rest = ". . . . . . . .", band = "hops street tuba again last";
        Note Ratchet(double frequency, double length) => Enumerable.Range(1, 9).Aggregate(Clockwork(760, 0), (all, tooth) => all + Clockwork(760, 0).After(tooth * .035 + tooth * tooth * .004));
        string Tune(string notes) => isDark ? notes.Replace("f#", "f").Replace("e", "d#").Replace("a", "g#").Replace("b", "a#") : notes;
        return new Score(beatsPerMinute: speed)
            .Section("box", box).Section("hops", board).Section("street", town).Section("tuba", board).Section("wheel", wheel).Section("again", town).Section("last", board)
            .Section("more", box).Section("end", wheel)
            .Part(Role.Melody, toy, .2, ("hops last", Tune(hops)), ("wheel end", Tune("a4 - - - c5 - - - | g4 - - - e4 - - - | d5 - - - b4 - - - | c5 - - - - - . .")))
            .Part(Role.Melody, wind, -.1, ("street", Tune(street)))
            .Part(Role.Melody, (frequency, length) => Tuba(frequency / 2, length) + toy(frequency, length) * .3, 0, ("tuba", Tune(hops)))
            .Part(Role.Melody, (frequency, length) => toy(frequency, length) + Whistle(frequency, length) * .3, .1, ("again", Tune(street)))
            .Part(Role.Answer, Ratchet, -.45, ("box wheel more", $"c4 . . . . . . . {rest}"), ("hops tuba last", $"{rest} . . . . . . c4 ."))
            .Part(Role.Chords, strings, -.3, ("box more " + band, ". . 1+2+3 . . . 1+2+3? ."))
            .Part(Role.Bass, Tuba, 0, ("box more hops street again last", "1 - . . 3 - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . . c4 . c4 c4")
            .Drum(Role.Brush, Snare, .15, band, ". . c4 . . . c4 c4?", ". . c4 . c4 c4? c4 c4")
            .Part(Role.Shaker, Shaker, .35, ("street again last", "c4? c4"))
            .Play().Tone(48, 9000).Room(isDark ? .3 : .16, isDark ? .9 : .4);
    }
}
