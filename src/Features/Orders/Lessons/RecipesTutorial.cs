using R3;

namespace Features;

/// <summary>
/// A chest in the shop is free for once, and holds the first pieces of a recipe. Down in the cellar, Rusty tells what they are. Whoever has pieces of it
/// already, because he left the game after the chest or has found some, is led down at once.
/// </summary>
sealed class RecipesTutorial(
    BaseTutorialService tutorials, OrdersActivator activator, FuelOrdersBalanceProvider balance, OrdersCollection collection, FuelChests chests, FuelChestsSection shelf,
    IEnumerable<IShop> shops, CellarGuide cellar, MUI ui)
    : QueuedTutorial(tutorials, OrdersKeys.OrdersRecipeTutorialStep, Urgency.Lesson)
{
    readonly IShop? _shop = shops.Only();

    protected override bool IsNews => true;

    /// <summary>What is in the chest. The game's own, unless the document names something else.</summary>
    (OrderRecipe Recipe, int Pieces)? Gift => Read(balance.Data.Chests.Tutorial) ?? Read(FuelOrdersBalanceData.Packaged.Chests.Tutorial);

    ManagerChestBuyScreen? Chest => ui.Open<ManagerChestBuyScreen>();

    public override void Subscribe()
    {
        if (activator.IsActive)
            activator.RecipesGate.State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()).AddTo(Disposable);
    }

    protected override async Task Play(CancellationToken token)
    {
        if (Gift is not var (recipe, pieces) || collection.GetLevel(recipe) > 0 || CountPieces(recipe) == 0 && !IsOnSale(recipe))
        {
            End();
            return;
        }
        if (CountPieces(recipe) == 0)
            await OpenChest(recipe, pieces);
        var guide = Run.Guide(typeof(OrdersScreen));
        await cellar.LeadDown(guide, CountPieces(recipe) == 2 ? "hint_recipes_down" : null);
        End();
        await guide.Lead(() => cellar.Screen.RecipesTab.Node, () => cellar.Screen.ShowsRecipes, "hint_recipes_tab");
        Report(TutorialKey.OrdersRecipesTabOpened);
        var album = cellar.Screen.Recipes;
        // The album opens at the recipe that is next, which may be this one.
        album.Choose(balance.Recipes.First(other => other != recipe));
        await guide.Lead(() => album.FindCard(recipe), () => album.Chosen == recipe, "hint_recipes_pieces");
        Report(TutorialKey.OrdersRecipeDetailsOpened);
        await cellar.Talk(token, "rusty_recipes_1", "rusty_recipes_2");
        await guide.LetLookAround(cellar.Screen);
    }

    async Task OpenChest(OrderRecipe recipe, int pieces)
    {
        var (guide, page) = (Run.Guide(_shop!.Page, typeof(ManagerChestBuyScreen)), ui.GetWindow(_shop.Page));
        chests.Scripted = (recipe, pieces);
        using (Run.Undo(() => chests.Scripted = null))
        {
            await guide.Lead(() => _shop.Tab.Node, () => page.IsOpened.CurrentValue, "hint_recipes_shop");
            _shop.Show(ShopPlace.Orders);
            await guide.Lead(() => shelf.BuyButtonOf(recipe.Rarity).Node, () => Chest is not null);
            await guide.Lead(() => Chest?.BuyButton.Node, () => CountPieces(recipe) > 0);
        }
        await guide.Settle();
        Report(TutorialKey.OrdersChestOpened);
        await guide.LeadOut(page);
    }

    (OrderRecipe, int)? Read(FuelOrdersTutorialChest chest) =>
        chest.IsOn && balance.GetRecipe(chest.RecipeId) is { StartUnlocked: false } recipe ? (recipe, chest.FragmentsCount) : null;

    int CountPieces(OrderRecipe recipe) => collection.GetFragments(recipe).Sum();

    bool IsOnSale(OrderRecipe recipe) => _shop is { IsOpen: true } && chests.FindWare(recipe.Rarity) is not null;
}
