namespace Features;

/// <summary>Sends the player from the cellar to the event that has what he lacks.</summary>
sealed class WayToEvents(
    OrdersActivator activator, OrdersProgress orders, FuelOrdersBalanceProvider balance, LiveOpsService liveOps, MUI ui, TipController tips, IEnumerable<IEventSigns> signs)
{
    /// <summary>The player lacks a reagent that only comes from events.</summary>
    public bool HasMissing => orders.Missing.Any(need => balance.Data.Access.EventOnlyItems.Contains(need.Item)) && signs.Any();

    public void RefreshShowcase() => orders.RefreshShowcase(
        signs.Select(sign => sign.Open)
            .FirstOrDefault(open => activator.AreRecipesOpen && open is var (type, _) && balance.Data.LevelEvent.Find(type) is { ShowsRecipes: true })?.Run,
        areEventsKnown: liveOps.IsActive);

    /// <param name="asked">What the player has tapped. If he can't go to any event, a tip there says why.</param>
    /// <returns>Whether the player has left the cellar.</returns>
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

    /// <summary>Whether the event's pass pays something that the order in the making lacks, or pieces of recipes if there is no order.</summary>
    bool Pays(LevelEventType type) => balance.Data.LevelEvent.Find(type) is { } pass
        && (orders.Current is null
            ? pass.ShowsRecipes
            : orders.Missing.Any(need => pass.Rewards.Any(reward => reward.ToReward(OrderRewards.Source).ID == need.Item.AsReward(1, OrderRewards.Source).ID)));
}
