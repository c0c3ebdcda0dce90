using Gallery;
using R3;

namespace Events;

/// <summary>The exchange of each event, with goods that are sold out, goods that are still locked, and the first present.</summary>
sealed class ExchangeExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of(nameof(ExchangeWindow), Barbecue.Plan.Event);
        yield return Of("exchange-present", Barbecue.Plan.Event, hasPresent: true);
        yield return Of("exchange-packs", Barbecue.Plan.Event, showsBack: true);
        yield return Of("exchange-away", Barbecue.Plan.Event, isAway: true);
        yield return Of("exchange-fest", BurningFest.Plan.Event);
        yield return Of("exchange-mine", GoldRushGame.Definition);
        yield return Of("exchange-last", GoldRushGame.Definition, isLast: true);
        yield return Of("exchange-many", GoldRushGame.Definition with { Exchange = GoldRushGame.Definition.Exchange! with { FromEvent = static (_, _) => Many } }, hasPresent: true);
        yield return WindowExhibit.Of<LastTradePopup>();
        yield return Of("exchange-cards", CardMadnessGame.Definition);
        yield return Of("exchange-yard", BackyardGame.Definition);
        yield return Of("exchange-yard-away", BackyardGame.Definition, isAway: true);
        // The last step of the lessons that lead to the salesman.
        yield return new LevelExhibit("event-lessons", "exchange-exit", level =>
        {
            var guide = level.Get<BaseTutorialService>().BeginRun().Guide(typeof(ExchangeWindow));
            ((LevelExhibit)Of("", Barbecue.Plan.Event)).Open(level);
            var shop = level.Get<MUI>().GetWindow<ExchangeWindow>();
            guide.LetStay(shop, shop.Words).Detach();
        });
    }

    /// <summary>More goods than the salesman has pockets.</summary>
    static RemoteLteSoftShopConfig Many => new(1, 30, 0, "", [.. Enumerable.Range(1, 9).Select(number =>
        new PlacementConfigOptimized(new() { Par0 = nameof(RewardId.CurrencyGem), Par1 = nameof(RewardType.Currency), Par2 = $"{number}" }, number * 5, 3, 0, $"{number}"))]);

    static Exhibit Of(
        string name, EventDefinition definition, bool hasPresent = false, bool isLast = false, bool showsBack = false, bool isAway = false) => WindowExhibit.Of<ExchangeWindow>((window, level) =>
    {
        var live = new LiveEvent(definition, level.Get<FeatureGates>().Of("sample-exchange"), level.Get<LiveOpsService>(), level.Get<MAnalytics>());
        live.Show(CalendarEventState.Active, null, 93_784);
        ExchangeRuns.Decide(live, comes: !isAway);
        var exchange = new Exchange(live, new ReactiveProperty<int>(5), level.Get<ExchangeDesk>()) { IsLastChance = isLast };
        exchange.Coins.SetAtLeast(500);
        // In a game that has been played for a while, the present is taken already.
        string[] bought = hasPresent || isAway ? []
            : [.. exchange.Present is { } present ? [present.Id] : Array.Empty<string>(), .. Enumerable.Repeat(exchange.Goods[2].Id, 2), .. Enumerable.Repeat(exchange.Goods[3].Id, 5)];
        foreach (var good in bought)
            exchange.Buy(good)?.Detach();
        exchange.Coins.Spend(exchange.Coins.CurrentAmount - 58);
        window.Open(exchange);
        if (showsBack)
            window.Node.All<BottomTab>().Last().Click();
    }, name);
}
