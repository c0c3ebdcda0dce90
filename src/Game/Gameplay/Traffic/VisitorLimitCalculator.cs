namespace Game;

/// <summary>How many cars may be on the level. Those that come for orders take the share of one station.</summary>
public sealed class VisitorLimitCalculator(MLevelStats stats)
{
    int _orderCars;

    public void AddOrderCar() => _orderCars++;
    public void RemoveOrderCar() => _orderCars--;

    public int GetLimit()
    {
        var visitors = stats.Stats.VisitorAmount.CurrentValue;
        if (_orderCars == 0)
            return visitors;
        var stations = Math.Max(1, stats.Stats.GetUnlockedStationsWithEmployees().Count());
        return Math.Max(visitors, visitors - visitors / stations + _orderCars);
    }
}
