using LiveOps;

namespace Stories.Tests;

public sealed class EvidencePassTests : IGameModule
{
    readonly MemoryStore _account = new();

    /// <summary>The store keeps its books outside of the game, and so remembers them after a restart.</summary>
    void IGameModule.Root(ScopeBuilder services) => services.Single(_ => new TestStore(Runtime.Current.Clock, _account));

    /// <summary>The level on which the player is when the payment is confirmed.</summary>
    [Theory]
    [InlineData(TestCard.Good, 2, 405, true)]
    [InlineData(TestCard.Empty, 2, 0, false)]
    [InlineData(TestCard.Slow, 2, 405, true)]
    [InlineData(TestCard.Slow, 5, 405, true)]
    [InlineData(TestCard.Slow, 6, 1155, false)]
    [InlineData(TestCard.Slow, 20, 1155, false)]
    public void Secret_drawers_pay_at_once_for_what_was_found_and_in_full_when_their_state_is_over(TestCard card, int level, int gems, bool isOpen)
    {
        var save = EvidenceTests.SaveOf(level: 2, found: 3);
        // The player has had all purchase bonuses, so that nothing comes on top.
        save.SetInt("PurchaseBonusesGiven", 2);
        using (var player = new Newcomer(save, this))
        {
            player.Get<EvidenceButton>().Board.ContinueOpen();
            player.Game.Play(3);
            player.Tap("REWARDS");
            player.Game.Play(1);
            player.Tap(player.Open<ClueCabinet>()!.Price.Button);
            TestShop.Answer(card);
            player.Game.Play(2);
        }
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, (int)Campaign.State(level));

        using var later = new Newcomer(save, this);
        later.Pass(TimeSpan.FromMinutes(3));
        later.Game.Play(3);

        var evidence = later.Get<Evidence>();
        Assert.Equal((gems, isOpen), (later.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount, evidence.HasPass));
        Assert.DoesNotContain(evidence.Ready, drawer => drawer.IsSecret);
        if (!isOpen)
            return;
        PrefsManager.SetBool(PrefKeys.AgentsTutorialEnded, true);
        Assert.Equal([new(3, IsSecret: true)], evidence.Ready.Where(drawer => drawer.IsSecret));
    }
}
