namespace Engine.Tests;

public sealed class SynthTests
{
    [Theory]
    [InlineData("a4", 440)]
    [InlineData("f#3", 184.997)]
    [InlineData("bb2", 116.541)]
    public void Strings_are_in_tune(string name, double expected)
    {
        var frequency = Score.Frequency(name);
        Assert.Equal(expected, frequency, .001);
        var sound = new Take(2).Add(0, Instruments.String(ring: 5)(frequency, 2)).Finish(name);
        var best = Enumerable.Range(-20, 41).MaxBy(cents => Strength(sound, frequency * Math.Pow(2, cents / 1200d)));
        Assert.InRange(best, -4, 4);
    }

    [Theory]
    [InlineData("Em G", "1 3 4 . 2", 2, "e2 b2 e3 . g2 | g2 d3 g3 . b2")]
    [InlineData("Bbmaj7", "1 - 2+3+4? 5!", 1, "a#1 - d2+f2+a2? a#2!")]
    public void Accompaniments_follow_from_chords(string chords, string figure, int octave, string played) =>
        Assert.Equal(played, new Chords(chords).Play(figure, octave));

    /// <summary>How much of a frequency there is in the second half of the sound.</summary>
    static double Strength(Sound sound, double frequency)
    {
        var (real, imaginary) = (0d, 0d);
        for (var i = sound.Frames / 4; i < sound.Frames * 3 / 4; i++)
        {
            var (sin, cos) = Math.SinCos(Math.Tau * frequency * i / Sound.Rate);
            real += sound.Samples[2 * i] * cos;
            imaginary += sound.Samples[2 * i] * sin;
        }
        return real * real + imaginary * imaginary;
    }

    [Fact]
    public void What_rings_beyond_the_end_of_a_loop_is_heard_at_its_start()
    {
        Note Ring(double frequency, double length) => new(length + .5, t => Math.Sin(Math.Tau * frequency * t));
        var sound = new Score(60, 1).Part(Ring, 1, 0, ". . . a4").Play().Finish("loop");
        Assert.Equal(4, sound.Length);
        Assert.True(Loudest(0, .4) > 20000);
        Assert.Equal(0, Loudest(.6, 2.9));

        int Loudest(double from, double to) =>
            sound.Samples[(int)(from * Sound.Rate * 2)..(int)(to * Sound.Rate * 2)].Max(sample => Math.Abs((int)sample));
    }

    [Fact]
    public void A_library_makes_each_sound_once()
    {
        using var folder = new TempFolder();
        using var game = new Runtime { Host = new DesktopHost(folder.Data) };
        var made = 0;
        var recipe = new SoundRecipe("door-bell", .5, () =>
        {
            made++;
            return new Take(.1).Add(0, Instruments.Bell(500, 0));
        });
        var library = new SoundLibrary(game, "1");
        Assert.Same(library.Get(recipe), library.Get(recipe));
        Assert.Equal(library.Get(recipe).Samples, new SoundLibrary(game, "1").Get(recipe).Samples);
        Assert.Equal(1, made);
        new SoundLibrary(game, "2").Get(recipe);
        Assert.Equal(2, made);
        Assert.Equal(["door-bell-2.wav"], game.Host.Cache!.List());
        using (new FileStream(Path.Combine(game.Host.Cache.Path, "door-bell-2.wav"), FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.NotEmpty(new SoundLibrary(game, "2").Get(recipe).Samples);

        // Neither a stranger in the folder nor a file that can't be written silences the game.
        game.Host.Cache.WriteText("Thumbs.db", "");
        game.Host.Cache.Folder("door-bell-3.wav");
        Assert.NotEmpty(new SoundLibrary(game, "3").Get(recipe).Samples);
    }
}
