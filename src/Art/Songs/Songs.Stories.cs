using Engine;
using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>Whoever he is, he didn't come to fill up.</summary>
    public static readonly SoundRecipe BadGuy = Song("bad-guy", "g", () =>
    {
        var chords = new Chords("Em Em C B7  Em Em Am B7  Em Em C B7  Am Am B7 B7");
        return new Score(beatsPerMinute: 96, stepsPerBeat: 2)
            .Part(String(.2, .7), .45, -.15, chords.Play("1 . . 1? 3 . 2 .", 2))
            .Part(Marimba, .2, .25,
                ". . . . e4 . g4 . | f#4 . e4 . d#4 - . . | . . . . e4 . g4 . | b4 - a4 . f#4 - . .",
                ". . . . e4 . g4 . | f#4 . e4 . d#4 - . . | . . c5 . b4 . a4 . | b4 - - - . . . .")
            .Part(Bass, .22, 0, chords.Play("1 - . 1? . . 1 -", 2))
            .Part(Pad, .1, 0, chords.Play("1+2 - - - - - - -", 3))
            .Part(Kick, .2, 0, "c4 . . . . . c4? .")
            .Part(Shaker, .06, .4, ". . c4 . . . c4 c4?")
            .Play().Tone(42, 9000).Room(.25, .7);
    });

    /// <summary>Somebody smiles, and the day begins.</summary>
    public static readonly SoundRecipe Girl = Song("girl", "c", () =>
    {
        var chords = new Chords("C G Am F  C G F G  F G C Am  F G C G");
        return new Score(beatsPerMinute: 108, stepsPerBeat: 2, swing: .08)
            .Part(String(.4, 1), .3, -.2, chords.Play("4+5+6 . 4+5+6? 4+5+6 . 4+5+6? 4+5+6 4+5+6?", 3))
            .Part(Kalimba, .24, .2,
                "e5 - - d5 c5 - g4 - | b4 - - d5 - - . . | c5 - - b4 a4 - e4 - | f4 - a4 - c5 - . .",
                "e5 - - d5 c5 - g4 - | b4 - d5 - g5 - - - | f5 - - e5 c5 - a4 - | b4 - - - d5 - . .",
                "c5 - a4 - c5 - f5 - | d5 - - b4 - - . . | e5 - c5 - g4 - c5 - | a4 - - - - - . .",
                "c5 - a4 - f4 - a4 - | b4 - d5 - f5 - d5 - | c5 - - - e5 - - - | d5 - - - . . . .")
            .Part(Bass, .26, 0, chords.Play("1 - - - 3 - - -", 2))
            .Part(Kick, .16, 0, "c4 . . . c4? . . .")
            .Part(Shaker, .07, .3, "c4? c4? c4 c4?")
            .Play().Tone(50, 9000).Room(.2, .5);
    });

    /// <summary>Perfume, pearls, and a price for everything.</summary>
    public static readonly SoundRecipe Sabrina = Song("sabrina", "ab", () =>
    {
        var chords = new Chords("Fm C#maj7 Bbm C7  Fm C#maj7 Bbm C7  Bbm Fm C7 Fm  C#maj7 Bbm C7 C7");
        return new Score(beatsPerMinute: 88, stepsPerBeat: 2, swing: .15)
            .Part(Vibraphone, .14, -.25, chords.Play("2+3 - . . 2+3? - . .", 4))
            .Part(Vibraphone, .2, .2,
                "c5 - - g#4 - - f4 - | f4 - - g#4 c5 - - - | c#5 - - a#4 - - f4 - | e4 - - - g4 - - -",
                "c5 - - g#4 - - f4 - | f4 - - g#4 c5 - f5 - | c#5 - - f5 - - c#5 - | c5 - - - - - . .",
                "a#4 - c#5 - f5 - - - | c5 - - g#4 - - . . | a#4 - g4 - e4 - g4 - | f4 - - - - - . .",
                "g#4 - c5 - f5 - c5 - | c#5 - - a#4 - - . . | g4 - a#4 - c5 - e5 - | g4 - - - . . . .")
            .Part(Bass, .3, 0, chords.Play("1 - - 3 - - 1? -", 2))
            .Part(Pad, .08, 0, chords.Play("1+2+3 - - - - - - -", 3))
            .Part(Brush, .12, .15, ". . c4? . c4 . c4? c4?")
            .Play().Tone(45, 9000).Room(.32, .8);
    });

    /// <summary>An old man who knows more about this road than the map does.</summary>
    public static readonly SoundRecipe Conrad = Song("conrad", "d", () =>
    {
        var chords = new Chords("D A Bm G  D A G A  Bm G D A  G D A D");
        return new Score(beatsPerMinute: 72, stepsPerBeat: 2)
            .Part(String(.25, 3.2), .46, -.15, chords.Play("1 3 4 5 6 5 4 3", 2))
            .Part(Whistle, .11, .2,
                "d4 - a4 - f#4 - - - | c#5 - - - - - . . | . . . . . . . . | . . . . . . d4 e4",
                "f#4 - - - a4 - f#4 - | e4 - - - - - c#4 - | d4 - - - g4 - b4 - | a4 - - - - - . .",
                "b4 - - - d5 - b4 - | b4 - - - g4 - - - | a4 - - - f#4 - d4 - | e4 - - - - - . .",
                "g4 - - - b4 - - - | a4 - - - f#4 - - - | e4 - - - c#4 - - - | d4 - - - - - . .")
            .Part(Bass, .28, 0, chords.Play("1 - - - - - - -", 2))
            .Part(Pad, .1, 0, chords.Play("1+3 - - - - - - -", 3))
            .Play().Tone(45, 9000).Room(.3, .8);
    });

    /// <summary>They are very friendly, and they never blink.</summary>
    public static readonly SoundRecipe Cult = Song("cult", "c", () =>
    {
        var chords = new Chords("Em F Em F  Em F G F  Em F Em F  Am F F Em");
        return new Score(beatsPerMinute: 66, stepsPerBeat: 2)
            .Part(Pad, .2, 0, chords.Play("1+3+4 - - - - - - -", 3))
            .Part(Bell, .14, .25,
                "e5 - - - b4 - - - | c5 - - - - - . . | e5 - - - g5 - - - | f5 - - - - - . .",
                "e5 - - - b4 - - - | c5 - - - a4 - - - | b4 - - - d5 - - - | c5 - - - - - . .")
            .Part(Kalimba, .12, -.3, chords.Play(". 4 . 5 . 6 . 5", 3))
            .Part(Bass, .3, 0, chords.Play("1 - - - - - - -", 2))
            .Part(Kick, .26, 0, "c4 . . . . . . c4?")
            .Play().Tone(40, 9000).Room(.42, 1);
    });

    /// <summary>The highway's own tune, played once when something great has been done.</summary>
    public static readonly SoundRecipe Theme = Song("theme", "g", () =>
    {
        var chords = new Chords("G D Em C  G D C D  G D Em C  C D G G");
        return new Score(beatsPerMinute: 112, stepsPerBeat: 2)
            .Part(String(.45, 1.2), .26, -.35, chords.Play("4+5+6 . 4+5+6? 4+5+6? . 4+5+6? 4+5+6 .", 2))
            .Part((frequency, length) => String(.6, 2)(frequency, length) * 2.2 + Harmonica(frequency, length) * .2, .36, .2,
                "b4 - - a4 g4 - d4 - | f#4 - - a4 - - - - | g4 - - f#4 e4 - b4 - | c5 - - - b4 - a4 -",
                "b4 - - a4 g4 - d4 - | f#4 - a4 - d5 - - - | e5 - - d5 c5 - g4 - | a4 - - - - - . .",
                "d5 - - c5 b4 - g4 - | a4 - - d5 - - - - | b4 - - a4 g4 - e4 - | g4 - - - c5 - - -",
                "e5 - - d5 c5 - e5 - | d5 - c5 - a4 - f#4 - | g4 - - - - - - - | . . . . . . . .")
            .Part(Vibraphone, .12, .35, chords.Play("4 - - - 5 - - -", 3))
            .Part(Bass, .3, 0, chords.Play("1 - . 1 3 - . 3?", 2))
            .Part(Kick, .26, 0, "c4 . . . c4 . c4? .")
            .Part(Brush, .17, .1, ". . c4 . . . c4 .")
            .Part(Shaker, .07, -.35, "c4 c4? c4? c4?")
            .Play().Tone(45, 9000).Room(.2, .6);
    });
}
