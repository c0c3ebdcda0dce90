namespace Game;

/// <summary>Adds a row to the window in which a business is upgraded.</summary>
public interface IBuildingRow
{
    Node Build(Kit kit, StationId station);
}
