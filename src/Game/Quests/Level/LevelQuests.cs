namespace Game;

/// <summary>The services that run a level's quests.</summary>
public static class LevelQuests
{
    public static ScopeBuilder AddLevelQuests(this ScopeBuilder services, LevelQuestKeys keys) => services
        .Instance(keys)
        .Single<LevelQuestSaves>()
        .Single<LevelQuestChapters>()
        .Single<LevelQuestPayer>()
        .Single<LevelQuestEchoes>()
        .Single<LevelQuestPresenter>()
        .Single<LevelQuestRewardPresenter>()
        .Single<MLevelQuest>()
        .Wake(GameplayStep.LevelQuest, (MLevelQuest quests) => quests.OnAwake())
        .Wake(LevelUpStep.LevelQuests, (MLevelQuest quests) => quests.OnLevelUpped());
}
