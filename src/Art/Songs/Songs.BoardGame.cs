using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A small car hops over the board. The tune lands where it does.</summary>
    public static readonly SoundRecipe BoardGame = Song("board-game", "c", () =>
    {
        const string hops = """
            c5 . d5 . e5 . . . | a4 - - - - - . . | g4 . a4 . b4 . d5 . | e5 - - - - - . .
            c5 . e5 . g5 . e5 . | c5 - - - - - . . | d5 . b4 . a4 . b4 . | g4 - - - - - . .
            """;
        const string street = """
            a4 - c5 a4 f4 - a4 - | g4 - c5 g4 e4 - g4 - | b4 - d5 - f5 - d5 - | e5 - - - c5 - - -
            a4 - c5 a4 f5 - c5 - | e5 - c5 g4 e4 - g4 - | f#4 - a4 - c5 - a4 - | b4 - - - d5 - - -
            """;
        const string board = "C F G C  C Am G G7", town = "F C G7 C  F C D7 G7", rest = ". . . . . . . .", band = "hops street tuba again last";
        Note Ratchet(double frequency, double length) => Enumerable.Range(1, 9).Aggregate(Clockwork(760, 0), (all, tooth) => all + Clockwork(760, 0).After(tooth * .035 + tooth * tooth * .004));
        return new Score(beatsPerMinute: 132)
            .Section("box", "C F G G7").Section("hops", board).Section("street", town).Section("tuba", board).Section("wheel", "F C G7 C").Section("again", town).Section("last", board)
            .Section("more", "C F G G7").Section("end", "F C G7 C")
            .Part(Role.Melody, ToyPiano, .2, ("hops last", hops), ("wheel end", "a4 - - - c5 - - - | g4 - - - e4 - - - | d5 - - - b4 - - - | c5 - - - - - . ."))
            .Part(Role.Melody, Clarinet, -.1, ("street", street))
            .Part(Role.Melody, (frequency, length) => Tuba(frequency / 2, length) + ToyPiano(frequency, length) * .3, 0, ("tuba", hops))
            .Part(Role.Melody, (frequency, length) => ToyPiano(frequency, length) + Whistle(frequency, length) * .3, .1, ("again", street))
            .Part(Role.Answer, Ratchet, -.45, ("box wheel more", $"c4 . . . . . . . {rest}"), ("hops tuba last", $"{rest} . . . . . . c4 ."))
            .Part(Role.Chords, Ukulele, -.3, ("box more " + band, ". . 1+2+3 . . . 1+2+3? ."))
            .Part(Role.Bass, Tuba, 0, ("box more hops street again last", "1 - . . 3 - . ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4 . . .", "c4 . . . c4 . c4 c4")
            .Drum(Role.Brush, Snare, .15, band, ". . c4 . . . c4 c4?", ". . c4 . c4 c4? c4 c4")
            .Part(Role.Shaker, Shaker, .35, ("street again last", "c4? c4"))
            .Play().Tone(48, 9000).Room(.16, .4);
    });
}
