namespace Game.Tests;

public sealed class AudioTests
{
    [Fact]
    public void Every_moment_has_a_sound() => Assert.All(Enum.GetValues<AudioEvent>(), type => Assert.NotNull(Effects.Of(type)));

    [Theory]
    [InlineData(0, .4f)]
    [InlineData(.4f, 0)]
    public void Sounds_and_music_stay_as_loud_as_the_player_likes_them(float sounds, float music)
    {
        using var game = new GameHost(new MemoryStore(), isWatched: false);
        game.EnterLevel();
        game.Root!.Get<MAudio>().Volume = sounds;
        game.Root!.Get<MBackMusic>().Volume = music;
        game.Restart();
        game.EnterLevel();

        Assert.Equal((sounds, music), (game.Runtime.Audio.SoundVolume, game.Runtime.Audio.MusicVolume));
    }
}
