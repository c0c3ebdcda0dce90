namespace Game;

/// <summary>Makes cars faster or slower than they would be by themselves.</summary>
public interface ICarSpeedFactor
{
    float Factor(TrafficCar car);
}

/// <summary>How much faster or slower than usual each car drives.</summary>
public sealed class CarSpeedService(TimeScaleService time, IEnumerable<ICarSpeedFactor> factors)
{
    readonly ICarSpeedFactor[] _factors = [.. factors];

    public float GetMultiplier(TrafficCar car)
    {
        var multiplier = car.FakeCar.CurrentConfig.MaxSpeedCoefficient * car.LocalMaxSpeedCoefficient * time.TimeScale.CurrentValue;
        foreach (var factor in _factors)
            multiplier *= factor.Factor(car);
        return Math.Clamp(multiplier, .1f, 100);
    }
}
