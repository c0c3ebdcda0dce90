namespace Game;

/// <summary>What a manager has to be so that a station collects its income by itself. Levels are those on his card, from 1.</summary>
public sealed class ManagerAutomatisationPair
{
    public StationType StationType { get; init; }
    public int LevelRequirement { get; init; }
    public ManagerRarity RarityRequirement { get; init; }

    /// <summary>After the renovation; 0 when it changes nothing.</summary>
    public int LevelRequirementRenovated { get; init; }
    public ManagerRarity RarityRequirementRenovated { get; init; }

    public AutomationRequirement Get(bool renovated) => renovated && LevelRequirementRenovated > 0
        ? Requirement(LevelRequirementRenovated, RarityRequirementRenovated)
        : Requirement(LevelRequirement, RarityRequirement);

    static AutomationRequirement Requirement(int level, ManagerRarity rarity) => new(Math.Min(level, MManagers.MaxLevel) - 1, rarity);
}
