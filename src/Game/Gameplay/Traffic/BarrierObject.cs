namespace Game;

/// <summary>Closes a way while cars are on or near another one.</summary>
public sealed class BarrierObject
{
    readonly HashSet<TrafficCar> _cars = [];

    public bool IsClosed => _cars.Count > 0;
    public void AddCarToBarrier(TrafficCar car) => _cars.Add(car);
    public void RemoveCarFromBarrier(TrafficCar car) => _cars.Remove(car);
}
