namespace Game;

/// <summary>Tells features that can wait whether the player has enough to find out about today.</summary>
public sealed class NewsOfTheDay(Visits visits, LessonPause lessons, MLevelStats place, LevelBalanceService balance)
{
    /// <summary>The player has come to a new place today, will soon be at the next, or has just been taught something.</summary>
    public bool IsThere => visits.HasNewPlace || lessons.IsTaken || IsNextPlaceNear;

    /// <summary>Whether only the last two steps of the place are left, which are its quickest.</summary>
    bool IsNextPlaceNear => place.Stats.StarsLevelIndex.CurrentValue >= balance.BalanceConfig.StarsConfig.MaxStarLevelIndex - 1;
}
