namespace Game;

/// <summary>Where a reward may be given. The numbers are stored.</summary>
public enum RewardContext
{
    AllLevelEvents = -1,
    None = 0,
    Everywhere = 1,
    Core = 2,
    LevelEventTanks = 3,
    HybridEventBarbecue = 4,
    HybridEventBurning = 5,
    BattlePassSpace = 6,
    GoldRush = 7,
    LevelEventStarCity = 8,
    LevelEventMafia = 9,
    LevelEventGemExtraction = 10,
    CardMadness = 12,
    LevelEventSwampLouisiana = 20,
    VictorBackyard = 21,
    BoardGame = 22,
}
