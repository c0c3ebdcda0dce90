namespace Game;

/// <summary>What hears, in this order, that the player has moved on to another level. The old one still runs then.</summary>
public enum LevelUpStep
{
    MoneyRewards,
    LevelQuests,
    ShopOffers,
    StartMoney,
    Tutorials,
    StartEvents,
    LevelUpgrades,
    LevelStats,
}
