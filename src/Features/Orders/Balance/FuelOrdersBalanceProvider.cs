namespace Features;

/// <summary>Knows the numbers of fuel orders, and what they come to. They stay the same while a level runs.</summary>
public sealed class FuelOrdersBalanceProvider(MRemoteConfig remote)
{
    public FuelOrdersBalanceData Data { get; } = VersionedDocuments.Choose<FuelOrdersBalanceData>(
        GetSent(remote), OrdersKeys.FuelOrdersBalanceKey, FuelOrdersBalanceData.Document, isForEveryone: true);

    public IReadOnlyList<OrderRecipe> Recipes => Data.Recipes.Recipes;

    /// <summary>From the plainest to the one that pays best.</summary>
    public IEnumerable<OrderRecipe> Sorted =>
        from recipe in Recipes
        let pay = Data.OrderRewards.GetSlots(recipe.RecipeId)
        orderby recipe.Rarity, pay.Count, pay.Max(slot => slot.Type.GetRank())
        select recipe;

    /// <summary>Null for a recipe that a newer document has dropped.</summary>
    public OrderRecipe? GetRecipe(string id) => Data.Recipes.Recipes.Find(recipe => recipe.RecipeId == id);

    public int GetStageSkipPriceGems(double secondsLeft) =>
        AtLeastOne(Data.SkipPriceBaseGems * Math.Pow(Math.Max(0, secondsLeft) / 60 / Data.SkipPriceReferenceMinutes, Data.SkipPriceExponent));

    public int GetMissingReagentsPriceGems(IEnumerable<FuelOrdersItemAmount> missing) =>
        AtLeastOne(missing.Sum(need => need.Amount * (Data.MissingReagentPrices.Find(price => price.Item == need.Item)?.PriceGems ?? 0)));

    /// <summary>The server's document. Its version stands in it, or in a remote value of its own.</summary>
    static string GetSent(MRemoteConfig remote) =>
        remote.GetDocument("fuel_orders_balance").Trim() is ['{', .. var rest] && remote.GetIntValue("fuel_orders_balance_version") is > 0 and var version
            ? $"{{ \"Version\": {version}, {rest}" : remote.GetDocument("fuel_orders_balance");

    static int AtLeastOne(double gems) => (int)Math.Max(1, Math.Ceiling(gems));
}
