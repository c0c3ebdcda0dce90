using Engine;

namespace Game;

/// <summary>The first minutes of a new player.</summary>
sealed class OpeningModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<StartTutorial>(TutorialOrder.Start)
        .Wake(GameplayStep.LevelStatsCheckForTutorial, (StartTutorial opening) => opening.KeepRoadEmpty());
}
