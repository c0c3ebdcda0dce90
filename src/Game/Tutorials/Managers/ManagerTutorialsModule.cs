namespace Game;

/// <summary>How the player learns about managers.</summary>
sealed class ManagerTutorialsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Single<AssignLesson>()
        .Single<PromotionChestHint>()
        .Wake(SessionStep.UnlockClicks, (PromotionChestHint hint) => hint.OnStart())
        .Tutorial<ManagerIntroTutorial>(TutorialOrder.ManagerIntro)
        .Tutorial<ManagerWinstonTutorial>(TutorialOrder.ManagerWinston)
        .Tutorial<ManagerJoeTutorial>(TutorialOrder.ManagerJoe)
        .Tutorial<ManagerUpgradeTutorial>(TutorialOrder.ManagerUpgrade)
        .Tutorial<ManagerChestTutorial>(TutorialOrder.ManagerChest)
        .Tutorial<ManagerProfitTutorial>(TutorialOrder.ManagerProfit)
        .Tutorial<ManagerRenovationTutorial>(TutorialOrder.ManagerRenovation)
        .Tutorial<ManagerLilyTutorial>(TutorialOrder.ManagerLily);
}
