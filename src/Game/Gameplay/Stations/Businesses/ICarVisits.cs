namespace Game;

/// <summary>Keeps certain cars away from certain businesses.</summary>
public interface ICarVisits
{
    bool CanVisit(TrafficCar car, StationType station);
}
