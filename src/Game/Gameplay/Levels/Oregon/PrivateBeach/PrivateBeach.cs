using System.Numerics;
using static Game.PrivateBeachSights;

namespace Game;

/// <summary>Black sand, a lighthouse and a sea so cold that nobody else wants it.</summary>
static class PrivateBeach
{
    static readonly Land Shore = Land.Oregon with
    {
        Ground = Color.Hex(0x565C64), DarkGround = Color.Hex(0x444A54), LightGround = Color.Hex(0x6C737A), Shoulder = Color.Hex(0x3E444E),
        RockTop = Color.Hex(0x6C9480), RockFoot = Color.Hex(0x586880),
        RockBands = Land.Colors(0x4C5468, 0x5C6880, 0x546078, 0x444C60, 0x687890, 0x505C74),
        Grass = Land.Colors(0x7C9C88, 0xB8C4B0, 0x5C8474), Road = new(0x74787E, 0x7E8288, 0xF8FAFF, 0xFFC62E),
        Sea = [(.6f, 0xFFFFFF), (1.5f, 0xB8ECF4), (2, 0xF4FEFF), (3.6f, 0x88D8EC), (4.1f, 0xE0FAFF), (7, 0x58B8DC), (11, 0x3C98C8), (17, 0x2C7CB4),
            (60, 0x1C5C98)],
        Trees = [Timber.TallPine(0, 0x3C7C78)], Bushes = [Driftwood, Plants.Bush(1, 0x7C9C8C, 0x6C8C84, 0x94B0A0)],
        Garden = [Plants.Pine(0), Plants.Pine(1), Plants.Pine(2)],
        Stones = [Rocks.Stones(4, 0x4C5468), Rocks.Stones(7, 0x5C6880)], Bird = Land.California.Bird,
    };

    public static readonly LevelPlan Plan = new("oregon_private_beach", Shore,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.East, 1),
        new(StationType.Burgers, RoadSide.West, 0),
        new(StationType.Bath, RoadSide.East, 2),
        new(StationType.Bookmaker, RoadSide.West, 1),
        new(StationType.Laundry, RoadSide.East, 3),
    ])
    {
        Song = Songs.PrivateBeach,
        Light = Lighting.Coast with
        {
            ToSun = new(-.75f, .85f, .5f), Sun = new Vector3(1, .93f, .86f) * 2.7f, Sky = new Vector3(.58f, .68f, .88f) * .92f,
            Bounce = new Vector3(.60f, .66f, .72f) * .5f,
            Haze = new Vector3(.70f, .86f, 1) * 1.15f, HazeAmount = .55f, Heaven = [Color.Hex(0xC4DCEC)],
        },
        Coast = RoadSide.West, Shore = [new(10.5f, -110), new(10.5f, -44), new(9.6f, -30), new(11, -21), new(17.5f, -15), new(21, -9), new(22, 4),
            new(21, 22), new(20, 70)],
        Course = [new(3, -66), new(3, -46), new(1.5f, -26), new(-1, -6), new(0, 16), new(0, 42)],
        Sections = 3,
        Wilds = new() { Trees = .3f, Bushes = .5f, Stones = .7f, Mesas = .7f, Hills = .5f, Seed = 8, Clearings = [new(-6.2f, 33, 3)] },
        Emblem = Lighthouse,
        Sights =
        [
            new(Lighthouse, -21.5f, -31, 0, 1.1f) { Room = 3 }, new(Stack(3), -14.5f, -44, 40, 1.3f) { Room = 3 },
            new(Stack(5), -27.5f, -22, 10, .8f) { Room = 2 },
            new(Floe(true), -14.5f, -26, 20), new(Floe(true), -13.5f, -35.5f, 140, .9f), new(Floe(false), -24.5f, -40, 10, 1.2f),
            .. Enumerable.Range(0, 4).Select(i => new Sight(Cabin(i), -7.3f, -20.5f - i * 4.6f, 6, 1.15f) { Room = 2, Arrives = Debut.PopsOut }),
            new(Private, -19.6f, -19.8f, 4, 1.15f) { Room = 2 },
            new(Bather, -24.5f, -14.5f, 0, 1.25f) { Room = 2 }, new(Driftwood, -19.6f, 21.4f, 30, 1.4f), new(Stack(4), 21, 26, 0, .6f) { Room = 3 },
            new(GroundMarks.Shield, 1.85f, 24) { Room = 0 },
        ],
        Attractions = [new("last_summer", new(Frozen, -7.9f, -40.5f, 8, 1.15f) { Room = 3 }, LastSummer.Thawed)],
    };
}
