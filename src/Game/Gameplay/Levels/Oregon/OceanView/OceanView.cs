using System.Numerics;
using static Game.OceanViewSights;

namespace Game;

/// <summary>A dump with a painted sea in front of it.</summary>
static class OceanView
{
    public static readonly Land Dump = Land.Oregon with
    {
        Ground = Color.Hex(0xA8A098), DarkGround = Color.Hex(0x8C8480), LightGround = Color.Hex(0xC0B8AC), Shoulder = Color.Hex(0x90847C),
        RockTop = Color.Hex(0xA09488), RockFoot = Color.Hex(0x8C8078), Mountain = Heap,
        Grass = Land.Colors(0x8C8C50, 0x7C8450), Road = new(0x6C6870, 0x767279, 0xF0E4CC, 0xF0B02E),
        Trees = [Cubes(3, 1), Cubes(2, 5)], Bushes = [Junk(1), Junk(2), Junk(3), Street.TirePile], Stones = [Junk(4), Cubes(1, 3)],
        Garden = [Cubes(2, 2), Cubes(3, 4), Cubes(2, 7)], IsDry = false, Bird = Land.California.Bird,
    };

    public static readonly LevelPlan Plan = new("oregon_ocean_view", Dump,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 0),
        new(StationType.Taco, RoadSide.East, 2),
        new(StationType.Tuning, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 3),
    ])
    {
        Song = Songs.OceanView,
        Light = Lighting.Forest with
        {
            ToSun = new(-.62f, 1, .6f), Sun = new Vector3(1, .88f, .62f) * 3, Sky = new Vector3(.60f, .68f, .92f) * .8f,
            Bounce = new Vector3(.80f, .66f, .46f) * .5f,
            Haze = new Vector3(.90f, .80f, .52f) * 1.05f, HazeAmount = .5f, Heaven = [Color.Hex(0xD8C890)],
        },
        Course = [new(2, -66), new(2, -44), new(0, -18), new(0, 2), new(1, 20), new(1, 42)],
        Sections = 2,
        Wilds = new() { Trees = .45f, Bushes = .8f, Stones = .3f, Mesas = .75f, Hills = .5f, Seed = 6,
            Clearings = [new(-11, 25, 7), new(12, 26, 7)] },
        Emblem = Crane.Still,
        Sights =
        [
            new(Sea, 0, -7.3f) { Room = 19 }, new(Crane, -21, -36, -14, 1.05f) { Room = 5 },
            new(FishHeap, -11.3f, -38.5f, 6, 1.12f) { Room = 8 },
            .. from i in Enumerable.Range(0, 9) select new Sight(Cubes(3 + i % 3, i * 3), -20.5f - i % 2 * 2.5f, 12 - i * 5.4f, i * 13 - 6,
                1.15f) { Room = 2.5f },
            .. from i in Enumerable.Range(0, 6) select new Sight(Cubes(2 + i % 3, i * 5 + 1), 20 + i % 2 * .5f, 12 - i * 7.5f, i * 17 - 6,
                1.1f) { Room = 2.5f },
            new(Junk(2), -8, 25, 20, 1.6f), new(Cubes(2, 3), -14, 25.5f, -10),
            new(Tracks, -19, -46, 10) { Room = 0 }, new(Tracks, 8, 22) { Room = 0 }, new(Tracks, -7.5f, 21, -30) { Room = 0 },
            new(Tracks, 18.5f, -44) { Room = 0 },
            new(GroundMarks.Shield, 1.85f, 24) { Room = 0 },
        ],
        Attractions = [new("banner", new(Banner.Sold, -12.6f, 28) { Room = 4 }, Banner.Taken) { OfferedAt = null }],
    };
}
