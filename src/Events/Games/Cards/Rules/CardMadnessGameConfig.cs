namespace Events;

/// <summary>The document with the decks of the card game. Each round of a deck is one deal of its cards.</summary>
public sealed class CardMadnessGameConfig
{
    const int MostCards = 3;

    static readonly RewardSource Source = new("madness_card_game");

    /// <summary>Whether decks that are won in a row make some prizes larger.</summary>
    public bool UseProgression { get; init; }

    public int WinStreakCap { get; init; }
    public float WinStreakRewardGrowth { get; init; }

    /// <summary>Which prizes grow with the win streak: here the names of reward types, below those of rewards. Unknown names are ignored.</summary>
    public List<string> WinStreakScalableRewards { get; init; } = [];

    public List<string> WinStreakScalableRewardsIds { get; init; } = [];
    public List<Deck> Decks { get; init; } = [];

    public bool HasStreaks => UseProgression && WinStreakCap > 0 && WinStreakRewardGrowth > 0;

    public static CardMadnessGameConfig Load(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        EventDocuments.OfRun<CardMadnessGameConfig>(remote, balanceKeys.ElementAtOrDefault(2) ?? "", "card_madness_balance", (document, report) => document.Check(report));

    /// <summary>After the last deck, that one is played again.</summary>
    public Deck GetDeckConfig(int level) => Decks[Math.Min(level, Decks.Count - 1)];

    public float GetMultiplier(int streak) => HasStreaks ? Math.Max(1, WinStreakRewardGrowth * streak + 1) : 1;

    public bool IsScalable(RewardId id, RewardType type) =>
        WinStreakScalableRewards.Exists(name => Means(name, type) || IsOldNameOf(name, id, type)) || WinStreakScalableRewardsIds.Exists(name => Means(name, id));

    /// <param name="name">Also a number.</param>
    static bool Means<T>(string name, T value) where T : struct, Enum => Enum.TryParse(name, out T named) && named.Equals(value);

    /// <summary>The first documents had one list, and called a reward "Bourbon" or "BourbonReward".</summary>
    static bool IsOldNameOf(string name, RewardId id, RewardType type) => name.Replace("Reward", "") is var word && (word == $"{type}" || $"{id}" == word switch
    {
        "Gems" => nameof(RewardId.CurrencyGem),
        "Barbecue" => nameof(RewardId.CurrencyBbq),
        "BurningFest" => nameof(RewardId.CurrencyBurning),
        "SpaceInvaders" => nameof(RewardId.CurrencySpaceInvadersToken),
        _ => $"Currency{word}",
    });

    public void Check(BalanceReport report)
    {
        report.Require(Decks.Count > 0, "there is no deck");
        report.Require(WinStreakCap >= 0 && WinStreakRewardGrowth >= 0, "the win streak takes something away");
        foreach (var (level, deck) in Decks.Index())
        {
            report.Require(deck.EnterPriceInTokens > 0, $"deck {level} costs nothing");
            report.Require(deck.Parties.Count > 0, $"deck {level} has no rounds");
            report.Require(deck.Parties.TrueForAll(cards => cards.Count is > 0 and <= MostCards), $"a round of deck {level} needs one to {MostCards} cards");
            report.Require(deck.Parties.TrueForAll(cards => cards.Exists(card => !IsBomb(card))), $"a round of deck {level} can't be won");
            report.Require(deck.EventLoot is { Barbecue: >= 0, BurningFest: >= 0, SpaceInvaders: >= 0 }, $"deck {level} takes something from another event");
            report.CheckRewards(deck.Parties.SelectMany(cards => cards), $"deck {level}");
        }
    }

    static bool IsBomb(RewardData card) => card.Par0 == nameof(RewardId.CurrencyCardMadnessBomb);

    public sealed class Deck
    {
        public int EnterPriceInTokens { get; init; }
        public List<List<RewardData>> Parties { get; init; } = [];
        public OtherEvents EventLoot { get; init; } = new();

        /// <summary>All cards but the bombs.</summary>
        public IEnumerable<Reward> Prizes => Parties.SelectMany(cards => cards).Where(card => !IsBomb(card)).ToRewards(Source);

        public IReadOnlyList<Reward> GetCards(int round) => Parties[round].ToRewards(Source);

        /// <summary>What the deck pays in the coins of an event that runs beside it.</summary>
        public Reward? GetLoot(EventDefinition live) =>
            live.AmongCards?.Invoke(EventLoot) is (var coin, > 0 and var amount) ? new(coin, RewardType.Currency, amount, Source) : null;
    }

    public sealed class OtherEvents
    {
        public int Barbecue { get; init; }
        public int BurningFest { get; init; }
        public int SpaceInvaders { get; init; }
    }
}
