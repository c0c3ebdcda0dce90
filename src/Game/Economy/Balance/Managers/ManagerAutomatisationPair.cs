namespace Game;

/// <summary>What a manager has to be so that a station collects its income by itself. Levels are those on his card, from 1.</summary>
public sealed class ManagerAutomatisationPair
{
    [ShortName("st")] public StationType StationType { get; init; }
    [ShortName("lr")] public int LevelRequirement { get; init; }
    [ShortName("rr")] public ManagerRarity RarityRequirement { get; init; }

    /// <summary>The level that is asked for once the station is renovated; 0 when the renovation changes nothing.</summary>
    [ShortName("lrr")] public int LevelRequirementRenovated { get; init; }
    [ShortName("rrr")] public ManagerRarity RarityRequirementRenovated { get; init; }

    public AutomationRequirement Get(bool renovated) => renovated && LevelRequirementRenovated > 0
        ? Requirement(LevelRequirementRenovated, RarityRequirementRenovated)
        : Requirement(LevelRequirement, RarityRequirement);

    static AutomationRequirement Requirement(int level, ManagerRarity rarity) => new(Math.Min(level, MManagers.MaxLevel) - 1, rarity);
}
