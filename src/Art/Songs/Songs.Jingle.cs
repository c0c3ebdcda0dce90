using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Three bars of good cheer, and a flourish when the sign comes up.</summary>
    public static readonly SoundRecipe Jingle = Once("jingle", "c", () => new Score(beatsPerMinute: 128)
        .Section("cheer", "C F G").Section("sign", "C")
        .Part(Role.Melody, Marimba, .25, ("cheer", "g4 . e4 g4 a4 g4 e4 . | f4 . a4 c5 a4 . f4 . | g4 a4 b4 d5 f5 d5 b4 g4"), ("sign", "c5 . . g4 c5+e5 - - -"))
        .Part(Role.Chords, Ukulele, -.25, ("cheer", ". 4+5+6 . 4+5+6 . 4+5+6 4+5+6? 4+5+6"), ("sign", "4+5+6 . . 4+5+6 4+5+6 - - -"))
        .Part(Role.Bass, Bass, 0, ("cheer", "1 - 3 - 1 - 3 -"), ("sign", "1 . . 3 1 - - -"))
        .Part(Role.Kick, Kick, 0, ("cheer", "c4 . . . c4 . . ."), ("sign", "c4 . . c4 c4 . . ."))
        .Part(Role.Brush, Brush, .1, ("cheer", ". . c4 . c4? . c4 c4?"), ("sign", "c4 . . c4 c4 . . ."))
        .Play().Tone(50, 9000).Room(.2, .5));
}
