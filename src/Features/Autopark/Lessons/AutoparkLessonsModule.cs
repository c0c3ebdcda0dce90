namespace Features;

/// <summary>How the player learns about his cars.</summary>
sealed class AutoparkLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<AutoparkIntroTutorial>(TutorialOrder.AutoparkIntro)
        .Tutorial<AutoparkUpgradeTutorial>(TutorialOrder.AutoparkUpgrade)
        .Tutorial<AutoparkStarTutorial>(TutorialOrder.AutoparkStar);
}
