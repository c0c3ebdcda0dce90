using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>Tokens that were bought for money are kept, whether the event is on or not.</summary>
public sealed class BoughtTokensTests
{
    /// <summary>The player has 60 tokens from a pack when a run ends, and buys another pack between two runs.</summary>
    [Theory]
    [InlineData("Gold Rush", RewardId.CurrencyDrill)]
    [InlineData("Boardgame", RewardId.Fuel)]
    [InlineData("Card Madness", RewardId.CurrencyCardMadnessToken)]
    [InlineData("Davadur Eredided", RewardId.CurrencyShovel)]
    public void Bought_tokens_wait_for_the_next_run_as_far_as_they_were_not_used(string kind, RewardId tokens)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        var live = player.Begin(kind);
        var purse = player.Get<GameStats>().Get(tokens);
        var first = purse.CurrentAmount;
        purse.Add(30);
        Buy(60);
        purse.Spend(first + 30 + 13);
        purse.Add(5);
        player.Pass(TimeSpan.FromSeconds(live.SecondsLeft.CurrentValue));
        Play(player.Game, 3);
        Buy(100);

        player.Begin(kind);
        Assert.Equal(first + 47 + 100, purse.CurrentAmount);
        player.Reload();
        live = player.Begin(kind);
        player.Pass(TimeSpan.FromSeconds(live.SecondsLeft.CurrentValue));
        Play(player.Game, 3);
        player.Begin(kind);
        Assert.Equal(first + 147, player.Get<GameStats>().Get(tokens).CurrentAmount);

        void Buy(int amount) => player.Get<RewardService>().ApplyRewardImmediate(new Reward(tokens, RewardType.Currency, amount).AsBought());
    }
}
