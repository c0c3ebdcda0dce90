namespace Game;

/// <summary>The cars that were sent to a business and have no place there yet, the first in front.</summary>
public sealed class WaystallQueue(IReadOnlyList<TravelPathParameter> path)
{
    readonly List<TrafficCar> _cars = [];

    public int QueuedAmount => _cars.Count;

    /// <summary>The car that waits at the driveway.</summary>
    public TrafficCar? ReadyCar { get; private set; }

    internal void AddCarToQueue(TrafficCar car)
    {
        _cars.Add(car);
        car.AddTravelPath(path, TrafficRoadType.Queue);
    }

    internal void Arrive(TrafficCar car) => ReadyCar = car;

    internal void Leave(TrafficCar car)
    {
        _cars.Remove(car);
        if (ReadyCar == car)
            ReadyCar = null;
    }
}
