using System.Numerics;
using static Game.SilverValleySights;

namespace Game;

/// <summary>An old mining valley in bloom. The silver is gone, the wind has stayed, and it pays better.</summary>
static class SilverValley
{
    static readonly Land Valley = Land.Nevada with
    {
        Ground = Color.Hex(0x78944C), DarkGround = Color.Hex(0x547C4C), LightGround = Color.Hex(0xA0A450), Shoulder = Color.Hex(0xA08868),
        RockBands = Land.Colors(0x686C8C, 0x9498B0, 0x7C809C, 0x585C7C, 0xB0B4C4, 0x747894),
        RockTop = Color.Hex(0xF4F8FF), RockFoot = Color.Hex(0x60804C), Mountain = Rocks.Peaks,
        Grass = Land.Colors(0x4C8040, 0x98B850, 0x5C9444, 0xF0F0D0), IsDry = false,
        Trees = [Plants.Pine(0), Plants.Pine(1), Plants.Maple],
        Bushes = [Poppies, Lupines, Plants.Bush(1, 0x7C9C7C, 0x648C6C, 0x94AC84), Plants.Flowers(0xFFD030)],
        Stones = [Rocks.Stones(4, 0x8C8496), Rocks.Stones(7, 0xA096A4)],
    };

    public static readonly LevelPlan Plan = new("nevada_silver_valley", Valley,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 1),
        new(StationType.ChargingStation, RoadSide.East, 1),
        new(StationType.CarService, RoadSide.West, 0),
        new(StationType.Motel, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 2),
    ])
    {
        Song = Songs.SilverValley,
        Light = Lighting.Desert with
        {
            ToSun = new(-.7f, .95f, .6f), Sun = new Vector3(1, .90f, .72f) * 3, Sky = new Vector3(.50f, .68f, 1) * .85f,
            Bounce = new Vector3(.62f, .62f, .42f) * .5f,
            Haze = new Vector3(.56f, .76f, 1), HazeAmount = .35f, Heaven = [Color.Hex(0xB8C8DE)],
        },
        Course = [new(-5, -70), new(-5, -50), new(-1.5f, -28), new(2.5f, -6), new(0, 16), new(-2, 38)],
        Sections = 2,
        Wilds = new() { Trees = .9f, Bushes = 1.7f, Stones = .5f, Mesas = 1.05f, Hills = 1.3f, Seed = 15 },
        Sights =
        [
            new(Landmarks.Waterhole(0x5C9444), -11.5f, -36, 0, 1.2f) { Room = 6 }, new(Pasture, -12.5f, 26.5f) { Room = 6 }, new(Field, 12, 24.5f) { Room = 0 },
            new(Turbine(48), -20.5f, -10, -14, .8f) { Room = 2 }, new(Turbine(55), 22, -26, 10, .85f) { Room = 2 },
            new(Turbine(41), -20, -30, -10, .85f) { Room = 2 }, new(Turbine(60), -12, -48, 18) { Room = 2 },
            new(Panels, 22.5f, 5) { Room = 6 }, new(Panels, 22.5f, -6) { Room = 6 }, new(GroundMarks.Shield, -1.85f, 26, 6) { Room = 0 },
            .. Sight.Several(Plants.Pine(1), 1.3f, (-20.5f, 6), (-22, 16), (-20.5f, 22), (21.5f, 20), (22, 29), (19.5f, -42), (7.5f, -45)),
            .. Sight.Several(Poppies, 1.3f, (-9, 34), (-14, 35), (-19, -20)),
            .. Sight.Several(Lupines, 1.3f, (-11.5f, 35.5f), (-20.5f, -23), (20, 24)),
            new(RoadSigns.Billboard("FRESH AIR", "99¢ A GALLON", SignColors.Blue, SignColors.Blue), -10.5f, 44, 4, 1.4f) { Room = 4 },
            new(Landmarks.Waterhole(0x5C9444), 13, 49, 170, 1.2f) { Room = 6 },
        ],
        Attractions = [new("silver_mine", new(SilverMine.Closed, 11.5f, -37.5f) { Room = 7 }, SilverMine.Open) { OfferedAt = 3 }],
    };
}
