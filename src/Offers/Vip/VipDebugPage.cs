namespace Offers;

sealed class VipDebugPage(BigBossController vip, MUI ui) : IDebugPage
{
    public string Name => "VIP";

    [DebugAction("Tier", "From 1. A lower one than the player has changes nothing")]
    public void Give(int tier) => vip.ApplyBonus(tier);

    [DebugAction("No VIP any more", "After the next start of the game")]
    public void Take() => PrefsManager.DeleteKey(VipKeys.BigBossBonusTier);

    [DebugAction("Open")]
    public void Open() => ui.ShowWindowByFade<VipWindow>();

    [DebugAction("Fill the minibar, and open it")]
    public void OpenPack()
    {
        PrefsManager.DeleteKey(VipKeys.PackSold);
        ui.ShowWindowByFade<VipPackWindow>();
    }
}
