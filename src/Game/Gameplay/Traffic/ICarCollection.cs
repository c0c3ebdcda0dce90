namespace Game;

/// <summary>Cars that a player collects and that come as visitors.</summary>
public interface ICarCollection
{
    /// <summary>A collected car to send to a business instead of any other, if it is time for one.</summary>
    CarKind? TryPickCar(StationType station);
    void OnCarSpawned(TrafficCar car);
    void OnCarLeft(TrafficCar car);
}
