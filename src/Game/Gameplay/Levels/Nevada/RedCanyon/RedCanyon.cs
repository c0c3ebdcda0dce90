using System.Numerics;
using static Game.RedCanyonSights;

namespace Game;

/// <summary>Where the road squeezes through red rock, below an arch that the wind has carved.</summary>
static class RedCanyon
{
    public static readonly Land Canyon = Land.Nevada with
    {
        Ground = Color.Hex(0xBC6444), DarkGround = Color.Hex(0xA04C38), LightGround = Color.Hex(0xCE7C54), Shoulder = Color.Hex(0xC88C68),
        RockBands = Land.Colors(0xB0402C, 0xDC8460, 0xC45436, 0x983428, 0xE8A47C, 0xC8603E),
        RockTop = Color.Hex(0xCC7450), RockFoot = Color.Hex(0xAC543C),
        Bushes = [Plants.Bush(1, 0x5E9C48, 0x4C8844, 0x7CAC50), Plants.PricklyPear, Plants.Agave],
        Grass = Land.Colors(0x7C9440, 0xC8A050, 0x94A048),
        Stones = [Rocks.Stones(4, 0x98402E), Rocks.Stones(7, 0xD08460)],
    };

    public static readonly LevelPlan Plan = new("nevada_red_canyon", Canyon,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarService, RoadSide.East, 1),
        new(StationType.Toilet, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 2),
    ])
    {
        Song = Songs.RedCanyon,
        Light = Lighting.Desert with
        {
            ToSun = new(-.5f, 1, .55f), Sun = new Vector3(1, .88f, .72f) * 3.1f,
            Bounce = new Vector3(1, .46f, .32f) * .6f, Haze = new Vector3(1, .48f, .36f), HazeAmount = .35f,
        },
        Course = [new(-2, -64), new(-4.5f, -42), new(-1, -20), new(3.5f, 2), new(1, 24), new(0, 44)],
        Sections = 2,
        Wilds = new() { Trees = .45f, Bushes = .8f, Stones = .9f, Mesas = 1.35f, Hills = .4f, Seed = 5 },
        Sights =
        [
            new(Arch, 0, -36.5f, 4, .85f) { Room = 0 },
            new(Creek, 0, 4.4f) { Room = 19 }, new(Fall, -20.5f, -8.5f, -52) { Room = 7 },
            .. Sight.Several(Plants.Maple, 1.15f, (-7, -7.5f), (19.5f, 4), (-16.5f, 1.5f)),
            .. Sight.Several(Hoodoo, 1, (-11.5f, -10.5f), (12, 33), (19.5f, 27), (-19.5f, -24), (-21, 25), (-22, 36)),
            new(Footprints, -10, 24) { Room = 0 }, new(GroundMarks.Shield, -1.85f, -17, -8) { Room = 0 },
            new(Rocks.Butte(Canyon, 4, 5.5f, 6.5f, 2), 25.5f, 12.5f) { Room = 6 }, new(Rocks.Butte(Canyon, 4, 6, 6, 4), -27, 13) { Room = 6 },
            new(Rocks.Butte(Canyon, 4, 9, 8, 5), -25, -27) { Room = 6 }, new(Rocks.Butte(Canyon, 4, 8, 9, 7), 26, -24) { Room = 6 },
            new(RoadSigns.Billboard("SEE REX", "NO REFUNDS", SignColors.Green, SignColors.Green), 10.5f, 42, -4, 1.4f) { Room = 4 },
            new(Rocks.Butte(Canyon, 5, 4.5f, 6, 8), -15, 52) { Room = 7 }, new(Rocks.Butte(Canyon, 5, 6, 7, 9), 22, 47) { Room = 7 },
        ],
        Attractions = [new("rex", new(Rex.Bones, 12, 16.8f) { Room = 6 }, Rex.Statue)],
    };
}
