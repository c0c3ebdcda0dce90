namespace OldSaves;

/// <summary>Tells a player, once, that the save was repaired.</summary>
sealed class DailyStoriesCorruptionPopupChecker : ICompensator
{
    public Compensation? GetCompensation() =>
        DailyStoriesCorruptionChecker.Mark >= DailyStoriesCorruptionChecker.MarkedAsResolved && !PrefsManager.GetBool(PrefKeys.DailyStoriesCorruptPopupShowed)
            ? new("repair_title", "repair_text", [], () => PrefsManager.SetBool(PrefKeys.DailyStoriesCorruptPopupShowed, true)) { SubTitle = "repair_subtitle" }
            : null;
}
