namespace Game;

/// <summary>A currency that can be had for commercials, and how its amount grows.</summary>
/// <param name="ByAds">The amounts, each with the number of commercials from the start on that it takes.</param>
/// <param name="ByLevel">The amounts, each with the level, counted from 1, from which on it holds.</param>
/// <param name="Placement">Where its commercials are offered, for the event log.</param>
/// <param name="AdName">Names them there, with the level of the amount.</param>
public sealed record ScaleRewardsConfig(
    RewardId Currency, RewardSource Source, RewardedPlacement Plain, string Placement, string AdName, string CountKey, AdAttempts Attempts,
    IReadOnlyList<(int From, int Reward)> ByAds, IReadOnlyList<(int From, int Reward)> ByLevel)
{
    static readonly TimeSpan Rest = TimeSpan.FromHours(12);

    static readonly IReadOnlyList<GemForAdJson> GemSteps = CurrencyOfferConfigs.Packaged.ShopGemsForAd;

    public static readonly ScaleRewardsConfig
        Gems = new(RewardId.CurrencyGem, RewardSource.Workshop, RewardedPlacement.WorkShopAdGemsSmallAlt, "workshop", "workshop_gems_lvl_",
            PrefKeys.ScaleRewardsGemsClickCount,
            new(PrefKeys.GemAttempts2, PrefKeys.GemTime2, GemSteps[0].Attempts, TimeSpan.FromSeconds(GemSteps[0].Cooldown)) { ComeTogether = true },
            ByAds: [.. GemSteps.Select((step, i) => (i, step.Gems))], ByLevel: [.. GemSteps.Select((step, i) => (1 + 2 * i, step.Gems))]),
        Hammers = new(RewardId.CurrencyHammer, RewardSource.Workshop, RewardedPlacement.WorkShopAdHammers, "workshop", "workshop_hammers_lvl_",
            PrefKeys.ScaleRewardsHammersClickCount, new(PrefKeys.HammerAttempts1, PrefKeys.HammerTime1, 3, Rest) { ComeTogether = true },
            ByAds: [(0, 5)], ByLevel: [(1, 5)])
        {
            ForGems = [.. Enum.GetValues<CurrencyOfferAmountType>().Select(size =>
                CurrencyOffer.Hammers(size) with { Purpose = new("hammers_workshop", "hammers", "HammersInScaleRewardsPopup") })],
        },
        Bourbon = new(RewardId.CurrencyBourbon, RewardSource.ManagersScreenAd, RewardedPlacement.BourbonAd, "managers", "managers_bourbon_lvl_",
            PrefKeys.ScaleRewardsBourbonClickCount, new(PrefKeys.BourbonAttempts1, PrefKeys.BourbonTime1, 3, Rest) { ComeTogether = true },
            ByAds: [(0, 15)], ByLevel: [(1, 15)]);

    /// <summary>The names of all commercials, one for each amount.</summary>
    internal static IEnumerable<string> AdNames =>
        from offer in new[] { Gems, Hammers, Bourbon }
        from level in Enumerable.Range(1, Math.Max(offer.ByAds.Count, offer.ByLevel.Count))
        select offer.AdName + level;

    /// <summary>For those who would rather pay than watch.</summary>
    public IReadOnlyList<CurrencyOffer> ForGems { get; init; } = [];

    /// <param name="level">That of the amount, from 1.</param>
    internal RewardedPlacement GetPlacement(int level) => Plain with { Placement = Placement, AdName = AdName + level, Level = level };
}
