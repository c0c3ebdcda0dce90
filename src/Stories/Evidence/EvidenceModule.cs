namespace Stories;

/// <summary>The evidence: clues, the board that they hang on, and what they pay.</summary>
sealed class EvidenceModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<Evidence>(typeof(IEvidenceCount))
        .Single<EvidencePass>(typeof(ISeller))
        .Single<PresentedPass>(typeof(IRewardProvider))
        .Single<EvidenceLeftovers>(typeof(IExtraRewards))
        .Single<NextClue>()
        .Single<EvidenceButton>(typeof(ISideButton))
        .Single<EvidenceDesk>()
        .Single<EvidencePlan>(typeof(IEvidencePlan))
        .Lazy<EvidenceDebugPage>(typeof(IDebugPage))
        .Wake(LevelUpStep.Tutorials, (EvidenceLeftovers leftovers) => leftovers.OnLevelUpped());
}

/// <summary>How the player learns about it.</summary>
sealed class EvidenceLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<BoardLesson>(TutorialOrder.EvidenceBattlePass).Tutorial<MapLesson>(TutorialOrder.EvidenceBattlePass);
}
