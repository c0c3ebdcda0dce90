namespace Game;

/// <summary>Which of several things under a finger is meant: the one with the higher number.</summary>
public enum RaycastPriority
{
    BossWorldCard = 500,
    MetaCityBuilding = 550,
    Ball = 1000,
    FlashTrap = 1020,
    Upgrade = 2000,
    Employee = 3000,
    ReceptionUpgrade = 3500,
    Box = 4000,
    HandCollection = 4020,
    Investor = 5000,
    Tips = 6000,
    Renovation = 7000,
}
