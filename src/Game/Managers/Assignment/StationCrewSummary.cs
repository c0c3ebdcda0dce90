using Engine;

namespace Game;

/// <summary>The places of a station, and below them what its managers achieve: how much more it earns, and whether it needs the player's taps.</summary>
public sealed class StationCrewSummary(IReadOnlyList<ManagerAssignSlot> slots, Stat profit, Stat auto) : Component
{
    StationCrews _crews;
    IManagerCurrencyProvider _currency;

    /// <summary>The main one first.</summary>
    public IReadOnlyList<ManagerAssignSlot> Slots => slots;

    public Rect ProfitRect => profit.Rect;

    void Construct(StationCrews crews, IManagerCurrencyProvider currency) => (_crews, _currency) = (crews, currency);

    public void Show(StationId station, bool animate)
    {
        for (var place = 0; place < slots.Count; place++)
        {
            slots[place].Node.ActiveSelf = place == 0 || _currency.AllowMultipleManagers;
            slots[place].UpdateVisual(_crews, station, place);
        }
        var crew = _crews.Of(station);
        Show(profit, crew.Multiplier.Times());
        Show(auto, OnOrOff(crew.IsAutomated));

        void Show(Stat stat, string value)
        {
            if (animate && stat.Value != value)
                stat.PunchScale(.12f, .4f, 1).Unscaled();
            stat.Value = value;
        }
    }

    public static string OnOrOff(bool isOn) => Letters.Verdict((isOn ? "auto_on" : "auto_off").Localized(), isOn);
}

partial class Kit
{
    public StationCrewSummary StationCrewSummary(float slotWidth)
    {
        ManagerAssignSlot[] slots = [.. Enumerable.Range(0, StationCrews.MostPlaces).Select(_ => ManagerAssignSlot(slotWidth))];
        var (profit, auto) = (Stat(Art.Icon.Profit, "Profit"), Stat(Art.Icon.Auto, "auto_collect"));
        var summary = new StationCrewSummary(slots, profit, auto);
        Column(WideGap, Row(30, [.. slots.Select(slot => slot.Node)]), Row(profit, auto)).Node.Add(summary);
        return summary;
    }
}
