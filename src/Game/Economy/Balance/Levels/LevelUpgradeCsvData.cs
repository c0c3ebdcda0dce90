namespace Game;

/// <summary>A level upgrade as a balance document has it.</summary>
public sealed class LevelUpgradeCsvData
{
    public LevelUpgradeType Type { get; init; }

    /// <summary>As players read it: "1.5K".</summary>
    public string CostStr { get; init; } = "";
    public bool IsGems { get; init; }
    public float Value { get; init; }

    /// <summary>The name of the station, for the types that change one.</summary>
    public string Par0 { get; init; } = "";

    /// <summary>"True" when a faster station saves seconds instead of being sped up by a factor.</summary>
    public string Par2 { get; init; } = "";

    /// <exception cref="FormatException">The row says too little.</exception>
    public LevelUpgradeInfo ToInfo() => new(
        Type, DoubleConverter.PrettyStringToDouble(CostStr).AsSafeDouble(), IsGems, Value,
        Type >= LevelUpgradeType.buy_station_employee ? Enum.Parse<StationType>(Par0) : default,
        Type == LevelUpgradeType.change_st_speed && bool.Parse(Par2));
}
