namespace Stories;

/// <summary>The evidence: clues, the board that they hang on, and what they pay.</summary>
sealed class EvidenceModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<Evidence>()
        .Single<EvidencePass>(typeof(ISeller))
        .Single<PresentedPass>(typeof(IRewardProvider))
        .Single<EvidenceLeftovers>(typeof(IExtraRewards))
        .Single<NextClue>()
        .Single<EvidenceButton>(typeof(ISideButton))
        .Single<EvidencePlan>(typeof(IEvidencePlan))
        .Lazy<EvidenceDebugPage>(typeof(IDebugPage))
        .Wake(LevelUpStep.Tutorials, (EvidenceLeftovers leftovers) => leftovers.OnLevelUpped());
}
