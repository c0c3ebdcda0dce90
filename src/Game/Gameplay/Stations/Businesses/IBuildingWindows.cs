namespace Game;

/// <summary>Asks the player before anything is bought. Without it, a tap buys at once.</summary>
public interface IBuildingWindows
{
    /// <summary>Opens or closes the window for what the button of the business shows.</summary>
    void Toggle(BuildingComponent building, BuildingUIType type);
}
