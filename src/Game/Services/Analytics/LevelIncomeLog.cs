using R3;

namespace Game;

/// <summary>Adds up what a level's businesses bring in, and writes the sum down when the player leaves for the next one.</summary>
sealed class LevelIncomeLog(SStationIncome income, GameStats stats, MAnalytics analytics, Linker level)
{
    public void OnAwake() => level.Own(income.Collected.Subscribe(pin =>
        PrefsManager.SetDouble(PrefKeys.TotalIncomePref, PrefsManager.GetDouble(PrefKeys.TotalIncomePref) + pin.Amount.GetValue())));

    /// <summary>Called when the player's level number is already that of the next level.</summary>
    public void OnLevelUp()
    {
        analytics.OnLevelIncome(stats.LevelNumber - 1, PrefsManager.GetDouble(PrefKeys.TotalIncomePref), PrefsManager.GetDouble(PrefKeys.AutoparkTotalIncome));
        PrefsManager.DeleteKey(PrefKeys.TotalIncomePref);
        PrefsManager.DeleteKey(PrefKeys.AutoparkTotalIncome);
    }
}
