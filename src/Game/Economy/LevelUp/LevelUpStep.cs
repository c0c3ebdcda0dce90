namespace Game;

/// <summary>What is told, in this order, that the player has moved on to another level. The old level is still running then.</summary>
public enum LevelUpStep
{
    MoneyRewards,
    LevelQuests,
    StartMoney,
    Tutorials,
    StartEvents,
    LevelUpgrades,
    LevelStats,
}
