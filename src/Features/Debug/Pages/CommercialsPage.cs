namespace Features;

/// <summary>Commercials, asked for or not, and what they pay.</summary>
sealed class CommercialsPage(MAds ads, ScaleRewardService growing) : IDebugPage
{
    static readonly ScaleRewardsConfig[] Growing = [ScaleRewardsConfig.Gems, ScaleRewardsConfig.Hammers, ScaleRewardsConfig.Bourbon];

    public string Name => "Commercials";

    public IEnumerable<DebugCommand> More =>
        from offer in Growing
        from command in new DebugCommand[]
        {
            new($"Next step of {offer.Currency}", "What a commercial pays, as if enough had been watched.", null, _ => Raise(offer)),
            DebugCommand.Of($"First step of {offer.Currency}", () => growing.BeginAnew(offer), "All commercials for it can be watched again, too."),
        }
        select command;

    [DebugAction("Show a commercial")]
    async Task Show() => await ads.ShowRewardedAd(RewardedPlacement.IncomeOffer);

    [DebugAction("Show an unasked commercial", "As the game itself would: after bought peace or another one, there is none.")]
    async Task<string> ShowUnasked() => ads.AreAdsDisabled ? "the player has paid for peace"
        : await ads.ShowInterstitialWithDelay("zone_unlocked", 0) ? "" : "not in a lesson, nor within two minutes of another one";

    [DebugAction("Bought peace", "VIPs have it in any case.")]
    void SetPeace(bool isBought)
    {
        if (isBought)
            ads.DisableAds();
        else
            PrefsManager.DeleteKey(PrefKeys.NoAdsNonConsumable);
    }

    string Raise(ScaleRewardsConfig offer)
    {
        if (!growing.GetModel(offer).IsGrowing)
            return "it doesn't grow with commercials, or not any more";
        growing.RaiseStep(offer);
        return $"{growing.GetModel(offer).CurrentReward.GetIntAmount()}";
    }
}
