namespace Offers;

sealed class VipDebugPage(BigBossController vip, IncomeCooldownService income, MUI ui) : IDebugPage
{
    public string Name => "VIP";

    [DebugAction("Tier", "From 1")]
    public void Give(int tier) => vip.SetTier(Math.Clamp(tier, 0, vip.Tiers.Count));

    [DebugAction("No VIP any more", "Until a purchase is restored")]
    public void Take() => vip.SetTier(0);

    [DebugAction("Open")]
    public void Open() => ui.ShowWindowByFade<VipWindow>();

    [DebugAction("Double income without commercials", "How often it can still be had, and when")]
    public string GetIncomeLimit() => income.Left is { } left ? $"{left} times, next in {income.TimeUntilNextAd:hh\\:mm\\:ss}" : "without a limit";

    [DebugAction("End the pause of the double income")]
    public void EndIncomePause() => PrefsManager.DeleteKey(VipKeys.IncomeTaken);

    [DebugAction("Give back one double income")]
    public void GiveBackIncome() => income.GiveBack();

    [DebugAction("Give back every double income", "And end the pause")]
    public void ForgetIncomeLimit() => PrefsManager.Together(() =>
    {
        foreach (var key in new[] { VipKeys.IncomeTimesUsed, VipKeys.IncomeTaken, VipKeys.IncomeRefilled })
            PrefsManager.DeleteKey(key);
    });

    [DebugAction("Fill the minibar, and open it")]
    public void OpenPack()
    {
        PrefsManager.DeleteKey(VipKeys.PackSold);
        ui.ShowWindowByFade<VipPackWindow>();
    }
}
