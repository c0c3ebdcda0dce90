namespace Game;

/// <summary>Income of one visit that waits to be collected.</summary>
/// <param name="Car">The car that has paid. It can't leave before the income is collected.</param>
public sealed record IncomePin(WaystallStation Station, TrafficCar Car, SafeDouble Amount);

/// <summary>All income of one business that waits to be collected.</summary>
public sealed class WaystallBuildingSafeData
{
    readonly List<IncomePin> _pins = [];

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<IncomePin> Pins => _pins;

    internal void AddPin(IncomePin pin) => _pins.Add(pin);
    internal bool Take(IncomePin pin) => _pins.Remove(pin);
}
