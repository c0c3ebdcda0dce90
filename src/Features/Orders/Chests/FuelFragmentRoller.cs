namespace Features;

/// <summary>Draws the pieces in a fuel chest. Those that the player lacks come more often.</summary>
public sealed class FuelFragmentRoller(FuelOrdersChestGradeEntry chest, float pity)
{
    /// <param name="recipes">Each with how many the player has of its pieces.</param>
    /// <returns>Empty when no recipe can use pieces of this chest.</returns>
    public IReadOnlyList<FuelFragment> Roll(IEnumerable<(OrderRecipe Recipe, IReadOnlyList<int> Fragments)> recipes)
    {
        var cells = (
            from entry in recipes
            where chest.Find(entry.Recipe.Rarity) is not null
            from cell in entry.Fragments.Index()
            select (Fragment: new FuelFragment(entry.Recipe, cell.Index), IsMissing: cell.Item == 0)).ToArray();
        var drops = new List<FuelFragment>();

        // What is guaranteed comes first, then what is allowed, and the chest is filled in any case.
        foreach (var quota in chest.Rarities.OrderByDescending(quota => quota.Rarity))
            while (Count(quota.Rarity) < quota.Min && TryDraw(rarity => rarity == quota.Rarity, leastWeight: 1)) { }
        while (TryDraw(rarity => Count(rarity) < chest.Find(rarity)!.Max)) { }
        while (TryDraw(_ => true)) { }
        return drops;

        int Count(OrderRecipeRarity rarity) => drops.Count(drop => drop.Recipe.Rarity == rarity);

        bool TryDraw(Func<OrderRecipeRarity, bool> isAllowed, float leastWeight = 0)
        {
            var open = cells.Where(cell => isAllowed(cell.Fragment.Recipe.Rarity) && Weight(cell) > 0).ToArray();
            if (drops.Count == chest.FragmentCount || open is [])
                return false;
            drops.Add(open.GetRandomWeight(Weight).Fragment);
            return true;

            int Weight((FuelFragment Fragment, bool IsMissing) cell) =>
                (int)(100 * Math.Max(leastWeight, chest.Find(cell.Fragment.Recipe.Rarity)!.Weight) * (cell.IsMissing && !drops.Contains(cell.Fragment) ? pity : 1));
        }
    }
}
