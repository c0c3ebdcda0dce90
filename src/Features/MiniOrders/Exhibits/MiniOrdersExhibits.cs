using Gallery;

namespace Features;

sealed class MiniOrdersExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of("mini-orders", _ => { });
        yield return Of("mini-orders-convoy", orders =>
        {
            orders.ReportCarServed();
            orders.ReportCarServed();
        }, isAccepted: true);
        yield return Of("mini-orders-pause", orders => orders.Reject());
        yield return WindowExhibit.Of<MiniOrdersInfoPopup>();
        yield return new LevelExhibit("levels", "mini-orders-road", level =>
        {
            var orders = Prepare(level);
            orders.Accept(orders.Pool[0]);
        });
    }

    static Exhibit Of(string name, Action<MiniOrdersService> act, bool isAccepted = false) => WindowExhibit.Of<MiniOrdersWindow>((window, level) =>
    {
        var orders = Prepare(level);
        if (isAccepted)
            orders.Accept(orders.Pool[0]);
        act(orders);
        window.OpenByFade();
    }, name);

    /// <summary>Three companies stand at the gates, one of them in a hurry.</summary>
    static MiniOrdersService Prepare(Engine.Scope level)
    {
        var orders = level.Get<MiniOrdersService>();
        foreach (var business in level.Get<ILevelFacts>().Stations.Take(2))
        {
            level.Get<MLevelStats>().Stats.SetStationLevel(business, 20);
            level.Get<MLevelStats>().Stats.AddEmployee(business, 0);
        }
        PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersPoolsUntilVip, 1);
        orders.Gate.Open();
        orders.Tick();
        orders.Look();
        return orders;
    }
}
