using LiveOps;

namespace Offers.Tests;

/// <summary>A player with an account at the store, which outlives the game and its save.</summary>
sealed class Customer(IKeyValueStore? account = null) : IGameModule
{
    readonly IKeyValueStore _account = account ?? new MemoryStore();

    public void Root(ScopeBuilder services) => services.Single(_ => new TestStore(Runtime.Current.Clock, _account));

    /// <summary>Starts the game on one of his machines.</summary>
    public Newcomer Open(IKeyValueStore? save = null) => new(save, this);

    /// <summary>Taps the price, and pays with a card, or cancels.</summary>
    public static void Buy(Newcomer player, PurchaseButton button, TestCard? card = TestCard.Good)
    {
        player.Tap(button);
        TestShop.Answer(card);
        player.Game.Play(2);
    }

    /// <summary>Opens the level's first business, with a worker: now it earns money.</summary>
    public static void Earn(GameHost game)
    {
        var (station, level) = (game.Level!.Get<ILevelFacts>().Stations[0], game.Level.Get<MLevelStats>().Stats);
        level.SetStationLevel(station, 1);
        level.AddEmployee(station, 0);
        level.AddVisitors(1);
    }

    public static int Get(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;
}
