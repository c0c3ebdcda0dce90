using R3;

namespace Features;

/// <summary>Rusty gives June the first pieces of a recipe, and the album for them. A player who leaves between the two is led to the album next time.</summary>
sealed class RecipesTutorial(
    BaseTutorialService tutorials, OrdersActivator activator, FuelOrdersBalanceProvider balance, FuelChests chests, LootBoxOpener opener, CellarGuide cellar)
    : QueuedTutorial(tutorials, OrdersKeys.OrdersRecipeTutorialStep, Urgency.Lesson)
{
    /// <summary>A step of the lesson, as it is saved.</summary>
    const int HasPieces = 2;

    /// <summary>What is in Rusty's chest. A server may do without one.</summary>
    (OrderRecipe Recipe, int Pieces)? Gift =>
        balance.Data.Chests.Tutorial is { IsOn: true } chest && balance.GetRecipe(chest.RecipeId) is { StartUnlocked: false } recipe ? (recipe, chest.FragmentsCount) : null;

    static int Step => PrefsManager.GetInt(OrdersKeys.OrdersRecipeTutorialStep);

    public override bool IsNotEnded => base.IsNotEnded || Step == HasPieces;

    protected override bool IsNews => true;

    public override void Subscribe()
    {
        if (activator.IsActive)
            activator.RecipesGate.State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()).AddTo(Disposable);
    }

    protected override async Task Play(CancellationToken token)
    {
        var guide = Run.Guide(typeof(OrdersScreen));
        await guide.Settle();
        if (Step != HasPieces)
            await OpenChest(token);
        await cellar.LeadDown(guide, Gift is { Pieces: 2 } ? "hint_recipes_down" : null);
        await guide.Lead(() => cellar.Screen.RecipesTab.Node, () => cellar.Screen.ShowsRecipes, "hint_recipes_tab");
        End();
        Report(TutorialKey.OrdersRecipesTabOpened);
        if (Gift is { } gift)
            cellar.Screen.Recipes.Choose(gift.Recipe);
        await guide.Explain(cellar.Screen.Recipes.Hero, "hint_recipes_pieces");
        await guide.LetStay(cellar.Screen);
    }

    async Task OpenChest(CancellationToken token)
    {
        var opening = Task.CompletedTask;
        await cellar.Talk(token, "rusty_recipes_1", "rusty_recipes_2");
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(OrdersKeys.OrdersRecipeTutorialStep, HasPieces);
            if (Gift is not { } gift)
                return;
            chests.Scripted = gift;
            opening = opener.OpenSingleLootBox(LootBoxType.fuel_chest_common.GetBoxData(), new("tutorial"), token);
        });
        await opening;
        Report(TutorialKey.OrdersChestOpened);
    }
}
