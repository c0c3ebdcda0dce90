namespace Events;

/// <summary>Shovels for commercials and for money.</summary>
sealed class ShovelStall(FairClock clock)
{
    public const int MostVideos = 2;

    /// <summary>For a commercial.</summary>
    public static readonly Reward Video = new(RewardId.CurrencyShovel, RewardType.Currency, 3, new("ad_reward"));

    static readonly AdAttempts Attempts = new(BackyardKeys.Videos, BackyardKeys.LastVideo, MostVideos, TimeSpan.FromHours(2));

    public static readonly Deal Pack = EventPack.Of("offer_299", "victors_backyard", "shovels",
        (RewardId.CurrencyShovel, RewardType.Currency, 150), (RewardId.CurrencyGem, RewardType.Currency, 200), (RewardId.MoneyBoosterX3For20, RewardType.MoneyBooster, 1));

    /// <summary>Commercials that are there now, and the time until the next one.</summary>
    public (int Left, TimeSpan UntilNext) Videos => Attempts.At(clock);

    public void UseVideo() => Attempts.Use(clock);
}
