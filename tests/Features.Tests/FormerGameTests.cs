using static Game.Tests.OwnBackend;

namespace Features.Tests;

/// <summary>A game moves in from another machine, and may be one that can't open a level here.</summary>
public sealed class FormerGameTests : IDisposable
{
    const int Mine = 5, Theirs = 600;

    readonly OwnBackend _backend = new(isHosted: true);
    readonly MemoryStore _save = Newcomer.SaveOn(1);
    readonly Curse _curse = new(Theirs);

    public void Dispose() => _backend.Dispose();

    [Fact]
    public void Whoever_gets_one_that_fails_goes_on_with_his_own()
    {
        var me = $"{Guid.NewGuid()}";
        _save.SetString(PrefKeys.Guid, me);
        using var player = MoveIn();
        _curse.Strike(player, new InvalidOperationException("nobody can have so much"), times: 3);

        Assert.Equal((Mine, 1, me), (Gems(player), player.Get<GameStats>().LevelNumber, _save.GetString(PrefKeys.Guid)));
        Assert.Equal("save_back_title", player.WaitFor<CompensationPopup>().Model.Title);
        player.HearTheNews();
        Assert.False(_save.GetBool(PrefKeys.IsFormerGameBack));
        // His account is still his, and takes what he plays from now on.
        PlayUntil(player.Game, () => player.Game.Root!.Get<LiveOpsService>().IsActive);
        var uploads = _backend.Uploads;
        player.Tap(player.Ui.Canvas.Node);
        player.Business(0).Unlock();
        PlayUntil(player.Game, () => _backend.Uploads > uploads);
        Assert.False(player.Game.Root!.Get<OtherMachines>().MustChoose);
    }

    [Fact]
    public void Whoever_has_a_full_disk_keeps_the_new_one()
    {
        using var player = MoveIn();
        _curse.Strike(player, new IOException("no space left"), times: 4);
        Assert.Equal(Theirs, Gems(player));
    }

    [Fact]
    public void Whoever_breaks_off_its_starts_keeps_the_new_one()
    {
        using (MoveIn())
        {
        }
        for (var start = 0; start < 4; start++)
            using (var game = new GameHost(_save, isWatched: false))
                game.Play(.1);
        using var player = _backend.Open(_save);
        Assert.Equal(Theirs, Gems(player));
    }

    /// <summary>His own game has come back from the backend within the game, in place of one in which nothing was built.</summary>
    [Fact]
    public void Whoever_had_lost_his_save_never_loses_what_has_come_back()
    {
        using var backend = new OwnBackend();
        using (var before = backend.Open())
        {
            WaitForClient(before.Game);
            before.Business(0).Unlock();
            before.Game.Play(1);
            before.Get<GameStats>().Get(RewardId.CurrencyGem).Add(Theirs);
            before.Game.Quit();
        }
        backend.IsAway = true;
        using var player = backend.Open(null, _curse);
        backend.IsAway = false;
        _curse.Strike(player, new InvalidOperationException("this version has a fault"), times: 4);
        Assert.Equal(Theirs, Gems(player));
    }

    /// <summary>The new game is on the disk, and about to start.</summary>
    Newcomer MoveIn()
    {
        string code;
        using (var stranger = _backend.Open(Newcomer.SaveOn(2)))
        {
            stranger.Get<GameStats>().Get(RewardId.CurrencyGem).Add(Theirs);
            code = Wait(stranger, machines => machines.PackAsync())!;
        }
        var player = _backend.Open(_save, _curse);
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(Mine);
        var theirs = Wait(player, machines => machines.FindAsync(code))!;
        Assert.True(Wait(player, machines => machines.MoveInAsync(theirs)));
        return player;
    }

    static T Wait<T>(Newcomer player, Func<OtherMachines, Task<T>> ask)
    {
        PlayUntil(player.Game, () => player.Game.Root!.Get<LiveOpsService>().IsActive);
        var answer = ask(player.Game.Root!.Get<OtherMachines>());
        PlayUntil(player.Game, () => answer.IsCompleted);
        return answer.Result;
    }

    static int Gems(Newcomer player) => player.Game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}

/// <summary>Keeps a game with this many gems from opening a level.</summary>
sealed class Curse(int gems) : IGameModule
{
    Exception _reason = new();
    int _times;

    /// <summary>Each time, the player tries again.</summary>
    public void Strike(Newcomer player, Exception reason, int times)
    {
        for ((_reason, _times) = (reason, times); times > 0; times--)
        {
            PlayUntil(player.Game, () => player.Game.Runtime.Scenes.Lasting.All<FailurePopup>().Any());
            player.Game.Play(1);
            player.Game.Tap("TRY AGAIN");
            player.Game.Play(1);
        }
        player.Game.EnterLevel();
    }

    public void Gameplay(ScopeBuilder services) => services.Wake(GameplayStep.Income, async (GameStats stats, CancellationToken token) =>
    {
        if (stats.Get(RewardId.CurrencyGem).CurrentAmount != gems || _times-- <= 0)
            return;
        // A slow machine, on which the game could be sent before it fails.
        await Wait.RealSeconds(10, token);
        throw _reason;
    });
}
