namespace Game;

/// <summary>Which of several things under a finger is meant: the one with the higher number.</summary>
public enum RaycastPriority
{
    Ball = 1000,
    FlashTrap = 1020,
    Upgrade = 2000,
    Employee = 3000,
    Investor = 5000,
    Tips = 6000,
}
