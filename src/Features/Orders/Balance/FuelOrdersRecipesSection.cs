namespace Features;

/// <summary>The fuels that can be brewed.</summary>
public sealed class FuelOrdersRecipesSection
{
    const int StagesPerRecipe = 3;

    public List<OrderRecipe> Recipes { get; private set; }

    public void Check(BalanceReport report)
    {
        report.Require(Recipes.DistinctBy(recipe => recipe.RecipeId).Count() == Recipes.Count, "Recipes: one is listed more than once.");
        report.Require(Recipes.Any(recipe => recipe.StartUnlocked), "Recipes: no recipe has StartUnlocked set, a new player would start with no recipe.");
        foreach (var recipe in Recipes)
        {
            report.Require(Fuels.Find(recipe.RecipeId) is not null, $"Recipes: nobody knows what '{recipe.RecipeId}' looks like.");
            report.Require(recipe.Stages.Count == StagesPerRecipe, $"Recipes: '{recipe.RecipeId}' must have exactly {StagesPerRecipe} stages.");
            foreach (var (index, stage) in recipe.Stages.Index())
            {
                var place = $"Recipes: '{recipe.RecipeId}' stage {index + 1}";
                report.Require(stage.TimeSeconds > 0, $"{place} must take positive time.");
                report.Require(stage.Items.Count > 0 && stage.Items.All(item => item.Amount > 0), $"{place} requires nothing of something.");
            }
        }
    }
}

/// <summary>How a fuel is brewed.</summary>
/// <param name="StartUnlocked">Everybody knows it from the start.</param>
public sealed record OrderRecipe(string RecipeId, OrderRecipeRarity Rarity, OrderRecipeRole Role, bool StartUnlocked, List<OrderStage> Stages)
{
    public double Seconds => Stages.Sum(stage => stage.TimeSeconds);

    /// <summary>What these stages take together, in the order of the shelf.</summary>
    public IReadOnlyList<FuelOrdersItemAmount> GetReagents(int from, int to) =>
        [.. Reagents.All.Select(item => new FuelOrdersItemAmount(item, Stages[from..to].Sum(stage => stage.GetAmount(item)))).Where(need => need.Amount > 0)];

    public IReadOnlyList<FuelOrdersItemAmount> AllReagents => GetReagents(0, Stages.Count);
}

public sealed record OrderStage(List<FuelOrdersItemAmount> Items, double TimeSeconds)
{
    public int GetAmount(OrderItemType item) => Items.Find(need => need.Item == item)?.Amount ?? 0;
}

/// <summary>Also the grade of a fuel chest.</summary>
public enum OrderRecipeRarity { Common, Rare, Epic }

/// <summary>What a recipe is good for among the offers.</summary>
public enum OrderRecipeRole { easy, rep_farm, economic, premium, generous }
