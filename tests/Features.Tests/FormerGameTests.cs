using static Game.Tests.OwnBackend;

namespace Features.Tests;

/// <summary>A game moves in from another machine, and may be one that can't open a level here.</summary>
public sealed class FormerGameTests : IDisposable
{
    const int Mine = 5, Theirs = 600;

    readonly OwnBackend _backend = new(isHosted: true);
    readonly MemoryStore _save = Newcomer.SaveOn(1);
    readonly Curse _curse = new();

    public void Dispose() => _backend.Dispose();

    [Fact]
    public void Whoever_gets_one_that_fails_goes_on_with_his_own()
    {
        var me = $"{Guid.NewGuid()}";
        _save.SetString(PrefKeys.Guid, me);
        using var player = MoveIn();
        _curse.IsOn = true;
        PlayUntil(player.Game, () => player.Game.Runtime.Scenes.Lasting.All<FailurePopup>().Any());
        Assert.NotEqual(me, _save.GetString(PrefKeys.Guid));
        player.Game.Play(1);
        player.Game.Tap("TRY AGAIN");
        player.Game.EnterLevel();

        Assert.Equal((Mine, 1, me), (Gems(player), player.Get<GameStats>().LevelNumber, _save.GetString(PrefKeys.Guid)));
        Assert.Equal("save_back_title", player.WaitFor<CompensationPopup>().Model.Title);
        player.Tap("GOT IT");
        // His account is still his, and takes what he plays from now on.
        PlayUntil(player.Game, () => player.Game.Root!.Get<LiveOpsService>().IsActive);
        var uploads = _backend.Uploads;
        player.Tap(player.Ui.Canvas.Node);
        player.Business(0).Unlock();
        PlayUntil(player.Game, () => _backend.Uploads > uploads);
        Assert.False(player.Game.Root!.Get<OtherMachines>().MustChoose);
    }

    /// <param name="starts">How many the player breaks off before a level opens.</param>
    [Theory]
    [InlineData(2, Theirs)]
    [InlineData(3, Mine)]
    public void Whoever_is_only_impatient_keeps_the_new_one(int starts, int gems)
    {
        using (MoveIn())
        {
        }
        for (var start = 0; start < starts; start++)
            using (var game = new GameHost(_save, isWatched: false))
                game.Play(.1);
        using (var player = _backend.Open(_save))
            Assert.Equal(gems, Gems(player));
        using var again = _backend.Open(_save);
        Assert.Equal(gems, Gems(again));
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

    sealed class Curse : IGameModule
    {
        public bool IsOn { get; set; }

        public void Gameplay(ScopeBuilder services) => services.Wake(GameplayStep.Income, (GameStats stats) =>
        {
            if (IsOn && stats.Get(RewardId.CurrencyGem).CurrentAmount == Theirs)
                throw new InvalidOperationException("nobody can have so much");
        });
    }
}
