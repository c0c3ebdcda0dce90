namespace Game;

/// <summary>How rare a manager is. Saves and balance documents hold the numbers.</summary>
public enum ManagerRarity
{
    Common = 0,
    Rare = 1,
    Epic = 2,
    Legendary = 3,
    Mythic = 4,
}
