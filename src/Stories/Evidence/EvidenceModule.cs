namespace Stories;

/// <summary>The evidence: clues, the boards that show them, and the gems for them.</summary>
sealed class EvidenceModule : IGameModule
{
    /// <summary>A wallet can be opened in the levels of events, too, and its badges count the clues.</summary>
    public void Gameplay(ScopeBuilder services) => services.Single<Evidence>(typeof(IEvidenceCount));

    public void Core(ScopeBuilder services) => services
        .Single<EvidencePass>(typeof(ISeller))
        .Single<PresentedPass>(typeof(IRewardProvider))
        .Single<EvidenceLeftovers>(typeof(IExtraRewards))
        .Single<NextClue>()
        .Single<EvidenceButton>(typeof(ISideButton))
        .Single<EvidenceDesk>()
        .Single<EvidencePlan>(typeof(IEvidencePlan))
        .Lazy<EvidenceDebugPage>(typeof(IDebugPage))
        // By now, scenes that the player has passed by count as told.
        .Wake(GameplayStep.QuestEventsGameplayStarted, (EvidenceButton button) => button.Refresh())
        .Wake(LevelUpStep.Tutorials, (EvidenceLeftovers leftovers) => leftovers.OnLevelUpped());
}

/// <summary>The lessons on evidence, for games that have lessons.</summary>
sealed class EvidenceLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<BoardLesson>(TutorialOrder.EvidenceBattlePass).Tutorial<MapLesson>(TutorialOrder.EvidenceBattlePass);
}
