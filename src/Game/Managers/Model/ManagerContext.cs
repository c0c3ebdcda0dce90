namespace Game;

/// <summary>Where a manager works: along the highway, or on the level of one event.</summary>
public enum ManagerContext
{
    None = 0,
    Everywhere = 1,
    LevelEventTank = 2,
    LevelEventStarCity = 3,
    LevelEventSwampLouisiana = 4,
    LevelEventMafia = 5,
    LevelEventGemExtraction = 6,
}
