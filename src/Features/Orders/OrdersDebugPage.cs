namespace Features;

/// <summary>Fuel orders in the debug menu.</summary>
sealed class OrdersDebugPage(
    OrdersActivator activator, OrdersProgress orders, OrdersStorage storage, OrdersCollection collection, FuelOrdersBalanceProvider balance,
    RewardService rewards) : IDebugPage
{
    static readonly RewardSource Source = new("debug");

    public string Name => "Fuel orders";

    [DebugAction("Open cellar and recipes")]
    public void Open()
    {
        activator.OrdersGate.Open();
        activator.RecipesGate.Open();
    }

    [DebugAction("Fill the shelf")]
    public void GiveReagents()
    {
        foreach (var item in Reagents.All)
            storage.Add(item, Math.Min(999, storage.GetCapacity(item)) - storage.GetAmount(item), Source);
    }

    [DebugAction("Finish the step")]
    public void FinishStage() => orders.FinishStage();

    [DebugAction("Next offers", "While none is accepted.")]
    public void NextOffers() => orders.BringOthers();

    [DebugAction("A fuel chest of each kind")]
    public void GiveChests()
    {
        foreach (var grade in Enum.GetValues<OrderRecipeRarity>())
            rewards.ApplyReward(FuelChests.TypeOf(grade).AsReward(Source)).Detach();
    }

    [DebugAction("All pieces of all recipes")]
    public void GivePieces()
    {
        foreach (var recipe in balance.Recipes)
            for (var cell = 0; cell < recipe.Rarity.GetGrid().Cells; cell++)
                collection.AddFragments(recipe, cell, 1);
    }
}
