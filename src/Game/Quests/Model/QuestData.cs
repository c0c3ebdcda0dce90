namespace Game;

/// <summary>What quests watch.</summary>
public sealed record QuestData(
    QuestEvents Events, MLevelStats MLevelStats, MLevelUpgrades Upgrades, GameStats GameStats, LevelKeys LevelKeys,
    MManagersInventory Managers, IAutomatisationDependentHelper Automation, IEnumerable<ICarQuests> Cars,
    IEnumerable<ICompensatedVault> Vaults, MAds Ads);
