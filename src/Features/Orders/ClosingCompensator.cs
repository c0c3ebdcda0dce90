namespace Features;

/// <summary>When fuel orders are closed for good, pays gems for the rare things that the player had in them, and for his money.</summary>
sealed class ClosingCompensator(OrdersActivator activator, FuelOrdersBalanceProvider balance, OrdersStorage storage, OrdersCollection collection, OrdersProgress orders) : ICompensator
{
    public Compensation? GetCompensation()
    {
        if (!activator.IsClosed || PrefsManager.GetInt(OrdersKeys.FuelOrdersV2Deactivated) != 0)
            return null;
        var worth = CountGems();
        // Whoever was never down there has nothing to be told.
        if (worth == 0 && orders.IsNew)
            return null;
        var gems = new Reward(RewardId.CurrencyGem, RewardType.Currency, Math.Max(1, worth), RewardSource.CompensationService);
        return new("orders_title", "orders_closed_text", [gems], () => PrefsManager.SetInt(OrdersKeys.FuelOrdersV2Deactivated, 1)) { SubTitle = "orders_closed" };
    }

    int CountGems()
    {
        var rates = balance.Data.Shutdown;
        return Whole(rates.GemsPerReagentTitan * storage.GetAmount(OrderItemType.reagent_titan)) + Whole(rates.GemsPerReagentZone51 * storage.GetAmount(OrderItemType.reagent_zone51))
            + balance.Recipes.Sum(recipe => Whole(RateOf(recipe.Rarity) * collection.CountPieces(recipe)))
            + Whole(rates.GemsPerUsd * PrefsManager.GetInt(OrdersKeys.FuelOrdersSpentCents) / 100);

        double RateOf(OrderRecipeRarity rarity) => rarity switch
        {
            OrderRecipeRarity.Common => 0,
            OrderRecipeRarity.Rare => rates.GemsPerRecipeCardRare,
            _ => rates.GemsPerRecipeCardEpic,
        };
    }

    static int Whole(double gems) => (int)Math.Round(gems, MidpointRounding.AwayFromZero);
}
