namespace Events;

/// <summary>Another player, who builds a road together with the player.</summary>
sealed class Companion
{
    public int Id;
    public string Name = "", Face = "", Frame = "";

    /// <summary>All miles that he has won, and those of them that were added to the road.</summary>
    public int Score, Miles;
}
