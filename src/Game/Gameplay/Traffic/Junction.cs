namespace Game;

/// <summary>
/// Where the way out of a lot meets the lane. A car that wants to join waits at the kerb for a gap; if none comes, the lane lets
/// it in after a few cars. Those on the lane follow each other through without stopping, so it carries far more than one at a time.
/// </summary>
/// <param name="approach">The stretch of the lane up to where its cars wait.</param>
public sealed class Junction(TravelPathParameter approach)
{
    /// <summary>Cars on the lane that may pass between two who join it.</summary>
    const int Convoy = 5;

    /// <summary>Compared with the usual way to stop: drivers on the lane brake harder to let somebody in.</summary>
    const float Braking = .6f;

    /// <summary>Metres by which a car that stopped at the line may stand over it.</summary>
    const float OverLine = .02f;

    readonly List<TrafficCar> _crossing = [];
    TrafficCar? _joining;
    bool _isLetIn;
    int _passed;

    /// <summary>Whether a car on the lane has to wait, with so many metres left to the line.</summary>
    public bool Stops(TrafficCar car, float distance) =>
        !_crossing.Contains(car) && (_isLetIn || _joining is not null && _passed >= Convoy && CanStop(car, distance));

    /// <summary>Whether a car from the lot may join the lane now. Asking also puts it in line.</summary>
    public bool LetsIn(TrafficCar car)
    {
        _joining ??= car;
        if (_joining != car)
            return false;
        if (_isLetIn)
            return true;
        if (_crossing.Count > 0)
            return false;
        foreach (var other in approach.Node!.Cars)
            if (!other.ForceStopped && !Stops(other, other.GetStopBefore(other.PathEnd - other.CurrentTravelledRoadDistance)))
                return false;
        _passed = 0;
        return _isLetIn = true;
    }

    /// <summary>A car on the lane has crossed the line.</summary>
    public void Enter(TrafficCar car)
    {
        _crossing.Add(car);
        _passed++;
    }

    /// <summary>A car is through, or has been sent elsewhere.</summary>
    public void Leave(TrafficCar car)
    {
        _crossing.Remove(car);
        if (_joining == car)
            (_joining, _isLetIn) = (null, false);
    }

    static bool CanStop(TrafficCar car, float distance) => distance + OverLine >= car.GetStoppingDistance(car.CurrentSpeed) * Braking;
}
