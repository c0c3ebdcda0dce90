namespace Game;

/// <summary>A level upgrade as a balance document has it.</summary>
public sealed class LevelUpgradeCsvData
{
    public LevelUpgradeType Type { get; init; }

    /// <summary>The price as players read it: "1.5K".</summary>
    public string CostStr { get; init; } = "";
    public bool IsGems { get; init; }
    public float Value { get; init; }

    /// <summary>The name of the station, for the types that change one.</summary>
    public string Par0 { get; init; } = "";

    /// <summary>"True" or "False" where a station earns more: whether the upgrade is a tool in its workers' hands.</summary>
    public string Par1 { get; init; } = "";

    /// <summary>"True" or "False" where a station gets faster: whether it saves seconds instead of being sped up by a factor.</summary>
    public string Par2 { get; init; } = "";

    bool ChangesStation => Type >= LevelUpgradeType.buy_station_employee;

    /// <summary>Only of one without a problem.</summary>
    public LevelUpgradeInfo ToInfo() => new(
        Type, DoubleConverter.PrettyStringToDouble(CostStr).AsSafeDouble(), IsGems, Value, ChangesStation ? Enum.Parse<StationType>(Par0) : default,
        Type == LevelUpgradeType.change_st_speed && bool.Parse(Par2));

    /// <summary>Why a level with these stations couldn't sell it, as the end of a sentence about the upgrade; null when it can.</summary>
    public string? GetProblem(IReadOnlyList<StationId> stations) => Type switch
    {
        _ when !Enum.IsDefined(Type) => $"is of the unknown type {Type}",
        // The numbers of the others are places in a list, which begin at 0.
        LevelUpgradeType.accel_empoyees or LevelUpgradeType.add_visitor or LevelUpgradeType.mult_all_profit
            or LevelUpgradeType.change_st_profit or LevelUpgradeType.change_st_speed when Value <= 0 => "brings nothing",
        _ when ChangesStation && !(Enum.TryParse(Par0, out StationType station) && stations.Contains(station)) => $"is for a {Par0}, which isn't there",
        LevelUpgradeType.change_st_profit when !bool.TryParse(Par1, out _) => "lacks its flag",
        LevelUpgradeType.change_st_speed when !bool.TryParse(Par2, out _) => "lacks its flag",
        _ when !DoubleConverter.IsAmount(CostStr) || ToInfo().Price < SafeDouble.Zero => "has no price",
        _ => null,
    };
}
