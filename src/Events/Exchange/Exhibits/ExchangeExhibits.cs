using Gallery;
using R3;

namespace Events;

/// <summary>The exchange as it is in each event: something is sold out, something is to come, and a present is there at first.</summary>
sealed class ExchangeExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of(nameof(ExchangeWindow), Barbecue.Plan.Event);
        yield return Of("exchange-present", Barbecue.Plan.Event, hasPresent: true);
        yield return Of("exchange-fest", BurningFest.Plan.Event);
        yield return Of("exchange-mine", GoldRushGame.Definition);
        yield return Of("exchange-last", GoldRushGame.Definition, isLast: true);
        yield return WindowExhibit.Of<LastTradePopup>();
        yield return Of("exchange-cards", CardMadnessGame.Definition);
        yield return Of("exchange-yard", BackyardGame.Definition);
    }

    static Exhibit Of(string name, EventDefinition definition, bool hasPresent = false, bool isLast = false) => WindowExhibit.Of<ExchangeWindow>((window, level) =>
    {
        var live = new LiveEvent(definition, level.Get<FeatureGates>().Of("sample-exchange"), level.Get<LiveOpsService>(), level.Get<MAnalytics>());
        live.Show(CalendarEventState.Active, null, 93_784);
        var exchange = new Exchange(live, new ReactiveProperty<int>(5), level.Get<ExchangeDesk>()) { IsLastChance = isLast };
        exchange.Coins.SetAtLeast(500);
        string[] bought = hasPresent ? [] : [exchange.Present!.Id, .. Enumerable.Repeat(exchange.Goods[2].Id, 2), .. Enumerable.Repeat(exchange.Goods[3].Id, 5)];
        foreach (var good in bought)
            exchange.Buy(good)?.Detach();
        exchange.Coins.Spend(exchange.Coins.CurrentAmount - 58);
        window.Open(exchange);
    }, name);
}
