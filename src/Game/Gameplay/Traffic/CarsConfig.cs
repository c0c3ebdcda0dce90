namespace Game;

/// <summary>The cars of a level, and how often each comes.</summary>
public sealed record CarsConfig(params IReadOnlyList<CarWeightPair> Pairs)
{
    /// <summary>Visitors of the highway: all cars that fit between the ways in and out of a lot.</summary>
    public static readonly CarsConfig Highway = new(
        new(new(Cars.Hatchback), 14),
        new(new(Cars.Sedan), 13),
        new(new(Cars.Suv), 12),
        new(new(Cars.MuscleCar) { TopSpeed = 14 }, 9),
        new(new(Cars.Convertible) { TopSpeed = 14 }, 8),
        new(new(Cars.Pickup), 11),
        new(new(Cars.Van), 9),
        new(new(Cars.Camper) { IsTooTallForTheWash = true }, 8),
        new(new(Cars.Bus) { CarType = CarType.Bus, IsTooTallForTheWash = true, Colors = [CarSubtype.Yellow] }, 4),
        new(new(Cars.TowTruck) { CarType = CarType.TruckTow, IsTooTallForTheWash = true }, 4),
        new(new(Cars.CyberCar) { CarType = CarType.Cyber, StationTypesBlackList = [StationType.GasStation], TopSpeed = 14 }, 4));

    public static readonly CarKind AdTruck = new(Cars.AdTruck) { CarType = CarType.AdTruck, TopSpeed = 11 };

    /// <summary>Cars that only drive by: mostly those that are too large for a lot.</summary>
    public static readonly CarsConfig Passing = new(
        new(new(Cars.Truck) { CarType = CarType.Truck, TopSpeed = 11.5f }, 10),
        new(new(Cars.Pickup, Trailers.Boat) { TopSpeed = 11.5f }, 4),
        new(new(Cars.Suv, Trailers.Caravan) { TopSpeed = 11.5f }, 4),
        new(AdTruck, 2),
        new(new(Cars.MonsterTruck) { CarType = CarType.MonsterGreen, Colors = [CarSubtype.Green] }, 1),
        new(new(Cars.MonsterTruck) { CarType = CarType.MonsterRed, Colors = [CarSubtype.Red] }, 1),
        new(new(Cars.Sedan), 3),
        new(new(Cars.Van), 3));

    /// <summary>For levels on which only tanks drive.</summary>
    public static readonly CarsConfig Tanks = Only(new(Cars.Tank) { CarType = CarType.Tank });

    public static CarsConfig Only(CarKind kind) => new(new CarWeightPair(kind, 1));

    /// <summary>Any of the cars that belong on a level and fit, the frequent ones more often; none if there are no such.</summary>
    public CarKind? GetCar(LevelStats level, Func<CarKind, bool>? fits = null) => Pairs
        .Where(pair => fits?.Invoke(pair.Kind) != false && level.Stations.Keys.Any(station => pair.Kind.HasRequiredStation(station.Type))).ToList()
        // Some weights end in a half, and only whole ones can be drawn.
        .GetRandomWeight(pair => (int)(pair.GetWeight(level) * 2))?.Kind;
}
