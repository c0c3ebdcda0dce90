namespace Game;

/// <summary>
/// Estimates what a station earns a second, without simulating traffic. Managers and everything that multiplies the whole level aren't counted.
/// The level's state may be the running one or a made-up one.
/// </summary>
public sealed class IncomePerSecondCalculator(ILevelBalanceConfig balance, IIncomeValueCalculator incomes, IReadOnlyList<StationId> stations, LevelStats stats)
{
    /// <summary>
    /// Seconds in which a place earns nothing between two cars, while one leaves and the next drives up from where it has waited at the driveway.
    /// </summary>
    const float RoadTime = 3;

    /// <summary>What the first station earns when it is new and has one worker.</summary>
    public SafeDouble FirstIncomePerSecond => incomes.GetProfit(0, 1) * (1 / (Duration(0) + RoadTime)).AsSafeDouble();

    /// <summary>Estimates by the number of places that are busy at the same time.</summary>
    /// <param name="station">The station's place in build order.</param>
    public SafeDouble GetIncomePerSecondV4(int station)
    {
        if (!Earns(station))
            return SafeDouble.Zero;
        var busyPlaces = Math.Min(StaffedPlaces(station), CarsAtEach(Visitors));
        var multiplier = RenovationMultiplier(station) * Stat(station).ProfitMultiplier.Value;
        return Profit(station) * (multiplier * busyPlaces / (Duration(station) + RoadTime)).AsSafeDouble();
    }

    /// <summary>
    /// Estimates by how long the station's share of the cars takes to be served. The way of a car costs no time while others are being served.
    /// </summary>
    /// <param name="station">The station's place in build order.</param>
    public SafeDouble GetIncomePerSecondDefault(int station)
    {
        if (!Earns(station))
            return SafeDouble.Zero;
        var (places, duration) = (StaffedPlaces(station), Duration(station));
        var allButOne = MathF.Floor(CarsAtEach(Visitors - 1) / places) * duration;
        var all = MathF.Ceiling(CarsAtEach(Visitors) / places) * duration;
        return Profit(station) * (CarsAtEach(Visitors) / (all + Math.Max(0, RoadTime - allButOne))).AsSafeDouble();
    }

    int Visitors => stats.VisitorAmount.CurrentValue;
    StationStat Stat(int station) => stats.GetStat(stations[station]);
    int Level(int station) => Stat(station).UpgradedLevelNumber.Value;
    bool Earns(int station) => Visitors > 0 && StaffedPlaces(station) > 0;
    int StaffedPlaces(int station) => Math.Min(Stat(station).EmployeeIndices.Count, balance.GetUnlockedStationsFor(Level(station)));
    float CarsAtEach(int visitors) => (float)visitors / stats.GetUnlockedBuildingAmount();
    float Duration(int station) => stats.GetProcessDuration(stations[station], balance.GetStationDuration(station));
    SafeDouble Profit(int station) => incomes.GetProfit(station, Level(station));

    /// <summary>The last star before a renovation raises the income only once the station is renovated.</summary>
    double RenovationMultiplier(int station) =>
        Level(station) == balance.GetRenovationLevel(station) && !Stat(station).Renovated.Value
            ? 1.0 / incomes.GetAutoMultiplierForLevel(station, Level(station))
            : 1;
}
