using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The card table, from the first deck to the end of the event.</summary>
public sealed class CardMadnessTests
{
    static readonly RewardId[] Purse = [RewardId.CurrencyGem, RewardId.CurrencyBourbon, RewardId.CurrencyHammer, RewardId.CurrencyChargingCell, RewardId.CurrencyCardMadnessToken];

    /// <summary>He loses the game at each of its waits: after paying, after a card, a bomb, with and without a shield, and before he has decided about another chance.</summary>
    [Fact]
    public void Whatever_was_decided_holds_when_the_game_is_killed_before_it_was_shown()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var seen = new HashSet<string>();
        for (var step = 0; step < 90; step++)
        {
            player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken).SetAtLeast(10);
            if (step % 13 == 5)
                player.Get<RewardService>().ApplyRewardImmediate(step % 2 == 0 ? CardRescue.Shield : CardRescue.Chance);
            var (cards, before, purse) = (Cards(player), Describe(Cards(player)), Count(player));
            var (bank, wasLost, wasStarted) = (cards.Bank.ToList(), cards.IsLost, cards.IsStarted);
            Patience.Until(() => player.Get<CardMadnessGame>().IsIdle, () =>
            {
                // A card that he has won takes the screen.
                if (player.Ui.OpenedWindows[^1] is not CardMadnessGameScreen and var show)
                    show.CloseByFade();
                player.Game.Play(1);
            }, 30);
            player.Get<CardMadnessGame>().StepAsync(default).Detach();
            var after = Describe(cards);
            Assert.NotEqual(before, after);
            var isKilled = step % 3 == 0;
            if (isKilled)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else
                player.Game.Play(9);
            cards = Cards(player);
            Assert.Equal(after, Describe(cards));
            seen.Add($"{wasStarted} {wasLost} {cards.IsStarted} {cards.IsLost} {isKilled}");
            // What he has changes only with the price, and with a deck that he has won.
            var got = Count(player).Zip(purse, (now, then) => now - then).ToArray();
            if (!wasStarted)
                Assert.Equal([0, 0, 0, 0, -10], got);
            else if (cards.IsStarted || wasLost)
                Assert.All(got, amount => Assert.Equal(0, amount));
            else
                Assert.All(bank, prize => Assert.True(Array.IndexOf(Purse, prize.ID) is -1 and var money || got[Array.IndexOf(Purse, prize.ID)] >= prize.GetIntAmount()));
        }
        player.Dispose();
        Assert.InRange(seen.Count, 8, 20);
    }

    static string Describe(CardGame cards) =>
        $"{cards.Level.CurrentValue} {cards.WinStreak} {cards.IsStarted} {cards.IsLost} {cards.Round} {cards.Shields} {cards.Chances} {string.Join(' ', cards.Cards)} | {string.Join(' ', cards.Bank)}";

    static int[] Count(Newcomer player) => [.. Purse.Select(currency => player.Get<GameStats>().Get(currency).CurrentAmount)];
    static CardGame Cards(Newcomer player) => player.Get<CardGame>();

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        var live = player.Get<CardMadnessGame>().Event;
        if (live.State.CurrentValue != Active)
            WaitForClient(player.Game).Event.BeginAsync("Card Madness").Detach();
        PlayUntil(player.Game, () => live.State.CurrentValue == Active);
        player.Get<CardMadnessGame>().EnterAsync().Detach();
        player.WaitFor<CardMadnessGameScreen>();
    }
}
