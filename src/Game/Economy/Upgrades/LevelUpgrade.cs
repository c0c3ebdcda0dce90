using System.Globalization;

namespace Game;

/// <summary>Something that the level sells once.</summary>
public sealed class LevelUpgrade(LevelUpgradeInfo info, int index, IEnumerable<IUpgradePriceFactor> factors)
{
    /// <summary>So many names there are for what brings more cars.</summary>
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

    /// <summary>With "_info" behind it, the key of what it does, which takes <see cref="TextValues"/>.</summary>
    public string TextKey => info.UseAsOffset ? "upgrade_save_seconds" : $"upgrade_{info.Type}";

    /// <summary>More cars are sold so often that one name for them would fill the list.</summary>
    public string TitleKey => info.Type == LevelUpgradeType.add_visitor ? $"{TextKey}_{Index % Lures}" : TextKey;

    public object[] TextValues =>
    [
        info.Value > 1000 ? ((double)info.Value).ToPrettyString() : info.Value.ToString("G7", CultureInfo.InvariantCulture),
        info.Station.Type.ToString().LocalizedOrTerm(),
    ];

    /// <summary>Can be bought only once the station stands.</summary>
    public bool NeedsStation => info.Type >= LevelUpgradeType.buy_station_employee;

    /// <summary>A price for beginners, instead of the one in the balance.</summary>
    public void SetTutorialCost(SafeDouble price) => _price = price;

    /// <summary>What managers add to the level's income makes its upgrades dearer.</summary>
    public void SetManagerCoefficient(double value) => _managerCoefficient = value;

    /// <summary>Has its effect on the level, which has to happen once each time the level is loaded.</summary>
    public void ApplyUpgrade(LevelStats stats)
    {
        var whole = (int)Math.Round(info.Value);
        switch (info.Type)
        {
            case LevelUpgradeType.accel_empoyees:
                stats.SetEmployeeSpeedMult(info.Value);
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
