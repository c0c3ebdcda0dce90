using R3;

namespace Game;

/// <summary>The economy of one business: how far it is, what it earns and what the next step costs.</summary>
public sealed class Building(StationId station, int stationIndex, MLevelStats levelStats, IStationNumbers numbers)
{
    /// <summary>Seconds that a service takes at least.</summary>
    const float ShortestService = .1f;

    readonly StationStat _stat = levelStats.Stats.GetStat(station);

    public StationId Station => station;

    /// <summary>Its place in the order in which the businesses of the level open.</summary>
    public int StationIndex => stationIndex;
    public StationStat Stat => _stat;

    /// <summary>0 while nothing is built.</summary>
    public int CurrentLvl => _stat.UpgradedLevelNumber.Value;
    public bool IsOpen => CurrentLvl > 0;

    public SafeDouble NextUpgradeCost => numbers.GetUpgradePrice(stationIndex, CurrentLvl);

    /// <summary>What one service brings, before all that multiplies the income of the level.</summary>
    public SafeDouble CurrentIncome => numbers.GetProfit(stationIndex, CurrentLvl);

    /// <summary>Seconds that one service takes.</summary>
    public float ProcessingDuration =>
        Math.Max(ShortestService, (numbers.GetStationDuration(stationIndex) - _stat.DurationOffset.Value) / _stat.SpeedMultiplier.Value);

    /// <summary>Places to serve cars that the business has at its level.</summary>
    public int OpenStations => numbers.Stages.Count(level => level <= CurrentLvl);
}
