using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>A guitar and a clarinet let each other go first. At last they go together, and thank each other.</summary>
    public static readonly SoundRecipe AfterYou = Song("after-you", "bb", () =>
    {
        const string rest = ". . . . . . . .", band = "please both thanks pardon really bye";
        const string guitar = "d5 - c5 bb4 f4 - bb4 - | b4 - - - d5 - . . | e5 - d5 c5 g4 - bb4 - | a4 - - - c5 - . .";
        const string clarinet = "bb4 - a4 f4 d4 - f4 - | g4 - - - b4 - . . | c5 - bb4 g4 e4 - g4 - | f4 - - - a4 - . .";
        const string please = "Bb G7 C7 F7  Bb G7 C7 F7", both = "Eb Eb Bb Bb  C7 C7 F7 F7", thanks = "Bb G7 C7 F7  Bb G7 F7 Bb";
        return new Score(beatsPerMinute: 104, swing: .28)
            .Section("gate", "Bb G7 C7 F7").Section("please", please).Section("both", both).Section("thanks", thanks).Section("bow", "Eb Bb Eb Bb")
            .Section("pardon", please).Section("really", both).Section("bye", thanks)
            .Part(Role.Melody, String(.55, 1.8), -.45,
                ("please", $"d5 - c5 bb4 f4 - bb4 - | b4 - - - . . . . {rest} {rest} | d5 - c5 bb4 f4 - bb4 - | d5 - - - . . . . {rest} {rest}"),
                ("both really", $"g4 - bb4 - . . . . {rest} f4 - bb4 - . . . . {rest} c5 - e5 - . . . . | . . . . c5 - bb4 - | a4 - c5 - eb5 - c5 - | a4 - - - . . . ."),
                ("thanks bye", $"{guitar} d5 - c5 bb4 f4 - bb4 - | d5 - - - f5 - - - | eb5 - c5 a4 c5 - a4 - | bb4 - - - . . . ."))
            .Part(Role.Melody, Clarinet, .45,
                ("please", $"{rest} {rest} e4 - f4 g4 bb4 - g4 - | a4 - - - . . . . {rest} {rest} e5 - d5 c5 g4 - bb4 - | a4 - - - c5 - . ."),
                ("pardon", $"d5 - c5 bb4 f4 - bb4 - | b4 - - - . . . . {rest} {rest} | d5 - c5 bb4 f4 - bb4 - | d5 - - - . . . . {rest} {rest}"),
                ("both really", $"{rest} eb4 - g4 - . . . . {rest} d4 - f4 - . . . . . . . . bb4 - g4 - | g4 - bb4 - . . . . | f4 - a4 - c5 - a4 - | f4 - - - . . . ."))
            .Part(Role.Answer, Clarinet, .45, ("thanks bye", $"{clarinet} bb4 - a4 f4 d4 - f4 - | b4 - - - d5 - - - | c5 - a4 f4 a4 - f4 - | f4 - - - . . . ."))
            .Part(Role.Melody, Vibraphone, -.3, ("pardon", $"{rest} {rest} e4 - f4 g4 bb4 - g4 - | a4 - - - . . . . {rest} {rest} e5 - d5 c5 g4 - bb4 - | a4 - - - c5 - . ."))
            .Part(Role.Melody, Whistle, 0, ("bow", $"eb4 - bb4 - g4 - - - | d5 - - - - - . . {rest} {rest}"))
            .Part(Role.Chords.In(2), String(.35, .6), .2, ("gate please thanks pardon bye", ". . 4+5+6 . . . 4+5+6? ."), ("both really", "4+5+6 . . . . . 4+5+6? ."), ("bow", "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, ("please thanks pardon bye", "1 - 2 - 3 - 2 -"), ("both really", "1 - - . 3 - - ."))
            .Drum(Role.Kick, Kick, 0, band, "c4 . . . c4? . . .", "c4 . . . c4 . c4? .")
            .Drum(Role.Brush, Brush, .1, "gate " + band, "c4? . c4 . c4? . c4 c4?", "c4? . c4 . c4 c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.3, (band, ". c4? c4 c4?"))
            .Place(FarTraffic)
            .Play().Tone(46, 9000).Room(.2, .6);
    });
}
