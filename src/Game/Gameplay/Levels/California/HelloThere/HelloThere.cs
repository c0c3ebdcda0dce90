using static Game.HelloThereSights;

namespace Game;

/// <summary>Sun, surf, and everything waves: the palms, the sea, and a row of very friendly balloons.</summary>
static class HelloThere
{
    static readonly Land Beach = Land.California with
    {
        Ground = Color.Hex(0xF8DC94), DarkGround = Color.Hex(0xF0C878), LightGround = Color.Hex(0xFFECB8), Shoulder = Color.Hex(0xECC47C),
        RockTop = Color.Hex(0x8CC860), Grass = Land.Colors(0xA8C060, 0x8CB454),
        Bushes = [Plants.Bush(1, 0x6CBC54, 0x54A848, 0x94CC5C), Plants.Flowers(0xFF5A9C), Plants.Agave],
    };

    public static readonly LevelPlan Plan = new("california_hello_there", Beach,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.East, 1),
        new(StationType.Bbq, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 2),
        new(StationType.Motel, RoadSide.East, 3),
        new(StationType.Casino, RoadSide.West, 3),
    ])
    {
        Coast = RoadSide.West, Shore = [new(22, -110), new(21, -44), new(20, -33), new(14, -27), new(10.5f, -21), new(9.8f, -12), new(11, -4),
            new(17, 1), new(20, 7), new(20, 70)],
        Course = [new(2, -66), new(2, -46), new(1, -26), new(-1, -6), new(0, 16), new(0, 42)],
        Sections = 3,
        Wilds = new() { Trees = .8f, Bushes = 1, Stones = .3f, Mesas = .6f, Hills = .6f, Seed = 5, Clearings = [new(-12, 0, 6), new(-12, 33, 6)] },
        Emblem = Guard,
        Sights =
        [
            new(Hello, -16.7f, -7.8f, 5, 1.3f) { Room = 4 }, new(Waver(0xFFD23F), -6.3f, 1, 0, 1.3f) { Room = 1, Arrives = Debut.BlowsUp },
            new(Waver(0xFF5A9C), -6.4f, -25.2f, 0, 1.3f) { Room = 1, Arrives = Debut.BlowsUp },
            new(Waver(0xFFD23F), 20, -4, 0, 1.35f) { Room = 1, Arrives = Debut.BlowsUp },
            new(Waver(0x46C3E8), 20, -24, 0, 1.35f) { Room = 1, Arrives = Debut.BlowsUp },
            new(Surfers, -17.5f, -19.5f) { Room = 4 }, new(Boards, -6.9f, -13, 80) { Room = 2 }, new(Guard, -7.3f, -21.5f, 0, 1.1f) { Room = 2 },
            new(Towel(0xFF5A6E, 3), -7.2f, -9.6f, 20, 1.1f) { Room = 1.5f }, new(Towel(0x2E8BFF, 9), -8.4f, -17.2f, -15, 1.1f) { Room = 1.5f },
            new(Towel(0xFF9A2E, 13), -10.4f, -26.4f, 15, 1.1f) { Room = 1.5f },
            new(GroundMarks.Shield, 1.85f, 24) { Room = 0 },
        ],
        Attractions = [new("great_waver", new(SleepyWaver.Flat, -12, 28) { Room = 5 }, SleepyWaver.Awake)],
    };
}
