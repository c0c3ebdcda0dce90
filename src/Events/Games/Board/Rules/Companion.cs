namespace Events;

/// <summary>Somebody who builds a road with the player.</summary>
sealed class Companion
{
    public int Id;
    public string Name = "", Face = "", Frame = "";

    /// <summary>All his miles, and those that the player has seen him build.</summary>
    public int Score, Miles;
}
