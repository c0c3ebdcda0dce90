namespace Game;

/// <summary>Events with a level of their own.</summary>
public enum LevelEventType
{
    None = 0,
    Tanks = 1,
    StarCity = 2,
    SwampLouisiana = 3,
    EmpireOfCrime = 4,
    GemExtraction = 5,

    /// <summary>An event that is only known by the id in its own data.</summary>
    Dynamic = 99,
}
