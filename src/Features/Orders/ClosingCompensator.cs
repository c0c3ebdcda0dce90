namespace Features;

/// <summary>When fuel orders are closed for good, the player is told, and has a letter with gems for the rare things that were his in them, and for his money.</summary>
sealed class ClosingCompensator(
    OrdersActivator activator, FuelOrdersBalanceProvider balance, OrdersStorage storage, OrdersCollection collection, OrdersProgress orders, RewardService rewards,
    ILocalLetters mailbox) : ICompensator
{
    public Compensation? GetCompensation()
    {
        if (!activator.IsClosed || PrefsManager.GetBool(OrdersKeys.FuelOrdersV2Deactivated))
            return null;
        var worth = CountGems();
        // A player who was never down there isn't told anything.
        if (worth == 0 && orders.IsNew)
            return null;
        // What is brewing is paid as if it were done, without what only the cellar had a use for.
        var pay = orders.Current is { AutoBuildUntil: > 0 } order ? order.Pay.Where(reward => !rewards.IsRewardBlocked(reward)).ToArray() : [];
        var owesNothing = worth == 0 && pay.Length == 0;
        return new("orders_title", owesNothing ? "orders_closed_nothing" : "orders_closed_text", [], () =>
        {
            PrefsManager.SetBool(OrdersKeys.FuelOrdersV2Deactivated, true);
            if (!owesNothing)
                mailbox.TryAdd(new("fuel_orders_compensation", "orders_closed_letter_title", "orders_closed_letter",
                    [new(RewardId.CurrencyGem, RewardType.Currency, Math.Max(1, worth)), .. pay]) { Sender = Cast.Rusty.Name });
        }) { SubTitle = "orders_closed" };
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
