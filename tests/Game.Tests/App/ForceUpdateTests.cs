using LiveOps;

namespace Game.Tests;

public sealed class ForceUpdateTests : IDisposable
{
    readonly OwnBackend _backend = new();

    public void Dispose() => _backend.Dispose();

    [Fact]
    public void A_locked_game_saves_nothing_loads_nothing_and_offers_our_support()
    {
        using var player = _backend.Open();
        var game = player.Game;
        var service = OwnBackend.WaitForClient(game).ForceUpdate;
        var (level, gems) = (game.Level, Gems(game).CurrentAmount);
        game.Root!.Get<ForceUpdateHandler>().ShowUpdateRequiredAsync(ApplicationUpdateType.GameLock, service).Detach();
        Gems(game).Add(50);
        game.Root.Get<MSceneLoader>().LoadNextCoreLevel();
        game.Play(5);
        Assert.Same(level, game.Level);
        game.Tap("SUPPORT");
        Assert.Contains($"{PrefsManager.UserId}", game.Runtime.Host.Clipboard);

        game.Restart();
        game.EnterLevel();
        Assert.Equal(gems, Gems(game).CurrentAmount);
        Assert.Empty(game.Runtime.Scenes.All<NoticeScreen>());
    }

    [Fact]
    public void A_forced_profile_takes_the_place_of_the_save_once_the_backend_has_been_told()
    {
        using var player = _backend.Open();
        var (game, run) = (player.Game, player.Game.Root!);
        var service = OwnBackend.WaitForClient(game).ForceUpdate;
        var (gems, profile) = (Gems(game).CurrentAmount, run.Get<PrefComposer>().MakeProfile());
        Gems(game).Add(50);
        run.Get<ForceUpdateHandler>().ShowProfileUpdateAsync(profile, service).Detach();
        game.Play(1);

        _backend.IsAway = true;
        game.Tap("RESTART");
        OwnBackend.PlayUntil(game, () => game.Runtime.Scenes.Lasting.All<Label>().Any(label => label.Text == "profile_offline".Localized()));
        _backend.IsAway = false;
        game.Tap("RESTART");
        OwnBackend.PlayUntil(game, () => run.HasEnded);
        game.EnterLevel();
        Assert.Equal(gems, Gems(game).CurrentAmount);
    }

    static BalanceProvider Gems(GameHost game) => game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem);
}
