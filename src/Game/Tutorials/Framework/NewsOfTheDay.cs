namespace Game;

/// <summary>Tells what can wait that the player has something else to find out about.</summary>
public sealed class NewsOfTheDay(Visits visits, LessonPause lessons, MLevelStats place, LevelBalanceService balance)
{
    /// <summary>He has come to a new place today, will soon be at the next, or has just been taught something.</summary>
    public bool IsThere => visits.HasNewPlace || lessons.IsTaken || IsNextPlaceNear;

    /// <summary>The last two steps of a place are its quickest.</summary>
    bool IsNextPlaceNear => place.Stats.StarsLevelIndex.CurrentValue >= balance.BalanceConfig.StarsConfig.MaxStarLevelIndex - 1;
}
