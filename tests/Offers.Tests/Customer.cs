using LiveOps;

namespace Offers.Tests;

/// <summary>Somebody with an account at the store. It outlives the game, and its save.</summary>
sealed class Customer(IKeyValueStore? account = null) : IGameModule
{
    readonly IKeyValueStore _account = account ?? new MemoryStore();

    public void Root(ScopeBuilder services) => services.Single(_ => new TestStore(Runtime.Current.Clock, _account));

    /// <summary>Plays on a machine of his.</summary>
    public Newcomer Open(IKeyValueStore? save = null) => new(save, this);

    /// <summary>Taps the price, and pays with one of the cards or not at all.</summary>
    public static void Buy(Newcomer player, PurchaseButton button, TestCard? card = TestCard.Good)
    {
        player.Tap(button);
        TestShop.Answer(card);
        player.Game.Play(2);
    }

    public static int Get(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;
}
