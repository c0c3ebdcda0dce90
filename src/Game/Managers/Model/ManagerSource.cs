namespace Game;

/// <summary>Where the player is sent to look for a card.</summary>
public enum ManagerSource
{
    Shop = 0,
    LevelEvent = 1,
}
