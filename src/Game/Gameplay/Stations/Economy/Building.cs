using R3;

namespace Game;

/// <summary>The economy of one business: how far it is, what it earns and what the next step costs.</summary>
public sealed class Building
{
    readonly MLevelStats _levelStats;
    readonly LevelBalanceService _balance;
    readonly IPriceValueCalculator _prices;
    readonly IIncomeValueCalculator _incomes;
    readonly IBuildingGemsPriceCalculator? _gems;

    public Building(StationId station, int stationIndex, MLevelStats levelStats, LevelBalanceService balance,
        IPriceValueCalculator prices, IIncomeValueCalculator incomes,
        IBuildingGemsPriceCalculator? gems)
    {
        (Station, StationIndex, Stat) = (station, stationIndex, levelStats.Stats.GetStat(station));
        (_levelStats, _balance, _prices, _incomes, _gems) = (levelStats, balance, prices, incomes, gems);
        ReactiveCanUnlock = Stat.UpgradedLevelNumber.Select(static level => level == 0).ToReadOnlyReactiveProperty();
        ReactiveCanRenovate = Stat.UpgradedLevelNumber.CombineLatest(Stat.Renovated,
            (level, isRenovated) => level > 0 && !isRenovated && level == RenovationLevel).ToReadOnlyReactiveProperty();
        ReactiveCanUpgrade = Stat.UpgradedLevelNumber.CombineLatest(levelStats.Stats.BuildingMaxLevel, ReactiveCanRenovate,
            static (level, max, mustRenovate) => level > 0 && level < max && !mustRenovate)
            .ToReadOnlyReactiveProperty();
    }

    public StationId Station { get; }

    /// <summary>Its place in the order in which the businesses of the level open.</summary>
    public int StationIndex { get; }
    public StationStat Stat { get; }

    /// <summary>0 while nothing is built.</summary>
    public int CurrentLvl => Stat.UpgradedLevelNumber.Value;
    public ReadOnlyReactiveProperty<int> ReactiveCurrentLvl => Stat.UpgradedLevelNumber;
    public bool IsOpen => CurrentLvl > 0;

    /// <summary>Whether it can be built or upgraded with the stars earned so far, whatever it costs.</summary>
    public ReadOnlyReactiveProperty<bool> ReactiveCanUnlock { get; }
    public ReadOnlyReactiveProperty<bool> ReactiveCanUpgrade { get; }

    /// <summary>The business has to be renovated before it can grow further. Until then it doesn't earn what its last star promises.</summary>
    public ReadOnlyReactiveProperty<bool> ReactiveCanRenovate { get; }
    public bool CanRenovate => ReactiveCanRenovate.CurrentValue;
    public bool IsRenovated => IsRenovationAvailable && Stat.Renovated.Value;

    /// <summary>Whether businesses are renovated on this level at all.</summary>
    public bool IsRenovationAvailable => RenovationLevel > 0;
    public float RenovationDuration => _balance.BalanceConfig.GetRenovationDuration(StationIndex);
    public SafeDouble RenovationCost => _prices.GetRenovationPrice(StationIndex);

    public bool IsMaxLevelAtAllReached => CurrentLvl >= _balance.BalanceConfig.MaxBuildingsLevel;

    /// <summary>Stars earned by upgrades. The balance counts one for the building itself, which isn't shown.</summary>
    public int Stars => Math.Max(0, _balance.BalanceConfig.StarsConfig.GetCurrentStars(CurrentLvl) - 1);

    /// <summary>Places to serve cars that the business has at its level.</summary>
    public int OpenStations => _balance.BalanceConfig.GetUnlockedStationsFor(CurrentLvl);

    public SafeDouble NextUpgradeCost => _prices.GetUpgradePrice(StationIndex, CurrentLvl);

    /// <summary>What one service brings, before all that multiplies the income of the level.</summary>
    public SafeDouble CurrentIncome => GetIncome(CurrentLvl);

    /// <summary>Seconds that one service takes.</summary>
    public float ProcessingDuration => _levelStats.Stats.GetProcessDuration(Station, _balance.BalanceConfig.GetStationDuration(StationIndex));

    /// <summary>Takes the price of the next step, which may be the renovation. False when the player doesn't have it.</summary>
    public bool TryPay()
    {
        var price = CanRenovate ? RenovationCost : NextUpgradeCost;
        if (_levelStats.Stats.Money.CurrentValue < price)
            return false;
        _levelStats.Stats.AddMoneyAndNotify(-price);
        return true;
    }

    /// <summary>The price of the next step in gems, where gems can pay it.</summary>
    public bool TryGetNextStepGemsCost(out int gems)
    {
        gems = 0;
        return _gems?.TryCalculate(CanRenovate ? RenovationCost : NextUpgradeCost, out gems) == true;
    }

    /// <summary>What one service brings at a level. The star that asks for a renovation pays only after it.</summary>
    public SafeDouble GetIncome(int level) => level > 0 && level == RenovationLevel && !Stat.Renovated.Value
        ? _incomes.GetProfit(StationIndex, level) / _incomes.GetAutoMultiplierForLevel(StationIndex, level).AsSafeDouble()
        : _incomes.GetProfit(StationIndex, level);

    int RenovationLevel => _balance.BalanceConfig.GetRenovationLevel(StationIndex);
}
