using Engine;

namespace Game.Tests;

public sealed class AudioTests
{
    [Fact]
    public void Every_moment_has_a_sound() => Assert.All(Enum.GetValues<AudioEvent>(), type => Assert.NotNull(Effects.Of(type)));

    [Fact]
    public void What_the_player_has_silenced_stays_silent()
    {
        using var game = new GameHost(new MemoryStore(), isWatched: false);
        game.EnterLevel();
        game.Root!.Get<MAudio>().SetSoundEnabled(false);
        game.Root!.Get<MBackMusic>().SetMusicEnabled(false);
        game.Restart();
        game.EnterLevel();

        Assert.True(game.Runtime.Audio.IsMuted);
        Assert.True(game.Runtime.Scenes.Lasting.Find("music")!.Require<Music>().Mute);
    }
}
