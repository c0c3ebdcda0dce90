namespace Game;

/// <summary>Makes visitors hurry at first and slow down towards the business, so that nobody waits long for them.</summary>
sealed class ArrivalSpeed : ICarSpeedFactor
{
    const float Hurry = 2;

    public float Factor(TrafficCar car) =>
        car.CurrentRoadType == TrafficRoadType.Queue ? float.Lerp(Hurry, 1, Math.Clamp(car.CurrentTravelledRoadDistance / car.CurrentRoadLength, 0, 1)) : 1;
}
