namespace Game;

/// <summary>Lets earned stars fly to where they are counted. Without it they are counted at once.</summary>
public interface IStarFlight
{
    /// <summary>Raises the level's count of shown stars when the star has landed.</summary>
    void Launch(BuildingComponent from);
}
