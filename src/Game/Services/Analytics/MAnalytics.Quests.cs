namespace Game;

public enum LevelQuestActionType { GoTapped, Completed, RewardGot }

public sealed partial class MAnalytics
{
    /// <param name="number">The quest's place among those of its level, counted from 1.</param>
    public void OnLevelQuestInteraction(LevelQuestActionType action, string questId, int number) =>
        Send("quest_interaction", ("action_type", action), ("quest_id", questId), ("quest_number", number), ("quest_count", 1));
}
