namespace Features;

/// <summary>Something for the collection that a commercial pays for.</summary>
sealed record AutoparkAdOffer(RewardedPlacement Placement, string AttemptsKey, string TimeKey)
{
    public static readonly AutoparkAdOffer
        Parts = new(new("autopark_parts_ad", AdViewType.AutoparkAdParts), AutoparkKeys.AutoparkAdPartsAttempts, AutoparkKeys.AutoparkAdPartsTime),
        RareCar = new(new("autopark_rare_car_ad", AdViewType.AutoparkAdRareCar), AutoparkKeys.AutoparkAdRareCarAttempts, AutoparkKeys.AutoparkAdRareCarTime);
}

/// <summary>Knows how often the offers can be had, and pays them. Used attempts come back all together.</summary>
sealed class AutoparkAdOffers(AutoparkBalance balance, GameStats stats, RewardService rewards, IEnumerable<IPerks> perks, MAds ads, FairClock time)
{
    static readonly RewardSource Source = new("autopark_ad");

    public Reward GetReward(AutoparkAdOffer offer) => offer == AutoparkAdOffer.Parts
        ? AutoparkRewards.Parts(AutoparkBalance.ByState(balance.AdParts, stats.LevelNumber), Source)
        : AutoparkRewards.RandomCar(AutoparkCarRarity.Rare, AutoparkBalance.ByState(balance.AdRareCars, stats.LevelNumber), Source);

    public (int Left, TimeSpan UntilAll) GetAttempts(AutoparkAdOffer offer) =>
        time.GetLeft(offer.TimeKey, TimeSpan.FromSeconds(balance.AdOfferCooldown)) is var wait && wait > TimeSpan.Zero
            ? (PrefsManager.GetInt(offer.AttemptsKey), wait) : (GetAll(offer), TimeSpan.Zero);

    /// <summary>The reward and the used attempt are one step on the disk. Ends with the show.</summary>
    public Task Pay(AutoparkAdOffer offer, Node from) => PrefsManager.Together(() =>
    {
        var (left, wait) = GetAttempts(offer);
        PrefsManager.SetInt(offer.AttemptsKey, left - 1);
        if (wait == TimeSpan.Zero)
            time.Begin(offer.TimeKey);
        return rewards.ApplyReward(GetReward(offer), from);
    });

    /// <summary>Players who needn't watch commercials can have the offers more often. Their perks say how often, or else the balance does.</summary>
    int GetAll(AutoparkAdOffer offer) => !ads.IsFree(offer.Placement) ? balance.AdOfferAttempts
        : offer == AutoparkAdOffer.Parts ? Find(BigBossPerkKind.WorkshopHammersFreeAttempts, balance.BigBossPartsAttempts)
        : Find(BigBossPerkKind.WorkshopGemsFreeAttempts, balance.BigBossRareCarAttempts);

    int Find(BigBossPerkKind perk, int usual) => (int)MathF.Round(perks.Only()?.Find(perk) ?? usual);
}
