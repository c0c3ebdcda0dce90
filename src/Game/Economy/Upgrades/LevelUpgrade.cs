using System.Globalization;

namespace Game;

/// <summary>An upgrade of the level. It can be bought once.</summary>
public sealed class LevelUpgrade(LevelUpgradeInfo info, int index, IEnumerable<IUpgradePriceFactor> factors)
{
    /// <summary>The number of different names for upgrades that bring more cars.</summary>
    const int Lures = 7;

    SafeDouble _price = info.Price;
    double _managerCoefficient = 1;

    public LevelUpgradeInfo Info => info;

    /// <summary>The place in the level's list, by which saves know the upgrade.</summary>
    public int Index => index;

    /// <summary>The current price, in gems or money, exactly as the screen shows it.</summary>
    public SafeDouble Cost => info.CostsGems
        ? _price
        : DoubleConverter.GetRightRounded(
            factors.Aggregate(_price * _managerCoefficient.AsSafeDouble(), (price, factor) => price * factor.Factor.AsSafeDouble()));

    /// <summary>The key of the upgrade's name. With "_info" behind it, it is the key of what it does, which takes <see cref="TextValues"/>.</summary>
    public string TextKey => info.UseAsOffset ? "upgrade_save_seconds" : $"upgrade_{info.Type}";

    /// <summary>Upgrades for more cars are so frequent that they take turns with several names.</summary>
    public string TitleKey => info.Type == LevelUpgradeType.add_visitor ? $"{TextKey}_{Index % Lures}" : TextKey;

    public object[] TextValues =>
    [
        info.Value > 1000 ? ((double)info.Value).ToPrettyString() : info.Value.ToString("G7", CultureInfo.InvariantCulture),
        info.Station.Type.ToString().LocalizedOrTerm(),
    ];

    /// <summary>The upgrade's name in the event log.</summary>
    public string LogName
    {
        get
        {
            var value = info.Value.ToString(CultureInfo.InvariantCulture);
            return info.Type switch
            {
                LevelUpgradeType.accel_empoyees => $"accelerate by {value}",
                LevelUpgradeType.add_visitor => $"added {value} customers",
                LevelUpgradeType.mult_all_profit => $"all profit mult {value}",
                LevelUpgradeType.unlock_road_segment => $"segment unlocked {value}",
                LevelUpgradeType.buy_station_employee => $"employee bought {info.Station.Type} {value}",
                LevelUpgradeType.change_st_profit => $"change profit bought {info.Station.Type} {value}",
                LevelUpgradeType.change_st_speed => $"change speed bought {info.Station.Type} {value}",
                _ => "StationAutocollect",
            };
        }
    }

    /// <summary>Can be bought only once the station stands.</summary>
    public bool NeedsStation => info.Type >= LevelUpgradeType.buy_station_employee;

    /// <summary>A price for beginners, instead of the one in the balance.</summary>
    public void SetTutorialCost(SafeDouble price) => _price = price;

    /// <summary>Sets the factor by which the level's managers make the upgrade dearer.</summary>
    public void SetManagerCoefficient(double value) => _managerCoefficient = value;

    /// <summary>Applies the upgrade to the level. This has to happen once each time the level is loaded.</summary>
    public void ApplyUpgrade(LevelStats stats)
    {
        var whole = (int)Math.Round(info.Value);
        switch (info.Type)
        {
            case LevelUpgradeType.accel_empoyees:
                // They don't add up. Whoever has bought the fastest first must not be slowed down by the others.
                stats.SetEmployeeSpeedMult(Math.Max(stats.EmployeeSpeedMultiplier.CurrentValue, info.Value));
                break;
            case LevelUpgradeType.add_visitor:
                stats.AddVisitors(whole);
                break;
            case LevelUpgradeType.mult_all_profit:
                stats.MultiplyAllProfit(info.Value);
                break;
            case LevelUpgradeType.unlock_road_segment:
                stats.UnlockSection(whole);
                break;
            case LevelUpgradeType.buy_station_employee:
                stats.AddEmployee(info.Station, whole);
                break;
            case LevelUpgradeType.change_st_profit:
                stats.MultiplyStationProfit(info.Station, info.Value);
                break;
            case LevelUpgradeType.change_st_speed when info.UseAsOffset:
                stats.AddStationDurationOffset(info.Station, info.Value);
                break;
            case LevelUpgradeType.change_st_speed:
                stats.MultiplyStationSpeed(info.Station, info.Value);
                break;
            case LevelUpgradeType.st_autocollect:
                stats.GetStat(info.Station).AutoCollect.Value = true;
                break;
        }
    }
}
