namespace Features;

/// <summary>What is in fuel chests.</summary>
public sealed class FuelChests(OrdersActivator activator, FuelOrdersBalanceProvider balance, OrdersCollection collection) : IChestContents
{
    static readonly LootBoxType[] Types = [LootBoxType.fuel_chest_common, LootBoxType.fuel_chest_rare, LootBoxType.fuel_chest_epic];

    /// <summary>Set by a lesson: the next chest holds so many missing pieces of this recipe, and nothing else. Until then, the shop gives away such a chest.</summary>
    public (OrderRecipe Recipe, int Amount)? Scripted { get; set; }

    public IReadOnlyList<Reward>? GetRewards(LootBoxType type)
    {
        var grade = (OrderRecipeRarity)Array.IndexOf(Types, type);
        if (grade < 0 || !activator.IsActive)
            return null;
        var (pieces, quotas) = (balance.Data.Chests.GetGrade(grade).FragmentCount, FindQuotas(grade).ToArray());
        return quotas switch
        {
            [] => [Gems(grade)],
            [var only] => [FuelFragment.Unknown(pieces, only.Rarity)],
            _ =>
            [
                .. quotas.Select(quota => FuelFragment.Unknown(quota.Min, quota.Rarity)).Append(FuelFragment.Unknown(pieces - quotas.Sum(quota => quota.Min)))
                    .Where(listed => listed.GetIntAmount() > 0),
            ],
        };
    }

    /// <summary>When all recipes are complete, a chest pays gems.</summary>
    public IReadOnlyList<Reward> Draw(LootBoxType type)
    {
        var grade = (OrderRecipeRarity)Array.IndexOf(Types, type);
        var drops = TakeScripted() ?? new FuelFragmentRoller(balance.Data.Chests.GetGrade(grade), balance.Data.Chests.PityMultiplier).Roll(Open);
        return drops is [] ? [Gems(grade)] : [.. drops.CountBy(drop => drop).Select(drop => drop.Key.AsReward(drop.Value, RewardSource.LootBox))];
    }

    public static LootBoxType TypeOf(OrderRecipeRarity grade) => Types[(int)grade];

    /// <summary>Null while such chests aren't sold, or hold nothing for the player.</summary>
    public LootBoxPurchaseInfo? FindWare(OrderRecipeRarity grade) =>
        balance.Data.ChestSources.Shop.Find(slot => slot.Grade == grade && slot.IsOn) is { } slot && FindQuotas(grade).Any()
            ? new(TypeOf(grade), slot.PriceGems, slot.Amount, IsGift: Scripted?.Recipe.Rarity == grade) : null;

    /// <summary>Of the rarities that such a chest can still hold for the player.</summary>
    IEnumerable<FuelOrdersChestRarityQuota> FindQuotas(OrderRecipeRarity grade) =>
        Open.Select(entry => balance.Data.Chests.GetGrade(grade).Find(entry.Recipe.Rarity)).OfType<FuelOrdersChestRarityQuota>().Distinct();

    Reward Gems(OrderRecipeRarity grade) => new(RewardId.CurrencyGem, RewardType.Currency, balance.Data.Chests.CompleteGems[(int)grade], RewardSource.LootBox);

    /// <summary>Until the player collects pieces of recipes, only those that he knows get any.</summary>
    IEnumerable<(OrderRecipe Recipe, IReadOnlyList<int> Fragments)> Open =>
        from recipe in activator.AreRecipesOpen ? balance.Recipes : collection.Known
        where !balance.Data.Chests.ExcludeMaxLevelRecipes || !collection.IsAtMaxLevel(recipe)
        select (recipe, collection.GetFragments(recipe));

    IReadOnlyList<FuelFragment>? TakeScripted()
    {
        if (Scripted is not { } scripted)
            return null;
        Scripted = null;
        var missing = collection.GetFragments(scripted.Recipe).Index().Where(cell => cell.Item == 0).Take(scripted.Amount);
        return missing.Select(cell => new FuelFragment(scripted.Recipe, cell.Index)).ToArray() is { Length: > 0 } drops ? drops : null;
    }
}
