namespace Game;

/// <summary>What a manager has to be at least, so that he collects the income of a station.</summary>
/// <param name="Level">From 0, like that of a card.</param>
public readonly record struct AutomationRequirement(int Level, ManagerRarity Rarity);
