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
    [InlineData("Em", 1, 2, "e2")]
    [InlineData("G", 4, 2, "g3")]
    [InlineData("Bbmaj7", 4, 1, "a2")]
    public void Accompaniments_follow_from_chords(string chord, int number, int octave, string tone) =>
        Assert.Equal(tone, new Chord(chord).Tone(number, octave));

    [Fact]
    public void Each_part_is_as_loud_as_its_role_asks_for()
    {
        // What broadcasters agreed on: a full tone of 997 Hz in one ear is at -3.01.
        var tone = Enumerable.Range(0, 5 * Sound.Rate).Select(i => (float)Math.Sin(Math.Tau * 997 * i / Sound.Rate)).ToArray();
        Assert.Equal(-3.01, Loudness.Of(tone).Whole, .02);

        Assert.Equal(Role.Brush.Level, Alone(Role.Brush, Instruments.Bell), .3);
        Assert.Equal(Role.Pad.Level, Alone(Role.Pad, (frequency, length) => Instruments.Organ(frequency, length) * 9), .3);

        static double Alone(Role role, Instrument instrument)
        {
            var sound = new Score(60).Section("verse", "C F").Part(role, instrument, 0, ("verse", "1 - 3 - 2 . 3 .")).Play().Finish("part");
            float[] Ear(int offset) => [.. Enumerable.Range(0, sound.Frames).Select(i => sound.Samples[2 * i + offset] / (float)short.MaxValue)];
            return Loudness.Of(Ear(0), Ear(1)).Whole;
        }
    }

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
        var sound = new Score(60, 1).Section("verse", "C").Part(Role.Melody, Ring, 0, ("verse", ". . . a4")).Play().Finish("loop");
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
        var recipe = new SoundRecipe("door-bell", -18, () =>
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

    [Fact]
    public void Long_recordings_stay_on_the_disk_and_sound_the_same()
    {
        using var folder = new TempFolder();
        using var game = new Runtime { Host = new DesktopHost(folder.Data) };
        static SoundRecipe Tone(string name, double seconds) =>
            new(name, -18, () => new Take(seconds).Add(0, new Note(seconds, t => Math.Sin(Math.Tau * 440 * t))));
        var library = new SoundLibrary(game, "1");
        var song = library.Get(Tone("song", 30));
        Assert.Equal(30, song.Length, .01);
        Assert.Equal(Heard(Tone("song", 30).Make()), Heard(song));
        for (var i = 0; i < 12; i++)
            library.Get(Tone($"effect {i}", 6));
        Assert.InRange(library.Size, 1, 10_000_000);

        static float[] Heard(Sound sound)
        {
            var (voice, samples) = (new Voice(sound, loops: true, 1, 0, 1.3f), new float[2048]);
            voice.Skip(29);
            for (var i = 0; i < 30; i++)
                voice.Mix(samples, loudness: 1);
            return samples;
        }
    }
}
