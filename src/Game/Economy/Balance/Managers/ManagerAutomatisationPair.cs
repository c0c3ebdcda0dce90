using Engine;

namespace Game;

/// <summary>What a manager has to be so that a station collects its income by itself. Levels are those on his card, from 1.</summary>
public sealed class ManagerAutomatisationPair
{
    [ShortName("st")] public StationType StationType { get; init; }
    [ShortName("lr")] public int LevelRequirement { get; init; }
    [ShortName("rr")] public ManagerRarity RarityRequirement { get; init; }

    /// <summary>After the renovation; 0 when it changes nothing.</summary>
    [ShortName("lrr")] public int LevelRequirementRenovated { get; init; }
    [ShortName("rrr")] public ManagerRarity RarityRequirementRenovated { get; init; }

    public AutomationRequirement Get(bool renovated) => renovated && LevelRequirementRenovated > 0
        ? Requirement(LevelRequirementRenovated, RarityRequirementRenovated)
        : Requirement(LevelRequirement, RarityRequirement);

    static AutomationRequirement Requirement(int level, ManagerRarity rarity) => new(Math.Min(level, MManagers.MaxLevel) - 1, rarity);
}
