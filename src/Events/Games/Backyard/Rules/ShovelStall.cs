namespace Events;

/// <summary>Shovels for commercials and for money. Paid late, they wait for the next run.</summary>
sealed class ShovelStall(FairClock clock) : ISeller
{
    public const int MostVideos = 2;

    const string Source = "victors_backyard";

    /// <summary>For a commercial.</summary>
    public static readonly Reward Video = new(RewardId.CurrencyShovel, RewardType.Currency, 3, new("ad_reward"));

    static readonly AdAttempts Attempts = new(BackyardKeys.Videos, BackyardKeys.LastVideo, MostVideos, TimeSpan.FromHours(2));

    public static Deal Pack { get; } = new("offer_299", Source)
    {
        Seller = Source, Offer = "shovels", Rewards =
        [
            Sold(RewardId.CurrencyShovel, RewardType.Currency, 150), Sold(RewardId.CurrencyGem, RewardType.Currency, 200), Sold(RewardId.MoneyBoosterX3For20, RewardType.MoneyBooster, 1),
        ],
    };

    public string Name => Source;

    /// <summary>Commercials that are there now, and the time until the next one.</summary>
    public (int Left, TimeSpan UntilNext) Videos => Attempts.At(clock);

    public void UseVideo() => Attempts.Use(clock);

    bool ISeller.OnSold(Purchase purchase) => true;

    static Reward Sold(RewardId id, RewardType type, int amount) => Reward.CreateFixedAmount(id, type, amount, new(Source));
}
