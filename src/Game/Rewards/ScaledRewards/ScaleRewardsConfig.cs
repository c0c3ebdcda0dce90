namespace Game;

/// <summary>A currency that can be had for commercials, and how its amount grows.</summary>
/// <param name="ByAds">The amounts, each with the number of commercials from the start on that it takes.</param>
/// <param name="ByLevel">The amounts, each with the level, counted from 1, from which on it holds.</param>
/// <param name="Placement">Names it in the event log, with the level of the amount.</param>
public sealed record ScaleRewardsConfig(
    RewardId Currency, RewardSource Source, RewardedPlacement Plain, string Placement, string CountKey, AdAttempts Attempts,
    IReadOnlyList<(int From, int Reward)> ByAds, IReadOnlyList<(int From, int Reward)> ByLevel)
{
    static readonly TimeSpan Rest = TimeSpan.FromHours(2);

    public static readonly ScaleRewardsConfig
        Gems = new(RewardId.CurrencyGem, RewardSource.Workshop, RewardedPlacement.WorkShopAdGemsSmallBase, "workshop_gems_lvl_",
            PrefKeys.ScaleRewardsGemsClickCount, new(PrefKeys.GemAttempts2, PrefKeys.GemTime2, 3, Rest),
            ByAds: [(0, 5), (3, 7), (8, 10), (18, 13), (35, 16), (60, 20)], ByLevel: [(1, 5), (3, 7), (5, 10), (9, 15), (14, 20)]),
        Hammers = new(RewardId.CurrencyHammer, RewardSource.Workshop, RewardedPlacement.WorkShopAdHammers, "workshop_hammers_lvl_",
            PrefKeys.ScaleRewardsHammersClickCount, new(PrefKeys.HammerAttempts1, PrefKeys.HammerTime1, 3, Rest),
            ByAds: [(0, 2), (3, 3), (8, 4), (18, 5), (35, 6), (60, 8)], ByLevel: [(1, 2), (3, 3), (5, 4), (9, 6), (14, 8)]),
        Bourbon = new(RewardId.CurrencyBourbon, RewardSource.ManagersScreenAd, RewardedPlacement.BourbonAd, "managers_bourbon_lvl_",
            PrefKeys.ScaleRewardsBourbonClickCount, new(PrefKeys.BourbonAttempts1, PrefKeys.BourbonTime1, 3, Rest),
            ByAds: [(0, 20), (3, 30), (8, 45), (18, 70), (35, 100), (60, 150)], ByLevel: [(1, 20), (3, 35), (5, 55), (9, 100), (14, 150)])
        {
            ForGems =
            [
                CurrencyOffer.BourbonInScaleRewards(CurrencyOfferAmountType.Min, 220, 20),
                CurrencyOffer.BourbonInScaleRewards(CurrencyOfferAmountType.Mid, 720, 60),
                CurrencyOffer.BourbonInScaleRewards(CurrencyOfferAmountType.Max, 2000, 150),
            ],
        };

    /// <summary>For those who would rather pay than watch.</summary>
    public IReadOnlyList<CurrencyOffer> ForGems { get; init; } = [];
}
