using static Features.AutoparkCarFuel;
using static Features.AutoparkCarRarity;
using static Game.RewardId;

namespace Features;

/// <summary>All cars that can be collected.</summary>
public static class AutoparkCars
{
    /// <summary>The first car of every player.</summary>
    public const string TutorialCarId = "rusty_67";

    public static readonly IReadOnlyList<AutoparkCarConfig> All =
    [
        new("trailbrick_4x4", AutoparkCarTrailbrick4x4, Epic, Gas, Cars.MonsterTruck) { IsTooTallForTheWash = true },
        new("rusty_67", AutoparkCarRusty67, Rare, Gas, Cars.Pickup),
        new("pappy", AutoparkCarPappy, Rare, Gas, Cars.Hatchback),
        new("hailstorm", AutoparkCarHailstorm, Rare, Gas, Cars.Van) { IsTooTallForTheWash = true },
        new("haulgator", AutoparkCarHaulgator, Rare, Gas, Cars.Van) { IsTooTallForTheWash = true },
        new("growler", AutoparkCarGrowler, Legendary, Gas, Cars.Suv),
        new("dunesaur", AutoparkCarDunesaur, Epic, Gas, Cars.Convertible),
        new("sirenator", AutoparkCarSirenator, Legendary, Electric, Cars.SpaceCar),
        new("strongbox", AutoparkCarStrongbox, Epic, Electric, Cars.CyberCar),
        new("burnie", AutoparkCarBurnie, Epic, Gas, Cars.MuscleCar) { TopSpeed = 14 },
        new("high_roller", AutoparkCarHighRoller, Legendary, Gas, Cars.Convertible) { TopSpeed = 14 },
        new("overdrive", AutoparkCarOverdrive, Legendary, Gas, Cars.MuscleCar) { TopSpeed = 15 },
    ];
}
