using static Game.Tests.OwnBackend;

namespace Features.Tests;

/// <summary>A player with two machines, one of which was offline while he played on it. Each has a store with receipts of its own.</summary>
public sealed class TwoGamesTests : IDisposable
{
    const int GemsOnTheRoad = 700, WithFirstProduct = 2 * TestShop.InProduct;

    readonly OwnBackend _backend = new(isHosted: true);
    readonly Machine _home = new(), _road = new();

    public void Dispose() => _backend.Dispose();

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void He_chooses_one_and_has_in_it_what_he_paid_for(int choice, bool hasRoad)
    {
        Visit(_home, _ => { });
        Visit(_road, player => Gems(player).Add(GemsOnTheRoad));
        _backend.IsAway = true;
        Visit(_home, Buy);
        _backend.IsAway = false;

        using var player = Open(_home);
        Choose(player, choice);
        AssertPaid(player, hasRoad);
        Assert.Null(player.Open<CloudSelectPopup>());
    }

    /// <summary>The businesses went on earning in the open game.</summary>
    [Fact]
    public void A_game_that_was_only_left_open_gives_way_when_he_comes_back_to_it()
    {
        Visit(_home, _ => { });
        using var player = Open(_home);
        PlayElsewhere(player);
        Assert.Equal((0, null), (Gems(player).CurrentAmount, player.Open<CloudSelectPopup>()));

        player.Tap(player.Ui.Canvas.Node);
        PlayUntil(player.Game, () => player.Game.Level is not null && Gems(player).CurrentAmount == GemsOnTheRoad);
    }

    [Fact]
    public void A_game_that_has_to_be_updated_gives_way_only_after_that()
    {
        Visit(_home, _ => { });
        using var player = Open(_home);
        PlayElsewhere(player);
        var run = player.Game.Root!;
        run.Get<ForceUpdateHandler>().ShowUpdateRequiredAsync(LiveOps.ApplicationUpdateType.AppDowngrade, WaitForClient(player.Game).ForceUpdate).Detach();
        player.Tap(player.Ui.Canvas.Node);
        Play(player.Game, 30);
        Assert.False(run.HasEnded);
    }

    [Fact]
    public void What_he_plays_before_the_connection_comes_is_not_replaced_unasked()
    {
        Visit(_home, _ => { });
        Visit(_road, player => Gems(player).Add(GemsOnTheRoad));
        _backend.IsAway = true;
        using var player = Open(_home);
        player.Tap(player.Ui.Canvas.Node);
        player.Business(0).Upgrade();
        Play(player.Game, 60);
        _backend.IsAway = false;
        WaitForClient(player.Game);
        Play(player.Game, 30);
        Assert.NotNull(player.Open<CloudSelectPopup>());
    }

    [Fact]
    public void What_he_paid_for_comes_again_where_he_paid_though_the_other_game_goes_on()
    {
        Visit(_home, _ => { });
        Visit(_road, player =>
        {
            Gems(player).Add(GemsOnTheRoad);
            Buy(player);
        });
        _backend.IsAway = true;
        Visit(_home, player =>
        {
            player.Tap(player.Ui.Canvas.Node);
            player.Business(0).Upgrade();
        });
        _backend.IsAway = false;
        Visit(_home, player => Choose(player, 0));

        for (var start = 0; start < 2; start++)
        {
            using var player = Open(_road);
            player.Game.EnterLevel();
            Play(player.Game, 90);
            AssertPaid(player, hasRoad: false);
            player.Game.Quit();
        }
    }

    /// <summary>He has started the game without the address of his backend, or while that was closed.</summary>
    [Fact]
    public void What_he_has_played_with_another_backend_is_not_replaced_unasked()
    {
        Visit(_home, _ => { });
        Visit(_road, _ => { });
        using (var other = new OwnBackend())
            Visit(_road, player => Gems(player).Add(GemsOnTheRoad), other);
        Visit(_home, player => Gems(player).Add(1));

        using var player = Open(_road);
        PlayUntil(player.Game, () => player.Open<CloudSelectPopup>() is not null);
        Assert.Equal(GemsOnTheRoad, Gems(player).CurrentAmount);
    }

    [Fact]
    public void One_that_does_not_open_here_comes_only_once_unasked()
    {
        Visit(_home, Buy);
        Visit(_road, player => Gems(player).Add(GemsOnTheRoad));
        var curse = new Curse(GemsOnTheRoad + WithFirstProduct);
        _backend.IsAway = true;
        using (var player = _backend.Open(_home.Save, _home, curse))
        {
            _backend.IsAway = false;
            curse.Strike(player, new InvalidOperationException("nobody can have so much"), times: 3);
            // First he reads why he has his own again, and then he may choose.
            Play(player.Game, 30);
            Assert.Null(player.Open<CloudSelectPopup>());
            player.HearTheNews();
            // And he needn't: he can go on here without giving up the other.
            PlayUntil(player.Game, () => player.Open<CloudSelectPopup>() is not null);
            player.Game.Play(1);
            player.Close<CloudSelectPopup>();
            Play(player.Game, 90);
            Assert.False(player.Game.Root!.Get<OtherMachines>().MustChoose);
            player.Game.Quit();
        }
        Visit(_road, player => AssertPaid(player, hasRoad: true));
        using var again = Open(_home);
        Choose(again, 0);
        AssertPaid(again, hasRoad: false);
        Assert.False(again.Game.Root!.Get<OtherMachines>().CanChooseLater);
    }

    /// <summary>A new place shows no button before its sign, and the sign comes after the question.</summary>
    [Fact]
    public void He_is_asked_at_once_where_he_can_do_nothing_else_however_busy_his_hand_is()
    {
        Visit(_home, _ => { });
        Visit(_road, player => Gems(player).Add(GemsOnTheRoad));
        _backend.IsAway = true;
        Visit(_home, Buy);
        _backend.IsAway = false;

        using var player = Open(_home);
        WaitForClient(player.Game);
        ((Hand)player.Game.Runtime.Input.Source!).Press(new(5, 400));
        player.Get<LevelUpPresenter>().LoadNewLevel(1, StateName.Nevada);
        PlayUntil(player.Game, () => player.Game.Level is not null && player.Ui.GetWindow<GameScreen>().IsHidden && player.Open<CloudSelectPopup>() is not null);
    }

    /// <summary>Meanwhile, the player's game stays open.</summary>
    void PlayElsewhere(Newcomer player)
    {
        WaitForClient(player.Game);
        player.Game.EnterLevel();
        // Each game of the process has a thread of its own.
        var thread = new Thread(() => Visit(_road, elsewhere => Gems(elsewhere).Add(GemsOnTheRoad)));
        thread.Start();
        thread.Join();
        player.Level.SetMoney(new(5000));
        Play(player.Game, 120);
    }

    static void Buy(Newcomer player)
    {
        player.Tap(player.Ui.Canvas.Node);
        player.Get<MIAPManager>().BuyProductAsync(TestShop.Gems100).Detach();
        player.Game.Play(1);
        TestShop.Answer(LiveOps.TestCard.Good);
        Play(player.Game, 5);
    }

    static void Choose(Newcomer player, int choice)
    {
        PlayUntil(player.Game, () => player.Open<CloudSelectPopup>() is not null);
        player.Game.Play(1);
        player.Tap(player.Open<CloudSelectPopup>()!.Node.All<KitButton>().Where(button => button.Node.All<Label>().Any(label => label.Text == "THIS ONE")).ElementAt(choice).Node);
        player.Game.Play(2);
        player.Game.EnterLevel();
        Play(player.Game, 90);
    }

    static void AssertPaid(Newcomer player, bool hasRoad)
    {
        Assert.Equal((hasRoad ? GemsOnTheRoad : 0) + WithFirstProduct, Gems(player).CurrentAmount);
        Assert.Empty(player.Get<TestStore>().Unconfirmed);
    }

    void Visit(Machine machine, Action<Newcomer> play, OwnBackend? backend = null)
    {
        using var player = Open(machine, backend);
        if (!_backend.IsAway)
            WaitForClient(player.Game);
        player.Game.EnterLevel();
        if (!player.Business(0).Building.IsOpen)
            player.Business(0).Unlock();
        Play(player.Game, 20);
        play(player);
        player.Game.Quit();
    }

    Newcomer Open(Machine machine, OwnBackend? backend = null) => (backend ?? _backend).Open(machine.Save, machine);

    static BalanceProvider Gems(Newcomer player) => player.Game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem);

    sealed class Machine : IGameModule
    {
        readonly MemoryStore _books = new();

        public MemoryStore Save { get; } = new();

        public void Root(ScopeBuilder services) => services.Single(_ => new TestStore(Runtime.Current.Clock, _books));
    }
}
