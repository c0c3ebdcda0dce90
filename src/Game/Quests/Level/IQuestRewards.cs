namespace Game;

/// <summary>Lets a feature change what a level's quests and their chapters bring. Decided anew with each visit.</summary>
public interface IQuestRewards
{
    /// <param name="index">Counted from 0.</param>
    QuestChapter Change(QuestChapter chapter, int index);
}
