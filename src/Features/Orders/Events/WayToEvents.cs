namespace Features;

/// <summary>Sends the player from the cellar to the event that has what he lacks.</summary>
sealed class WayToEvents(OrdersActivator activator, OrdersProgress orders, FuelOrdersBalanceProvider balance, MUI ui, TipController tips, IEnumerable<IEventSigns> signs)
{
    /// <summary>A missing reagent comes only from events.</summary>
    public bool HasMissing => orders.Missing.Any(need => balance.Data.Access.EventOnlyItems.Contains(need.Item)) && signs.Any();

    public void RefreshShowcase() => orders.RefreshShowcase(signs.Select(sign => sign.Open)
        .FirstOrDefault(open => activator.AreRecipesOpen && open is var (type, _) && balance.Data.LevelEvent.Find(type) is { RecipeShowcase: true })?.Run);

    /// <param name="asked">What he has tapped. When there is nothing to see, he is told so there.</param>
    /// <returns>Whether he has left.</returns>
    public bool Follow(Rect asked)
    {
        var sign = signs.First();
        if (sign.Closed is { } reason)
        {
            tips.ShowTip(reason, asked);
            return false;
        }
        ui.GetWindow<OrdersScreen>().CloseByFade();
        sign.Follow(isWanted: sign.Open is var (type, _) && Pays(type));
        return true;
    }

    /// <summary>What the order in the making lacks, or else pieces of recipes.</summary>
    bool Pays(LevelEventType type) => balance.Data.LevelEvent.Find(type) is { } pass
        && (orders.Current is null ? pass.RecipeShowcase : orders.Missing.Any(need => pass.Rewards.Any(reward => reward.ToReward(OrderRewards.Source).ID == need.Item.AsReward(1, OrderRewards.Source).ID)));
}
