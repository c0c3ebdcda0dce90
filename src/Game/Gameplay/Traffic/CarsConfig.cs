namespace Game;

/// <summary>The cars of the visitors, and how often each comes.</summary>
public sealed record CarsConfig(params IReadOnlyList<(CarKind Kind, float Weight)> Pairs)
{
    /// <summary>Longer cars don't fit between the ways before and behind the places of a lot; they only pass by.</summary>
    public static readonly CarsConfig Highway = new(
        (new(Cars.Hatchback), 20),
        (new(Cars.Sedan), 20),
        (new(Cars.Suv), 16),
        (new(Cars.MuscleCar) { TopSpeed = 14, Acceleration = 13 }, 8));

    /// <summary>For proving grounds.</summary>
    public static readonly CarsConfig Tanks = new((new(Cars.Tank) { CarType = CarType.Tank }, 1));
}
