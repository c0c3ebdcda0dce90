namespace Game;

/// <summary>A section of road for one car at a time. Who comes while it is taken gets it in turn.</summary>
public sealed class SemaphoreObject
{
    readonly List<TrafficCar> _waiting = [];
    TrafficCar? _current;

    /// <summary>Takes the section, or a place behind those who wait for it.</summary>
    public void TryAddCarToQueue(TrafficCar car)
    {
        if (_current is null)
        {
            _waiting.Remove(car);
            _current = car;
        }
        else if (_current != car && !_waiting.Contains(car))
            _waiting.Add(car);
    }

    public bool IsOccupiedNotBy(TrafficCar car) => _current is not null && _current != car;

    /// <summary>Hands the section on if this car holds it.</summary>
    public void TryRelease(TrafficCar car)
    {
        if (_current != car)
            return;
        _current = _waiting.Count > 0 ? _waiting[0] : null;
        if (_current is not null)
            _waiting.RemoveAt(0);
    }

    /// <summary>Takes a car off the section for good, whether it holds it or waits. Nobody moves up; the next to ask gets it.</summary>
    public void ForceClearFrom(TrafficCar car)
    {
        if (_current == car)
            _current = null;
        _waiting.Remove(car);
    }

    /// <summary>The cars that wait, in their order, and then the one that holds the section.</summary>
    public IEnumerable<TrafficCar> GetCars() => _current is null ? _waiting : _waiting.Append(_current);
}
