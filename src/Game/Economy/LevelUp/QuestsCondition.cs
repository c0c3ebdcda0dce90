using R3;

namespace Game;

/// <summary>The player has collected every quest of the level.</summary>
sealed class QuestsCondition(LevelQuestChapters chapters) : ILevelUpCondition
{
    public ReadOnlyReactiveProperty<LevelUpProgress> Progress { get; } =
        chapters.GotQuestAmount.Select(got => new LevelUpProgress(got, chapters.Config.AllQuests.Count)).ToReadOnlyReactiveProperty();

    public Sprite Icon => Art.Icon.Quest;

    public string Text => "level_up_quests".Localized();
}
