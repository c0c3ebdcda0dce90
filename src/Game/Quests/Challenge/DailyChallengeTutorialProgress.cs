namespace Game;

/// <summary>In the order of the lesson. The numbers are stored.</summary>
public enum DailyChallengeTutorialStep { NotStarted = 0, Started = 1, RowClaimed = 2, MilestoneClaimed = 4, Completed = 3 }

/// <summary>How far the lesson about the daily challenge has come, so that it goes on there.</summary>
public static class DailyChallengeTutorialProgress
{
    public static DailyChallengeTutorialStep Step
    {
        get => (DailyChallengeTutorialStep)PrefsManager.GetInt(PrefKeys.DailyChallengeTutorialStep);
        set => PrefsManager.SetInt(PrefKeys.DailyChallengeTutorialStep, (int)value);
    }
}
