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
        new("trailbrick_4x4", AutoparkCarTrailbrick4x4, Epic, Gas, new BigBerthaModel()) { IsTooTallForTheWash = true, Color = CarSubtype.Pink },
        new("rusty_67", AutoparkCarRusty67, Rare, Gas, new RustyModel()) { Color = CarSubtype.Green },
        new("pappy", AutoparkCarPappy, Rare, Gas, new HoneyBunModel()) { Color = CarSubtype.Yellow },
        new("hailstorm", AutoparkCarHailstorm, Rare, Gas, new ColdCaseModel()) { IsTooTallForTheWash = true, Color = CarSubtype.Green },
        new("haulgator", AutoparkCarHaulgator, Rare, Gas, new SnailMailModel()) { IsTooTallForTheWash = true, Color = CarSubtype.Blue },
        new("growler", AutoparkCarGrowler, Legendary, Gas, new PattyWagonModel()) { Color = CarSubtype.Orange },
        new("dunesaur", AutoparkCarDunesaur, Epic, Gas, new DuneGooseModel()) { Color = CarSubtype.White },
        new("sirenator", AutoparkCarSirenator, Legendary, Electric, new Area52Model()) { Color = CarSubtype.Grey },
        new("strongbox", AutoparkCarStrongbox, Epic, Electric, new VoltinaModel()) { Color = CarSubtype.White },
        new("burnie", AutoparkCarBurnie, Epic, Gas, new HotSauceModel()) { TopSpeed = 14, Color = CarSubtype.Red },
        new("high_roller", AutoparkCarHighRoller, Legendary, Gas, new CometModel()) { TopSpeed = 14, Color = CarSubtype.Green },
        new("overdrive", AutoparkCarOverdrive, Legendary, Gas, new SaltShakerModel()) { TopSpeed = 15, Color = CarSubtype.Red },
    ];
}
