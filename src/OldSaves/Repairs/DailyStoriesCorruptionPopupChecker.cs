namespace OldSaves;

/// <summary>Tells a player, once, that the save was repaired.</summary>
sealed class DailyStoriesCorruptionPopupChecker : ICompensator
{
    public Compensation? GetCompensation() =>
        DailyStoriesCorruptionChecker.Mark >= DailyStoriesCorruptionChecker.MarkedAsResolved && PrefsManager.GetInt(PrefKeys.DailyStoriesCorruptPopupShowed) == 0
            ? new("repair_title", "repair_text", [], () => PrefsManager.SetInt(PrefKeys.DailyStoriesCorruptPopupShowed, 1)) { SubTitle = "repair_subtitle" }
            : null;
}
