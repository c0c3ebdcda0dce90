using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The decks of the card game. Each is dealt in five parties of three cards, and is worth a tenth more than the one before, twice as much at most.</summary>
static class CardDecks
{
    const int Decks = 11, Price = 10, EventLoot = 2;

    /// <summary>The speed camera's card waits in the last party of every third deck.</summary>
    const int DecksForCamera = 3;

    /// <summary>What a card of each party is worth in gems. Only the first party has no bomb.</summary>
    static readonly int[] Worths = [2, 3, 5, 8, 15];

    static readonly Func<double, object>[] Kinds =
    [
        worth => Minutes(Whole(worth / 1.2)), worth => Currency(RewardId.CurrencyBourbon, Whole(worth / .14)),
        worth => Currency(RewardId.CurrencyHammer, Whole(worth / 1.5)), worth => Currency(RewardId.CurrencyChargingCell, Whole(worth / 2)),
    ];

    static readonly object Bomb = Currency(RewardId.CurrencyCardMadnessBomb, 1), Camera = Of(RewardId.VaultCardFlashTrap, RewardType.VaultCard, "1");

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("card_madness_balance", new
        {
            Version = 1,
            UseProgression = true,
            WinStreakCap = 10, WinStreakRewardGrowth = .05,
            // A long streak only multiplies money and the events' own currencies. Otherwise it would flood the game with gems and chests.
            WinStreakScalableRewards = new[] { RewardType.InvestorMoney },
            WinStreakScalableRewardsIds = new[] { RewardId.CurrencyBbq, RewardId.CurrencyBurning, RewardId.CurrencySpaceInvadersToken },
            Decks = Enumerable.Range(0, Decks).Select(deck => new
            {
                EnterPriceInTokens = Price,
                Parties = Worths.Select((worth, party) => Deal(deck, party, worth * (1 + .1 * deck))),
                EventLoot = new { Barbecue = EventLoot, BurningFest = EventLoot, SpaceInvaders = EventLoot },
            }),
        }),
    ];

    static object[] Deal(int deck, int party, double worth)
    {
        return party switch
        {
            0 => [Card(0), Card(1), Card(2)],
            4 when deck % DecksForCamera == DecksForCamera - 1 => [Camera, Camera, Bomb],
            4 => [Gems(Whole(worth)), Card(0), Bomb],
            _ => [Card(0), Card(1), Bomb],
        };

        // The kinds of cards take turns.
        object Card(int place) => Kinds[(deck + party + place) % Kinds.Length](worth);
    }

    static int Whole(double amount) => Math.Max(1, (int)Math.Round(amount));
}
