namespace Game;

/// <summary>Where a level keeps its quests: the campaign's level in one place, an event's in another.</summary>
/// <param name="State">The chapter, and which quest is in which panel.</param>
/// <param name="Rewards">Which chapter rewards the player has.</param>
/// <param name="Snapshot">How far he is, for the day on which the level's quests change; empty where they never do.</param>
/// <param name="LastCompleted">The place of the quest that was completed last; empty where nobody asks.</param>
public sealed record LevelQuestKeys(QuestKeys Quests, string State, string Rewards, string Snapshot = "", string LastCompleted = "")
{
    public static LevelQuestKeys Core { get; } = new(new(PrefKeys.CoreLevelQuestMainQuestKey, PrefKeys.CoreLevelQuestAllQuestKey),
        PrefKeys.CoreLevelQuestPersistentKey, PrefKeys.CoreLevelQuestRewardProgressSavedData, PrefKeys.CoreLevelQuestProgressSnapshot,
        PrefKeys.LastCompletedQuestNumberPref);

    /// <summary>One event at a time has quests: another one begins from nothing.</summary>
    public static LevelQuestKeys OfEvents { get; } = new(new(PrefKeys.LevelEventLevelQuestMainQuestKey, PrefKeys.LevelEventQuestAllQuestKey),
        PrefKeys.LevelEventLevelQuestPersistentKey, PrefKeys.LevelEventLevelQuestRewardProgressSavedData);
}
