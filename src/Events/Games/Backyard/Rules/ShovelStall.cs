namespace Events;

/// <summary>Shovels for commercials and for money.</summary>
sealed class ShovelStall(FairClock clock, MAds ads)
{
    public static readonly RewardedPlacement Placement = new("shovels", AdViewType.Shovels);

    /// <summary>What a commercial pays.</summary>
    public static readonly Reward Video = new(RewardId.CurrencyShovel, RewardType.Currency, 3, new("ad_reward"));

    public static readonly Deal Pack = EventPack.Of("offer_299", "victors_backyard", "victors_backyard_offer", "backyard_more",
        (RewardId.CurrencyShovel, RewardType.Currency, 150), (RewardId.CurrencyGem, RewardType.Currency, 200), (RewardId.MoneyBoosterX3For20, RewardType.MoneyBooster, 1));

    static readonly AdAttempts All = new(BackyardKeys.Videos, BackyardKeys.LastVideo, 2, TimeSpan.FromHours(2));

    public int MostVideos => Attempts.Total;

    /// <summary>How many commercials are left now, and the time until the next one.</summary>
    public (int Left, TimeSpan UntilNext) Videos => Attempts.At(clock);

    AdAttempts Attempts => All.For(Placement, ads);

    public void UseVideo() => Attempts.Use(clock);
}
