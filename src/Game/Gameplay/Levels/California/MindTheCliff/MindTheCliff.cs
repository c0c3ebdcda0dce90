using System.Numerics;
using static Game.MindTheCliffSights;

namespace Game;

/// <summary>Pink meadows that end without a word. A red bridge goes on.</summary>
static class MindTheCliff
{
    static readonly Land Cliffs = Land.California with
    {
        Ground = Color.Hex(0xF080A8), DarkGround = Color.Hex(0xE05C94), LightGround = Color.Hex(0xF8A4BC), Shoulder = Color.Hex(0x94BC5C),
        RockBands = Land.Colors(0xF8DCB0, 0xE8A878, 0xFCE8C8, 0xD88C68), RockTop = Color.Hex(0x94BC5C), RockFoot = Color.Hex(0xE8B890),
        Grass = Land.Colors(0xE84890, 0x8CC05C, 0xFFF0F4, 0xD83C88), Road = new(0x6C6878, 0x767284, 0xFFF6E8, 0xFFC62E),
        Sea = [(.7f, 0xFFFFFF), (1.5f, 0x88E4F0), (1.9f, 0xF4FFFF), (3.4f, 0x38B4E0), (6, 0x2494D4), (400, 0x1C78C0)],
        Trees = [Cypress(0), Cypress(1)], Bushes = [Plants.Flowers(0xFFFFFF), Plants.Flowers(0xFFC62E), Plants.Bush(1, 0x6CA84C, 0x5C9848, 0x8CBC5C),
            Plants.Flowers(0xD83C88)],
        Stones = [Rocks.Stones(4, 0xF0D0A8)], Garden = [Cypress(0), Cypress(1), Cypress(2)],
    };

    public static readonly LevelPlan Plan = new("california_mind_the_cliff", Cliffs,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.ChickInn, RoadSide.West, 2),
        new(StationType.TireService, RoadSide.East, 2),
        new(StationType.Laundry, RoadSide.West, 3),
        new(StationType.PawnShop, RoadSide.East, 3),
    ])
    {
        Song = Songs.MindTheCliff,
        Light = Lighting.Coast with { ToSun = new(-.7f, .9f, .8f), Sun = new Vector3(1, .86f, .68f) * 3.1f, Sky = new Vector3(.56f, .66f, 1) * .88f,
            HazeAmount = .4f },
        Gorge = new(-4.2f, 13.6f, 9.2f),
        Sections = 3,
        Wilds = new() { Trees = .7f, Bushes = 1.3f, Stones = .4f, Mesas = .6f, Hills = 0, Seed = 5 },
        Emblem = Trailer,
        Sights =
        [
            new(Trailer, 12.5f, -11.4f, 14) { Room = 0, Arrives = Debut.Slides(new(0, 0, -4)) },
            new(LostSign, 9.5f, -4.5f) { Room = 0, Arrives = Debut.Falls(6) },
            new(Pipe, 14.5f, -9.6f) { Room = 0 },
            new(Goat, -9, -8) { Room = 0 }, new(Boat, -24, -3) { Room = 0 }, new(Falls, -13, -4) { Room = 0 },
            new(GroundMarks.Shield, -1.85f, 25) { Room = 0 },
        ],
        Attractions = [new("warning", new(CliffWarning.Missing, -8.6f, -13.1f, 0, .9f) { Room = 1.5f }, CliffWarning.Back)],
    };
}
