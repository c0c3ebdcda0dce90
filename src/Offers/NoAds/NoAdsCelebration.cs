using R3;

namespace Offers;

/// <summary>
/// Celebrates, once in a player's life, that no more commercials come unasked: when he has bought that, or becomes a VIP in a game that showed
/// some.
/// </summary>
sealed class NoAdsCelebration(RewardService rewards, AdBreaks breaks, MUI ui, Linker level)
{
    public void OnAwake() => level.Own(rewards.Applied
        .Where(reward => reward.ID == RewardId.ProgressNoAds || reward.ID == RewardId.ProgressBigBossBonus && breaks.AreOn).Subscribe(_ => Celebrate()));

    void Celebrate()
    {
        if (PrefsManager.GetBool(NoAdsKeys.ScreenShown))
            return;
        PrefsManager.SetBool(NoAdsKeys.ScreenShown, true);
        ui.ShowWindowByFade<NoAdsPurchaseScreen>(WindowOpenSource.AutoTrigger);
    }
}
