using R3;

namespace Features;

/// <summary>
/// The recipes that the player knows. Each is a picture in pieces; once there are enough of every piece, the recipe is his, or
/// pays more than before.
/// </summary>
public sealed class OrdersCollection(FuelOrdersBalanceProvider balance, MAnalytics analytics)
{
    /// <summary>Nobody finds that many of one piece. More, in a save that was tampered with, couldn't be added up.</summary>
    const int MostCopies = 1_000_000;

    readonly FuelOrdersCollectionSave _save = PrefsManager.GetRecord<FuelOrdersCollectionSave>(OrdersKeys.FuelOrdersCollectionSave);
    readonly Subject<Unit> _changed = new();

    /// <summary>A piece was found, or a recipe has got better.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>The recipes that callers can ask for.</summary>
    public IEnumerable<OrderRecipe> Known => balance.Recipes.Where(recipe => GetLevel(recipe) > 0);

    public bool HasUpgrade => balance.Recipes.Any(CanUpgrade);

    FuelOrdersCollectionSection Numbers => balance.Data.Collection;

    /// <summary>0 for a recipe that is still to be found.</summary>
    public int GetLevel(OrderRecipe recipe) => Math.Clamp(Find(recipe)?.Level ?? 0, recipe.StartUnlocked ? 1 : 0, Numbers.MaxRecipeLevel);

    public bool IsAtMaxLevel(OrderRecipe recipe) => GetLevel(recipe) == Numbers.MaxRecipeLevel;

    /// <summary>How much larger the recipe's rewards are.</summary>
    public RecipeScale GetScale(OrderRecipe recipe) => Numbers.GetScale(GetLevel(recipe));

    /// <summary>How much larger they are with its next level, if it has one.</summary>
    public RecipeScale GetNextScale(OrderRecipe recipe) => Numbers.GetScale(Math.Min(GetLevel(recipe) + 1, Numbers.MaxRecipeLevel));

    /// <summary>How many the player has of each piece, row by row.</summary>
    public IReadOnlyList<int> GetFragments(OrderRecipe recipe)
    {
        var saved = Find(recipe)?.FragmentCounts ?? [];
        return [.. Enumerable.Range(0, recipe.Rarity.GetGrid().Cells).Select(cell => Math.Clamp(saved.ElementAtOrDefault(cell), 0, MostCopies))];
    }

    /// <summary>All pieces that the player has ever found, also those that levels have taken. Recipes known from the start cost none.</summary>
    public int CountPieces(OrderRecipe recipe) =>
        GetFragments(recipe).Sum() + CountNeeded(recipe) * (GetLevel(recipe) - (recipe.StartUnlocked ? 1 : 0));

    /// <summary>How many of each piece the next level takes.</summary>
    public int CopiesPerLevel => Numbers.CopiesPerLevel;

    /// <summary>All pieces that the next level takes, and how many of them are still to be found.</summary>
    public int CountNeeded(OrderRecipe recipe) => recipe.Rarity.GetGrid().Cells * CopiesPerLevel;
    public int CountMissing(OrderRecipe recipe) => GetFragments(recipe).Sum(count => Math.Max(0, CopiesPerLevel - count));

    public bool CanUpgrade(OrderRecipe recipe) => !IsAtMaxLevel(recipe) && CountMissing(recipe) == 0;

    public bool TryUpgrade(OrderRecipe recipe)
    {
        if (!CanUpgrade(recipe))
            return false;
        var level = GetLevel(recipe) + 1;
        Change(recipe, entry =>
        {
            entry.Level = level;
            for (var cell = 0; cell < entry.FragmentCounts.Count; cell++)
                entry.FragmentCounts[cell] -= Numbers.CopiesPerLevel;
        });
        analytics.Send("fuel_recipe_interaction", ("action_type", level == 1 ? "unlocked" : "upgraded"), ("recipe_id", recipe.RecipeId),
            ("rarity", $"{recipe.Rarity}".ToLowerInvariant()), ("level", level));
        return true;
    }

    public void AddFragments(OrderRecipe recipe, int cell, int amount) => Change(recipe, entry => entry.FragmentCounts[cell] += Math.Max(0, amount));

    RecipeCollectionEntry? Find(OrderRecipe recipe) => _save.Recipes.Find(entry => entry.RecipeId == recipe.RecipeId);

    void Change(OrderRecipe recipe, Action<RecipeCollectionEntry> change)
    {
        if (Find(recipe) is not { } entry)
            _save.Recipes.Add(entry = new() { RecipeId = recipe.RecipeId });
        entry.FragmentCounts = [.. GetFragments(recipe)];
        change(entry);
        PrefsManager.SetRecord(OrdersKeys.FuelOrdersCollectionSave, _save);
        _changed.OnNext(default);
    }
}

sealed class FuelOrdersCollectionSave
{
    public List<RecipeCollectionEntry> Recipes = [];
}

sealed class RecipeCollectionEntry
{
    public string RecipeId = "";
    public int Level;
    public List<int> FragmentCounts = [];
}

/// <summary>Into how many pieces a picture is cut.</summary>
public readonly record struct FragmentGrid(int Columns, int Rows)
{
    public int Cells => Columns * Rows;
}

public static class FragmentGrids
{
    public static FragmentGrid GetGrid(this OrderRecipeRarity rarity) => rarity switch
    {
        OrderRecipeRarity.Common => new(2, 3),
        OrderRecipeRarity.Rare => new(3, 3),
        _ => new(3, 4),
    };
}
