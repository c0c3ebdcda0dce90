namespace Game;

/// <summary>Makes single visits worth more: a lucky card, a collected car.</summary>
public interface IVisitIncomeFactor
{
    /// <summary>Asked once for each service, when it is done.</summary>
    float GetFactor(WaystallStation station, TrafficCar car);
}
