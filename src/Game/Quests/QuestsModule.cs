namespace Game;

/// <summary>What all features with quests share.</summary>
sealed class QuestsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<AllQuestContainer>(typeof(IKnownQuests));

    public void Gameplay(ScopeBuilder services) => services
        .Single<QuestData>()
        .Single<BusinessGuide>(typeof(IQuestGuide))
        .Single<LevelUpgradesGuide>(typeof(IQuestGuide))
        .Single<CrewGuide>(typeof(IQuestGuide))
        .Single<GuidedQuestController>()
        .Single<QuestProgressAnnounceSystem>()
        .Wake(GameplayStep.QuestProgressAnnounceSystem, (QuestProgressAnnounceSystem cards) => cards.OnAwake());
}
