namespace Game;

/// <summary>How far the quests of the level are.</summary>
public sealed class LevelQuestPersistentState
{
    public Dictionary<string, int> CurrentQuestsData = [];
    public int CurrentChapterIndex;

    /// <summary>The money that the panels promise, by the quest's key.</summary>
    public Dictionary<string, double> PromisedMoney = [];
}
