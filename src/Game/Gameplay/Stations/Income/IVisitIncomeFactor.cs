namespace Game;

/// <summary>Makes single visits worth more, as a lucky card or a collected car does.</summary>
public interface IVisitIncomeFactor
{
    /// <summary>Asked once for each service, when it is done.</summary>
    float GetFactor(WaystallStation station, TrafficCar car);

    /// <summary>Stands beside the money of such a visit when it is collected; empty for all others.</summary>
    string GetBadge(TrafficCar car) => "";
}
