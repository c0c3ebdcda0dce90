using System.Numerics;
using static Game.SaltFlatSights;

namespace Game;

/// <summary>Nothing but white ground and heat, so people come here to be faster than anybody.</summary>
static class SaltFlat
{
    static readonly Land Flat = Land.Nevada with
    {
        Ground = Color.Hex(0xECE6E0), DarkGround = Color.Hex(0xD8BCB4), LightGround = Color.Hex(0xFFFFFF), Shoulder = Color.Hex(0xC4A490),
        RockBands = Land.Colors(0x7868B8, 0xA890D0, 0x8C78C4, 0x6458A8, 0xC8A8D8, 0x8874C0),
        RockTop = Color.Hex(0xE8A0A8), RockFoot = Color.Hex(0xC8B0CC), Mountain = Rocks.Peaks,
        Trees = [Plants.Bush(1, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Bushes = [Plants.Bush(2, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Stones = [Rocks.Stones(4, 0xD8E0F4), Rocks.Stones(7, 0xF4E4F0)],
    };

    public static readonly LevelPlan Plan = new("nevada_salt_flat", Flat,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 0),
        new(StationType.Burgers, RoadSide.East, 1),
        new(StationType.Toilet, RoadSide.West, 2),
        new(StationType.Motel, RoadSide.East, 2),
    ])
    {
        Song = Songs.SaltFlat,
        Light = Lighting.Desert with
        {
            ToSun = new(-.62f, 1, .5f), Sun = new Vector3(1, .92f, .76f) * 2.75f, Sky = new Vector3(.46f, .66f, 1) * .8f,
            Bounce = new Vector3(.92f, .90f, 1) * .5f,
            Haze = new Vector3(.50f, .78f, 1) * 1.1f, HazeAmount = .35f, Heaven = [Color.Hex(0xCBE6F6)],
        },
        Sections = 2,
        Wilds = new() { Trees = 0, Bushes = .1f, Stones = .12f, Mesas = .62f, Hills = 0, Seed = 9 },
        Sights =
        [
            new(Cracks, 0, -8) { Room = 0 }, new(Cracks, 0, -103) { Room = 0 }, new(Cracks, 0, 87) { Room = 0 },
            new(FinishLine, 0, -30.5f, 0, 1.05f) { Room = 0 }, new(Paddock, -12, 25.5f) { Room = 5 },
            new(Mooring(5), -21, -14) { Room = 3 }, new(Mooring(7), 13, -46, 30) { Room = 3 }, new(Mooring(6), 22, 26, 60, .85f) { Room = 3 },
            new(Regatta, -11.5f, -36.5f) { Room = 6 }, new(Flamingos, 12.5f, -34.5f, 0, 1.2f) { Room = 6 },
            new(Pool, -23, 0, 80, 1.1f) { Room = 5 }, new(PinkPool, 22.5f, -10, 70, 1.3f) { Room = 6 }, new(PinkPool, -14, 38, 10, 1.3f) { Room = 6 },
            new(Camp.Caravan(0xE8392F), -21.5f, 13, -70) { Room = 4 }, new(Street.Table(0xFFC62E, 0x2E8BFF), -19.5f, 19, 0, 1.1f),
            new(Heap, -22, -28) { Room = 4 }, new(Heap, 22, 6, 70, .8f) { Room = 4 }, new(Heap, -10.5f, -47, 0, .9f) { Room = 3 },
            new(GroundMarks.Rings(0x887C88, .3f, 2.1f, 3.5f), 10.5f, 27) { Room = 0 }, new(GroundMarks.Rings(0x887C88, .3f, 1.5f, 2.9f), 13, 31) { Room = 0 },
            new(GroundMarks.Skid, 1.8f, -24) { Room = 0 }, new(GroundMarks.Skid, -1.8f, 24, 180) { Room = 0 }, new(GroundMarks.Shield, 1.85f, 4) { Room = 0 },
            new(RoadSigns.Billboard("LIMIT 755", "RADAR GAVE UP", SignColors.Blue, SignColors.Blue), 11, 49, -4, 1.4f) { Room = 4 },
            new(Pool, 20, 41, 20, 1.1f) { Room = 6 }, new(Heap, -9.5f, 48) { Room = 4 }, new(Heap, -17, 52, 160, 1.2f) { Room = 4 },
        ],
        Attractions = [new("rocket_car", new(RocketCar.LaidUp, -11.3f, -6.6f) { Room = 7 }, RocketCar.Racing)],
    };
}
