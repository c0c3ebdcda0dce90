namespace Game;

/// <summary>Nobody likes to wait for visitors: they hurry at first and slow down towards the business.</summary>
sealed class ArrivalSpeed : ICarSpeedFactor
{
    const float Hurry = 2;

    public float Factor(TrafficCar car) =>
        car.CurrentRoadType == TrafficRoadType.Queue ? float.Lerp(Hurry, 1, Math.Clamp(car.CurrentTravelledRoadDistance / car.CurrentRoadLength, 0, 1)) : 1;
}
