namespace Game;

/// <summary>The cars of the visitors, and how often each comes.</summary>
public sealed class CarsConfig
{
    /// <summary>Longer cars don't fit between the ways before and behind the places of a lot; they only pass by.</summary>
    public static readonly IReadOnlyList<(CarKind Kind, float Weight)> Visitors =
    [
        (new(Cars.Hatchback), 20),
        (new(Cars.Sedan), 20),
        (new(Cars.Suv), 16),
        (new(Cars.MuscleCar) { TopSpeed = 14, Acceleration = 13 }, 8),
    ];

    /// <summary>Charging stations get more visitors as the level grows: twice as many once they are well known.</summary>
    public IReadOnlyList<(CarKind Kind, float Weight)> Pairs { get; init; } = Visitors;
}
