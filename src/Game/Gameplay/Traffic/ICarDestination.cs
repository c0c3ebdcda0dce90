namespace Game;

/// <summary>A business, as the cars on their way to it know it.</summary>
public interface ICarDestination
{
    StationId Station { get; }

    /// <summary>The side on which an arriving car says where it goes.</summary>
    bool LeftBubble { get; }
}
