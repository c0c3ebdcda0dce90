using Gallery;

namespace Features;

sealed class OrdersExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<OrdersScreen>((screen, level) => Open(screen, level));
        yield return WindowExhibit.Of<OrdersScreen>((screen, level) => Open(screen, level, stages: 1), "orders-brewing");
        yield return WindowExhibit.Of<OrdersScreen>((screen, level) => Open(screen, level, stages: 0), "orders-missing");
        yield return WindowExhibit.Of<OrdersScreen>((screen, level) => Open(screen, level, stages: 3), "orders-ready");
        yield return WindowExhibit.Of<OrdersScreen>((screen, level) =>
        {
            foreach (var recipe in level.Get<FuelOrdersBalanceProvider>().Recipes)
                for (var cell = 0; cell < recipe.Rarity.GetGrid().Cells; cell++)
                    level.Get<OrdersCollection>().AddFragments(recipe, cell, (cell * 7 + recipe.RecipeId[^1]) % 5 == 0 ? 0 : 1);
            level.Get<OrdersActivator>().RecipesGate.Open();
            Open(screen, level);
            ((OrdersScreen)screen).Leaf(toRecipes: true);
        }, "recipes");
        yield return WindowExhibit.Of<MissingReagentsPopup>((popup, level) => Open(popup, level, stages: 0), "orders-missing-popup");
        yield return new LevelExhibit("orders", "stalled-order", level =>
        {
            Stall(level);
            level.Get<ReagentInvestor>().Meet();
        });
        yield return WindowExhibit.Of<CancelOrderPopup>((popup, level) => Open(popup, level, stages: 1));
        yield return WindowExhibit.Of<DeficitOfferPopup>((popup, level) =>
        {
            Stall(level);
            level.Get<DeficitOffer>().TryBegin();
            popup.OpenByFade();
        });
        yield return new LevelExhibit("orders", "orders-banner", level =>
        {
            Stall(level);
            level.Get<DeficitOffer>().TryBegin();
            level.Get<MUI>().Overlay.Add(Node.Ui("banner").Sized(IShopSection.OfferWidth, IShopSection.OfferHeight).At(Corner.Center)
                .With(level.Get<DeficitOfferBanner>().Build(new()).Fill()));
        });
        yield return WindowExhibit.Of<ShelfUpgradePopup>();
        yield return WindowExhibit.Of<OrdersInfoPopup>();
    }

    /// <summary>An order waits for reagents.</summary>
    static void Stall(Scope level)
    {
        level.Get<OrdersActivator>().OrdersGate.Open();
        level.Get<OrdersProgress>().SelectOrder(1);
        level.Get<OrdersStorage>().Take(level.Get<OrdersProgress>().Recipe!, 0, 3);
    }

    /// <param name="stages">How many are over, or being brewed. None where nothing is chosen yet.</param>
    static void Open(Window window, Scope level, int? stages = null)
    {
        var (orders, shelf) = (level.Get<OrdersProgress>(), level.Get<OrdersStorage>());
        if (stages is not { } done)
        {
            foreach (var (place, item) in Reagents.All.Index())
                shelf.Add(item, 31 - place * 7, new("quest"));
            window.OpenByFade();
            return;
        }
        orders.SelectOrder(1);
        // The very first order has brought all its reagents along.
        shelf.Take(orders.Recipe!, 0, 3);
        foreach (var need in orders.Recipe!.GetReagents(0, Math.Min(3, done + 1)))
            shelf.Add(need.Item, done == 0 ? need.Amount / 2 : need.Amount, new("shop"));
        orders.StartOrderProcessing();
        if (done > 0)
            orders.Current!.StageBegan -= TimeSpan.FromSeconds(orders.Recipe.Stages[0].TimeSeconds + (done == 3 ? 1e5 : orders.Recipe.Stages[1].TimeSeconds * .4)).Ticks;
        orders.Tick(OrderStageStartReason.auto);
        window.OpenByFade();
    }
}
