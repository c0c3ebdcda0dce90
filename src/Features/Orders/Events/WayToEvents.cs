namespace Features;

/// <summary>Sends the player from the cellar to the event that has what he lacks.</summary>
sealed class WayToEvents(OrdersActivator activator, OrdersProgress orders, FuelOrdersBalanceProvider balance, MUI ui, IEnumerable<IEventSigns> signs)
{
    /// <summary>A missing reagent comes only from events, and one is on.</summary>
    public bool HasMissing => orders.Missing.Any(need => balance.Data.Access.EventOnlyItems.Contains(need.Item)) && signs.Any(sign => sign.Open is not null);

    public void RefreshShowcase() => orders.RefreshShowcase(signs.Select(sign => sign.Open)
        .FirstOrDefault(open => activator.AreRecipesOpen && open is var (type, _) && balance.Data.LevelEvent.Find(type) is { RecipeShowcase: true })?.Run);

    public void Follow()
    {
        ui.GetWindow<OrdersScreen>().CloseByFade();
        signs.First().Follow();
    }
}
