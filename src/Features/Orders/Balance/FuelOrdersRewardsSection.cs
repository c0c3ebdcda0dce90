namespace Features;

/// <summary>What each fuel pays.</summary>
public sealed class FuelOrdersRewardsSection
{
    public List<FuelOrdersRecipeRewards> Recipes { get; private set; }

    public IReadOnlyList<OrderRewardSlot> GetSlots(string recipe) => Recipes.Find(entry => entry.RecipeId == recipe)?.Slots ?? [];

    /// <summary>Fuels that aren't named here pay as they do there.</summary>
    internal void Complete(FuelOrdersRewardsSection own) => Recipes = [.. Recipes, .. own.Recipes.ExceptBy(Recipes.Select(entry => entry.RecipeId), entry => entry.RecipeId)];

    public void Check(BalanceReport report, FuelOrdersRecipesSection recipes)
    {
        foreach (var recipe in recipes.Recipes)
            report.Require(GetSlots(recipe.RecipeId).Count > 0, $"OrderRewards: recipe '{recipe.RecipeId}' has no reward slots.");
        foreach (var entry in Recipes)
            foreach (var slot in entry.Slots)
                report.Require(slot.Min >= 0 && slot.Max >= slot.Min,
                    $"OrderRewards: '{entry.RecipeId}' pays from {slot.Min} to {slot.Max} of '{slot.Type}'.");
    }
}

public sealed record FuelOrdersRecipeRewards(string RecipeId, List<OrderRewardSlot> Slots);

/// <summary>One of the things that an order pays. How much lies between both ends, and is drawn for each order.</summary>
public sealed record OrderRewardSlot(OrderRewardType Type, int Min, int Max);
