namespace Game;

/// <summary>How far the quests of the level are.</summary>
public sealed class LevelQuestPersistentState
{
    public Dictionary<string, int> CurrentQuestsData = [];
    public int CurrentChapterIndex;
}
