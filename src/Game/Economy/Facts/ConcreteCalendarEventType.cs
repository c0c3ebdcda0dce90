namespace Game;

/// <summary>Every event that the calendar can start. The numbers are stored.</summary>
public enum ConcreteCalendarEventType
{
    None = -1,
    Challenge = 1,
    BarbecueSeason = 4,
    VictorBackyard = 5,
    SpaceInvadersEvent = 6,
    CardMadness = 7,
    EvidenceBattlePass = 8,
    TanksLevelEvent = 9,
    BurningFest = 10,
    GoldRush = 11,
    StarCityLevelEvent = 12,
    GeneralLeaderboard = 13,
    SwampLouisianaLevelEvent = 14,
    MafiaLevelEvent = 15,
    LuckySpin = 16,
    GemExtractionLevelEvent = 17,
    BoardGame = 18,
}
