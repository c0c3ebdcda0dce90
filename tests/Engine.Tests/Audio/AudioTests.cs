namespace Engine.Tests;

public sealed class AudioTests : IDisposable
{
    readonly Runtime _game = new();
    readonly AudioSource _source = new();

    public AudioTests() => _game.Scenes.Active.Add(new("radio") { _source });

    public void Dispose() => _game.Dispose();

    /// <summary>A sound that is the same all the time, so that its volume can be read from the mix.</summary>
    static Sound Steady(double seconds, string name = "steady") =>
        new(name, [.. Enumerable.Repeat((short)8192, (int)(seconds * Sound.Rate) * 2)]);

    float[] Mix(double seconds)
    {
        var samples = new float[(int)(seconds * Sound.Rate) * 2];
        _game.Audio.Mix(samples);
        return samples;
    }

    [Fact]
    public void Sounds_last_as_long_without_a_device_as_with_one()
    {
        _source.Clip = Steady(1);
        _source.Play();
        _game.Step(.9);
        Assert.True(_source.IsPlaying);
        _game.Step(.2);
        Assert.False(_source.IsPlaying);

        _source.Loop = true;
        _source.Play();
        _game.Step(5);
        Assert.True(_source.IsPlaying);
        _source.Node.ActiveSelf = false;
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Sounds_pass_while_headphones_are_unplugged()
    {
        _game.Audio.IsHeard = true;
        _source.PlayOnce(Steady(1));
        Mix(.1);
        _game.Play(.4);
        Assert.NotEqual(0, Mix(.1)[0]);
        _game.Play(2);
        Assert.Equal(0, Mix(.1)[0]);
    }

    [Fact]
    public void Sounds_add_up_and_change_without_clicks()
    {
        _source.Clip = Steady(9);
        _source.Play();
        _source.PlayOnce(Steady(9), .5f);
        Assert.Equal(.375f, Mix(.1)[^1], 1e-3);
        _source.Volume = 0;
        var fading = Mix(.1);
        Assert.Equal(0, fading[^1]);
        for (var i = 2; i < fading.Length; i++)
            Assert.InRange(fading[i - 2] - fading[i], 0, .01f);
        _source.Volume = 1;
        _source.Mute = true;
        Assert.Equal(0, Mix(.1)[^1]);
    }

    [Fact]
    public void A_sound_begins_as_loud_as_the_player_likes_it()
    {
        _game.Audio.SoundVolume = 0;
        _source.PlayOnce(Steady(1));
        Assert.Equal(0, Mix(.1).Max());
    }

    [Fact]
    public void The_coins_of_a_reward_climb_although_tills_ring_in_between()
    {
        var sounds = new SoundLibrary(_game, "test");
        var coin = new SoundRecipe("coin", 0, () => new(1)) { Wanders = 3 };
        float[] row = [.. Enumerable.Range(0, 6).Select(step => (sounds.PitchOf(coin), Own: sounds.PitchOf(coin, step)).Own)];
        Assert.Equal(row.Distinct().Order(), row);
    }

    [Fact]
    public void The_world_is_heard_from_the_listener_and_silent_while_anybody_locks_it()
    {
        (_source.IsInWorld, _source.Clip, _source.Loop) = (true, Steady(1), true);
        _game.Audio.Listener = _game.Scenes.Active.Add(new("ear")).Transform;
        _source.Transform.Position = new(10, 0, 0);
        _source.Play();
        var near = Mix(.1);
        Assert.True(near[^1] > 2 * near[^2]);

        _game.Audio.LockWorld("shop");
        _game.Audio.LockWorld("story");
        _game.Audio.UnlockWorld("shop");
        _game.Step();
        Assert.Equal(0, Mix(.1)[^1]);
        _game.Audio.UnlockWorld("story");
        _game.Step();
        Assert.Equal(near[^1], Mix(.1)[^1], 1e-3);
        _source.Transform.Position = new(100, 0, 0);
        _game.Step();
        Assert.Equal(0, Mix(.1)[^1]);
    }

    [Fact]
    public void A_theme_takes_over_and_gives_back()
    {
        var music = _game.Scenes.Active.Add(new("music")).Add<Music>();
        var sources = music.Node.All<AudioSource>().ToArray();
        string Playing() => string.Join(' ', sources.Where(source => source.IsPlaying).Select(source => $"{source.Clip}:{source.Volume:F1}"));

        music.Play(Steady(60, "road"));
        _game.Play(1.1);
        Assert.Equal("road:0.5", Playing());
        music.PlayTheme(Steady(3, "story"), loops: false);
        _game.Play(.5);
        Assert.Matches("road:0.[23]", Playing());
        _game.Play(2);
        Assert.Equal("story:0.5", Playing());
        _game.Play(3.5);
        Assert.Equal("road:0.5", Playing());
        _game.Audio.SoundVolume = 0;
        _source.PlayOnce(Steady(9));
        Assert.Equal(.125f, Mix(.1)[^1], 1e-3);
        music.Play(Steady(60, "coast"));
        _game.Play(2.1);
        Assert.Equal("coast:0.5", Playing());
    }
}
