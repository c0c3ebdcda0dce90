namespace Game;

/// <summary>A level upgrade as a balance document has it.</summary>
public sealed class LevelUpgradeCsvData
{
    public LevelUpgradeType Type { get; init; }

    /// <summary>The price as players read it: "1.5K".</summary>
    public string CostStr { get; init; } = "";
    public bool IsGems { get; init; }
    public float Value { get; init; }

    /// <summary>The name of the station, for types that change a single station.</summary>
    public string Par0 { get; init; } = "";

    /// <summary>For more income, "True" or "False": whether the upgrade is a tool in the hands of the workers.</summary>
    public string Par1 { get; init; } = "";

    /// <summary>For more speed, "True" or "False": whether the upgrade saves seconds instead of multiplying the speed.</summary>
    public string Par2 { get; init; } = "";

    bool ChangesStation => Type >= LevelUpgradeType.buy_station_employee;

    /// <summary>Only for upgrades without a problem.</summary>
    public LevelUpgradeInfo ToInfo() => new(
        Type, DoubleConverter.PrettyStringToDouble(CostStr).AsSafeDouble(), IsGems, Value, ChangesStation ? Enum.Parse<StationType>(Par0) : default,
        Type == LevelUpgradeType.change_st_speed && bool.Parse(Par2));

    /// <summary>Why a level with these stations couldn't sell the upgrade, as the end of a sentence about it; null when it can.</summary>
    public string? GetProblem(IReadOnlyList<StationId> stations) => Type switch
    {
        _ when !Enum.IsDefined(Type) => $"is of the unknown type {Type}",
        _ when ChangesStation && !(Enum.TryParse(Par0, out StationType station) && stations.Contains(station)) => $"is for a {Par0}, which isn't there",
        LevelUpgradeType.change_st_profit when !bool.TryParse(Par1, out _) => "lacks its flag",
        LevelUpgradeType.change_st_speed when !bool.TryParse(Par2, out _) => "lacks its flag",
        _ when ToInfo().Price <= SafeDouble.Zero => "has no price",
        _ => null,
    };
}
