using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The Friends of the Road are very friendly, and never blink. They hold the last chord until it gets uncomfortable. Then they wave.</summary>
    public static readonly SoundRecipe Cult = Song("cult", "c", () =>
    {
        const string bells = """
            e5 - - - b4 - - - | c5 - - - a4 - - - | b4 - - - d5 - - - | c5 - - - - - . .
            e5 - - - g5 - - - | f5 - - - c5 - - - | b4 - d5 - g5 - f5 - | e5 - - - - - . .
            """;
        const string hands = """
            b4 - - - g4 - - - | a4 - - - f4 - - - | b4 - - - e5 - - - | c5 - - - - - . .
            g4 - - - b4 - - - | a4 - c5 - f5 - - - | e5 - - - c5 - - - | b4 - - - - - . .
            """;
        const string smile = "Em F G F  Em F G Em", closer = "Em F Em F  Em F Am Em", rest = ". . . . . . . .";
        return new Score(beatsPerMinute: 66)
            .Section("lawn", "Em F").Section("smile", smile).Section("closer", closer).Section("again", smile).Section("stay", "Em Em Em Em").Section("bye", "Em F")
            .Part(Role.Melody, Bell, .25, ("smile again", bells))
            .Part(Role.Melody, Hum, -.1, ("closer", hands))
            .Part(Role.Answer, Celesta, .4, ("again", ". . 4 . . . 5 ."), ("closer", ". 4 . 5 . 6 . 5"))
            .Part(Role.Chords, Hum, 0, ("lawn smile closer again bye", "1+3+4 - - - - - - -"), ("stay", $"1+3+4+5 {"- ".Times(31)}"))
            .Part(Role.Answer, Celesta, 0, ("bye", $"g5 . e5 . . . . . {rest}"))
            .Part(Role.Chords, Kalimba, -.3, ("smile closer", ". 4 . 5 . 6 . 5"))
            .Part(Role.Bass, Bass, 0, ("smile closer again", "1 - - - - - - -"))
            .Part(Role.Kick, Kick, 0, ("closer again", "c4 . . . . . . c4?"))
            .Part(Role.Shaker, Shaker, .3, ("smile closer again", ". . c4? . . . c4 ."))
            .Play().Tone(40, 13000).Room(.42, 1);
    });
}
