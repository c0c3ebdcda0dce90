using System.Numerics;
using static Game.DryLakeRangeSights;

namespace Game;

/// <summary>Behind the fence they test things that don't exist. In front of it, business is good.</summary>
static class DryLakeRange
{
    static readonly Land Range = Land.Nevada with
    {
        Ground = Color.Hex(0xA08898), DarkGround = Color.Hex(0x846E8C), LightGround = Color.Hex(0xBCA4A4), Shoulder = Color.Hex(0xA88C84),
        RockBands = Land.Colors(0x584C78, 0xA87880, 0x78607C, 0x484470, 0xC88C78, 0x6C587C),
        RockTop = Color.Hex(0xA8807C), RockFoot = Color.Hex(0x8C7490), Grass = Land.Colors(0xC8A468, 0x7C8858),
        Bushes = [Plants.Bush(1, 0x6C8C4C, 0x587C48, 0x84A054), Plants.Agave], Stones = [Rocks.Stones(4, 0x706070), Rocks.Stones(7, 0x887478)],
        Trees = [Plants.JoshuaTree, Plants.Cactus(2)],
    };

    public static readonly LevelPlan Plan = new("nevada_dry_lake_range", Range,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.TireService, RoadSide.West, 1),
        new(StationType.Laundry, RoadSide.East, 1),
        new(StationType.ShootingRange, RoadSide.West, 2),
    ])
    {
        Song = Songs.DryLakeRange,
        Light = Lighting.Desert with
        {
            ToSun = new(-.95f, .66f, .62f), Sun = new Vector3(1, .74f, .52f) * 2.8f, Sky = new Vector3(.36f, .56f, 1) * .8f,
            Bounce = new Vector3(.62f, .60f, .52f) * .5f,
            Haze = new Vector3(.62f, .36f, .62f) * .8f, HazeAmount = .6f, Glow = 1, Heaven = [Color.Hex(0x9C7498)],
        },
        Course = [new(4, -66), new(4, -46), new(2, -26), new(-1.5f, -4), new(-1.5f, 20), new(0, 42)],
        Sections = 2,
        Wilds = new() { Trees = .5f, Bushes = .9f, Stones = .6f, Mesas = .85f, Hills = .6f, Seed = 12 },
        Sights =
        [
            new(Warning, 7.4f, -28.5f, -4, 1.15f) { Room = 3 }, new(Hangar, 14, -43, 14, 1.05f) { Room = 7 }, new(Watchtower, 20, -31) { Room = 2.5f },
            new(Fence, 7.5f, -34) { Room = 0 }, new(Fence, 19.5f, -34) { Room = 0 }, new(Watchtower, -20.5f, 4) { Room = 2.5f },
            new(Dish(17), -22, -17, -20) { Room = 4 }, new(Dish(23), -20, -35, -20, 1.15f) { Room = 4.5f }, new(Jet, -10.5f, -37.5f, -8, 1.1f) { Room = 6 },
            new(Jet, 24, -3, 30) { Room = 6 }, new(Believers, 12.5f, 28) { Room = 6 }, new(CropCircle, -11.5f, 27.5f) { Room = 5 },
            new(GroundMarks.Skid, 1.8f, -19, 8) { Room = 0 }, new(GroundMarks.Shield, -1.85f, 24) { Room = 0 },
            new(RoadSigns.Billboard("ALIEN JERKY", "SELLER UNKNOWN", SignColors.Purple, SignColors.Purple), 10.5f, 43, -4, 1.4f) { Room = 4 },
            new(Fence, -19, 44) { Room = 0 }, new(Dish(29), -14, 52, -10) { Room = 4 }, new(Jet, 21, 50, -30) { Room = 6 },
        ],
        Attractions = [new("weather_balloon", new(Saucer.Crashed, 11, -20.5f) { Room = 6.5f }, Saucer.Flying)],
    };
}
