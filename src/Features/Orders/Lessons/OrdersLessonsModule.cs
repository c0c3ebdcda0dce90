namespace Features;

/// <summary>How the player gets to know the cellar.</summary>
sealed class OrdersLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Single<CellarGuide>()
        .Tutorial<CellarTutorial>(TutorialOrder.OrdersMechanicStart)
        .Tutorial<FirstPayTutorial>(TutorialOrder.OrdersMechanicEnd)
        .Tutorial<RecipesTutorial>(TutorialOrder.OrdersRecipeUnlock)
        .Tutorial<ShelfTutorial>(TutorialOrder.OrdersShelf);
}
