namespace Features;

/// <summary>How the player gets to know the cellar.</summary>
sealed class OrdersLessonsModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Single<CellarGuide>()
        .Tutorial<SparksTutorial>(TutorialOrder.OrdersMechanicStart)
        .Tutorial<CellarTutorial>(TutorialOrder.OrdersMechanicMid)
        .Tutorial<FirstPayTutorial>(TutorialOrder.OrdersMechanicEnd)
        .Tutorial<RecipesTutorial>(TutorialOrder.OrdersRecipeUnlock)
        .Tutorial<ShelfTutorial>(TutorialOrder.OrdersShelf);
}
