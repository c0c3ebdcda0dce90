namespace Game;

/// <summary>What chests hold besides cards, and what managers are levelled with. Balance documents hold the numbers.</summary>
public enum ManagerResourceType
{
    None = -1,
    Bourbon = 0,
    Duplicates = 1,
    TanksUpgradeResource = 2,
    Barbecue = 3,
    BurningFest = 4,
    SpaceInvaders = 5,
    StarCityUpgradeResource = 6,
    GeneralLeaderboardToken = 7,
    SwampLouisianaUpgradeResource = 8,
    MafiaUpgradeResource = 9,
    GemExtractionUpgradeResource = 10,
}
