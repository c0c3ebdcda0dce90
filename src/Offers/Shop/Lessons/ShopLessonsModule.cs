namespace Offers;

sealed class ShopLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<ShopTutorial>(TutorialOrder.Shop)
        .Tutorial<FreeChestTutorial>(TutorialOrder.ShopFreeChestOnboarding)
        .Tutorial<BoosterTutorial>(TutorialOrder.AllProfit);

    public void EventLevel(ScopeBuilder services) => services.Tutorial<BoosterTutorial>(TutorialOrder.AllProfit);
}
