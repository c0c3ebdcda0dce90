using Engine;

namespace Game;

/// <summary>What all features with quests share.</summary>
sealed class QuestsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<QuestData>()
        .Single<BusinessGuide>(typeof(IQuestGuide))
        .Single<LevelUpgradesGuide>(typeof(IQuestGuide))
        .Single<GuidedQuestController>();
}
