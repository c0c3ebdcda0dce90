namespace Features;

/// <summary>A piece of a recipe's picture. As a reward it is an order item that says which one it is.</summary>
/// <param name="Cell">The place of the piece, row by row.</param>
public sealed record FuelFragment(OrderRecipe Recipe, int Cell)
{
    const string Rarity = "rarity";
    const int AnyRarity = -1;

    public Reward AsReward(int amount, RewardSource source) =>
        new(RewardId.OrderAny, RewardType.Order, amount, source, new Dictionary<string, int> { [Recipe.RecipeId] = Cell });

    /// <summary>Stands for pieces that are still to be drawn.</summary>
    /// <param name="rarity">None where that is left to chance, too.</param>
    public static Reward Unknown(int amount, OrderRecipeRarity? rarity = null) =>
        new(RewardId.OrderAny, RewardType.Order, amount, RewardSource.LootBox, new Dictionary<string, int> { [Rarity] = (int?)rarity ?? AnyRarity });

    public static FuelFragment? Find(Reward reward, IEnumerable<OrderRecipe> recipes) =>
        reward.ID != RewardId.OrderAny ? null : recipes
            .Select(recipe => reward.TryGetArg(recipe.RecipeId, out var cell) ? new FuelFragment(recipe, cell) : null)
            .FirstOrDefault(fragment => fragment is not null);

    public static bool IsUnknown(Reward reward) => reward.ID == RewardId.OrderAny && reward.TryGetArg(Rarity, out _);

    public static OrderRecipeRarity? FindRarity(Reward reward) =>
        IsUnknown(reward) && reward.TryGetArg(Rarity, out var rarity) && rarity != AnyRarity ? (OrderRecipeRarity)rarity : null;
}
