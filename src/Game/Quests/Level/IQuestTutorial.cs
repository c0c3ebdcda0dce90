namespace Game;

/// <summary>A tutorial that wants the player to see one quest at a time.</summary>
public interface IQuestTutorial
{
    bool IsTutorialForQuests(int chapter);
}
