using System.Numerics;
using static Game.QuietLaneSights;

namespace Game;

/// <summary>Snow on the stumps, light in the windows, and one last pine. It is an air freshener.</summary>
static class QuietLane
{
    static readonly Land Snow = Land.Oregon with
    {
        Ground = Color.Hex(0xDCE4FA), DarkGround = Color.Hex(0xB8C8F0), LightGround = Color.Hex(0xF8FAFF), Shoulder = Color.Hex(0xC4D0F0),
        RockTop = Color.Hex(0xF8FAFF), RockFoot = Color.Hex(0xC0CCF0),
        RockBands = Land.Colors(0x6C78A8, 0x8C98C4, 0x7C88B4, 0x606C9C, 0xA0ACD4, 0x7480AC),
        Mountain = Rocks.Peaks, Grass = [], Road = new(0x5C6488, 0x6C7498, 0xF8FAFF, 0xFFC24A),
        Trees = [SnowStump, SnowStump, SnowStump], Bushes = [Mound, SnowStump, Berries], Stones = [Mound],
        Garden = [Snowman(0xE8392F), Snowman(0x2E8BFF), Snowman(0x21B08A)],
    };

    public static readonly LevelPlan Plan = new("oregon_quiet_lane", Snow,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 0),
        new(StationType.ChargingStation, RoadSide.East, 1),
        new(StationType.Taco, RoadSide.West, 1),
        new(StationType.CarService, RoadSide.East, 2),
        new(StationType.Bookmaker, RoadSide.West, 3),
        new(StationType.ShootingRange, RoadSide.East, 3),
    ])
    {
        Song = Songs.QuietLane,
        Light = Lighting.Forest with
        {
            ToSun = new(-.8f, .75f, .5f), Sun = new Vector3(.62f, .66f, 1) * 1.15f, Sky = new Vector3(.36f, .46f, 1) * .62f,
            Bounce = new Vector3(.62f, .52f, .92f) * .42f,
            Haze = new Vector3(.26f, .30f, .72f) * .7f, HazeAmount = .5f, Glow = 2.1f, Heaven = [Color.Hex(0x4C5CA8)],
        },
        Course = [new(-3, -66), new(-3, -48), new(0, -26), new(1.5f, -4), new(-.5f, 18), new(0, 42)],
        Sections = 3,
        Passing = TimberTrucks.Traffic, Lamp = Lantern,
        Wilds = new() { Trees = 1.1f, Bushes = .9f, Stones = .3f, Mesas = .9f, Hills = .9f, Seed = 7 },
        Weather = Weather,
        Emblem = Freshener.Still,
        Sights =
        [
            new(House(0xC8443C), -22.5f, -4, 14) { Room = 4 }, new(House(0xE8A83C), -24.5f, -16, 18) { Room = 4 },
            new(House(0x3C8C8C), -26, -31, 18) { Room = 4 },
            new(House(0x4C64B8), 21, -14, -14, .95f) { Room = 4 }, new(House(0xC8443C), 23.4f, 25, -14, .95f) { Room = 4 },
            new(House(0xE8A83C), -23, 24, 14, .95f) { Room = 4 },
            new(House(0x3C8C8C), 22, 46, -14, .95f) { Room = 4 }, new(House(0x4C64B8), -22, 45, 14, .95f) { Room = 4 },
            new(Snowman(0xE8392F), -9.5f, 41, 20, 1.5f), new(Snowman(0x2E8BFF), -12, 42.5f, 10, 1.1f), new(Snowman(0xFFC62E), -13.8f, 41.4f, -10, .8f),
            new(RoadSigns.Billboard("LAST PINE", "DON'T SNIFF", SignColors.Green, SignColors.Green), 10.5f, 47, -4, 1.4f) { Room = 4 },
            new(GroundMarks.Shield, -1.85f, 25) { Room = 0 },
            new(Freshener, -11.8f, -23.5f, 4) { Room = 8 },
        ],
        Attractions = [new("ice_rink", new(Rink.Snowed, -13.5f, 28) { Room = 6 }, Rink.Swept)],
    };
}
