using static Game.PrefKeys;

namespace Game;

/// <summary>Notes when the player first stood in a level, for those who greet newcomers and old friends differently.</summary>
static class FirstSession
{
    /// <summary>Notes that the player isn't new to the game: an earlier start has reached a level.</summary>
    public static void MarkReturningPlayer()
    {
        if (PrefsManager.GetBool(MGameFirstSession))
            PrefsManager.SetBool(PlayerFirstSession, true);
    }

    /// <summary>Logs that the first level has started, and notes when. Both happen once.</summary>
    public static void MarkLevel(Clock clock, GameStats stats, MAnalytics analytics)
    {
        if (!PrefsManager.GetBool(MGameFirstSession))
        {
            PrefsManager.SetBool(MGameFirstSession, true);
            analytics.OnLevelStart(stats.LevelNumber);
            analytics.OnZoneUnlocked(0);
        }
        if (!PrefsManager.HasKey(FirstSessionDateTime))
            PrefsManager.SetTime(FirstSessionDateTime, clock.Now);
    }
}
