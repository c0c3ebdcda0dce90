using static Game.Tests.OwnBackend;

namespace Features.Tests;

/// <summary>A player with two machines, of which one was without a line when he played on it.</summary>
public sealed class TwoGamesTests : IDisposable
{
    const int GemsOnTheRoad = 700;

    readonly OwnBackend _backend = new(isHosted: true);
    readonly MemoryStore _home = new(), _road = new(), _account = new();

    public void Dispose() => _backend.Dispose();

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void He_chooses_one_and_has_in_it_what_he_paid_for(int choice, bool hasRoad)
    {
        Visit(_home, _ => { });
        Visit(_road, player => Gems(player).Add(GemsOnTheRoad));
        _backend.IsAway = true;
        Visit(_home, player =>
        {
            player.Get<MIAPManager>().BuyProductAsync(TestShop.Gems100).Detach();
            player.Game.Play(1);
            TestShop.Answer(LiveOps.TestCard.Good);
            Play(player.Game, 5);
        });
        _backend.IsAway = false;

        using var player = Open(_home);
        PlayUntil(player.Game, () => player.Open<CloudSelectPopup>() is not null);
        player.Game.Play(1);
        player.Tap(player.Open<CloudSelectPopup>()!.Node.All<KitButton>().Where(button => button.Node.All<Label>().Any(label => label.Text == "THIS ONE")).ElementAt(choice).Node);
        player.Game.Play(2);
        player.Game.EnterLevel();
        Play(player.Game, 90);

        var gems = Gems(player).CurrentAmount;
        Assert.Equal((hasRoad, true), (gems >= GemsOnTheRoad, gems % GemsOnTheRoad >= TestShop.InProduct));
        Assert.Empty(player.Get<TestStore>().Unconfirmed);
        Assert.Null(player.Open<CloudSelectPopup>());
    }

    void Visit(MemoryStore save, Action<Newcomer> play)
    {
        using var player = Open(save);
        if (!_backend.IsAway)
            WaitForClient(player.Game);
        player.Game.EnterLevel();
        if (!player.Business(0).Building.IsOpen)
            player.Business(0).Unlock();
        Play(player.Game, 20);
        play(player);
        player.Game.Quit();
    }

    Newcomer Open(MemoryStore save) => _backend.Open(save, new Account(_account));

    static BalanceProvider Gems(Newcomer player) => player.Game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem);

    sealed class Account(IKeyValueStore books) : IGameModule
    {
        public void Root(ScopeBuilder services) => services.Single(_ => new TestStore(Runtime.Current.Clock, books));
    }
}
