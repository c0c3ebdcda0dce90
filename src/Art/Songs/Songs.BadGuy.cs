using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>For somebody who didn't come to fill up his car.</summary>
    public static readonly SoundRecipe BadGuy = Song("bad-guy", "g", () =>
    {
        const string riff = """
            . . . . e4 . g4 . | f#4 . e4 . d#4 - . . | . . . . e4 . g4 . | b4 - a4 . f#4 - . .
            . . . . e4 . g4 . | f#4 . e4 . d#4 - . . | . . c5 . b4 . a4 . | b4 - - - . . . .
            """;
        const string boast = """
            e4 - - b4 - - g4 - | a4 - - - f#4 - - - | g4 - c5 - b4 - g4 - | a4 - f#4 - d#4 - - -
            e4 - - b4 - - e5 - | d5 - b4 - g4 - - - | c5 - a4 - e4 - a4 - | b4 - - - . . . .
            """;
        const string creep = "Em Em C B7  Em Em Am B7", proud = "Em D C B7  Em G Am B7", band = "creep proud again prouder last";
        return new Score(beatsPerMinute: 96)
            .Section("shadow", "Em Em C B7").Section("creep", creep).Section("proud", proud).Section("still", "Am Am B7 B7")
            .Section("again", creep).Section("prouder", proud).Section("last", creep)
            .Part(Role.Melody, Marimba, .25, ("creep last", riff), ("proud", boast))
            .Part(Role.Melody, MutedTrumpet, .1, ("prouder", boast))
            .Part(Role.Melody, Clarinet, .1, ("again", riff))
            .Part(Role.Chords.In(2), String(.3, .7), -.15, ("shadow still " + band, "1 . . 4? 3 . 5 ."))
            .Part(Role.Bass, Bass, 0, ("shadow " + band, "1 - . 1? . . 1 -"))
            .Part(Role.Pad, Pad, 0, ("still " + band, "1+2 - - - - - - -"))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . . . c4? .", "c4 . . . c4 . c4 c4")
            .Part(Role.Brush, Brush, .4, ("shadow " + band, ". . c4 . . . c4 c4?"))
            .Play().Tone(42, 9000).Room(.25, .7);
    });
}
