using R3;

namespace Offers;

/// <summary>Peace is celebrated once in a player's life: when he has bought it, or when a VIP is rid of the commercials that used to come.</summary>
sealed class NoAdsCelebration(RewardService rewards, AdBreaks breaks, MUI ui, Linker level)
{
    public void OnAwake() => level.Own(Observable.FromEvent<Reward>(on => rewards.Applied += on, off => rewards.Applied -= off)
        .Where(reward => reward.ID == RewardId.ProgressNoAds || reward.ID == RewardId.ProgressBigBossBonus && breaks.AreOn).Subscribe(_ => Celebrate()));

    void Celebrate()
    {
        if (PrefsManager.HasKey(NoAdsKeys.ScreenShown))
            return;
        PrefsManager.SetInt(NoAdsKeys.ScreenShown, 1);
        ui.ShowWindowByFade<NoAdsPurchaseScreen>(WindowOpenSource.AutoTrigger);
    }
}
