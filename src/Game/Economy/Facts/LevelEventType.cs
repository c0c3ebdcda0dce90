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

    /// <summary>Known by the id that the event itself brings.</summary>
    Dynamic = 99,
}
