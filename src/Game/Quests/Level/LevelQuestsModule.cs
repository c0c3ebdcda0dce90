using Engine;

namespace Game;

/// <summary>The quests of the campaign's levels.</summary>
sealed class LevelQuestsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Instance(LevelQuestKeys.Core)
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
