using static Engine.Instruments;

namespace Art;

partial class Songs
{
    /// <summary>The great pump nods, and everybody nods with it. It remembers a small one in Nevada, and the highway's own tune.</summary>
    public static readonly SoundRecipe BringTheHat = Song("bring-the-hat", "g", () =>
    {
        const string tune = """
            c4 - g4 - e4 - . . | b4 - - - - - g4 - | a4 - - - f#4 - d4 - | e4 - - - - - . .
            c4 - g4 - e4 - . . | b4 - - - - - d5 - | c5 - - - a4 - e4 - | f#4 - - - d#4 - - -
            """;
        const string betsy = """
            b4 - - - a4 - g4 - | b4 - - - d5 - b4 - | a4 - - - f#4 - - - | e4 - - - - - . .
            g4 - - - e4 - g4 - | b4 - - - - - a4 g4 | f#4 - - - a4 - - - | b4 - - - d#4 - - -
            """;
        const string great = "C Em D Em  C Em Am B7", small = "Em G D A  C G D B7", band = "great greater again all";
        var iron = Struck((1, .5, .4), (1.5, .3, .3), (2.76, .14, .16));
        return new Score(beatsPerMinute: 96)
            .Section("nod", "Em C Em B7").Section("great", great).Section("small", small).Section("greater", great).Section("road", "G D Em C")
            .Section("again", small).Section("all", great)
            .Part(Role.Melody, String(.75, 3), .1, ("great", tune))
            .Part(Role.Melody, String(.5, 2.2), .3, ("small", betsy))
            .Part(Role.Melody, Whistle, -.2, ("greater all", tune))
            .Part(Role.Melody, Harmonica, .1, ("again", betsy), ("road", "b4 - - a4 g4 - d4 - | f#4 - - a4 - - - - | . . . . . . . . | . . . . . . . ."))
            .Part(Role.Answer, String(.75, 3), .2, ("all", tune))
            .Part(Role.Chords.In(2), String(.35, .5), -.3, ("nod " + band, "1 . 1? 3 . 1? 4 3?"), ("small road", "1 3 4 5 6 5 4 3"))
            .Part(Role.Bass, Bass, 0, (band, "1 1? 1? 1 1? 1? 3 1?"), ("small", "1 - - - - - 3 -"))
            .Part(Role.Pad, Pad, 0, ("nod small road " + band, "1+3 - - - - - - -"))
            .Part(Role.Brush.In(3), iron, .35, ("nod " + band, ". . . . 1 . . ."))
            .Drum(Role.Kick, Kick, 0, "nod " + band, "c4 . . . . . c4? .", "c4 . . c4 . . c4 c4")
            .Drum(Role.Brush, Brush, .1, band, ". . . . c4 . . c4?", ". . . . c4 c4? c4 c4")
            .Part(Role.Shaker, Shaker, -.4, (band, "c4? c4 c4? c4"))
            .Place(Wind)
            .Play().Tone(44, 9000).Room(.26, .85);
    });
}
