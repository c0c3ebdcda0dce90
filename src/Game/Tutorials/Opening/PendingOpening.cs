namespace Game;

/// <summary>What the level does differently as it wakes, if the opening is still to come: an empty road, and one quest at a time.</summary>
public sealed class PendingOpening(GameStats stats) : IQuestTutorial
{
    public bool IsPending => stats.LevelNumber == 0 && !PrefsManager.GetBool(PrefKeys.StartTutorial0Ended);

    public bool IsTutorialForQuests(int chapter) => IsPending && chapter == 0;
}
