using System.Numerics;
using static Game.DoComeInSights;

namespace Game;

/// <summary>A yellow village with a doormat for the road. Everybody is glad to see you, and your hat.</summary>
static class DoComeIn
{
    static readonly Land Village = Land.California with
    {
        Ground = Color.Hex(0xA484DC), DarkGround = Color.Hex(0x8C6CCC), LightGround = Color.Hex(0xBCA0EC), Shoulder = Color.Hex(0xF4E4C8),
        RockTop = Color.Hex(0x9CC060), RockFoot = Color.Hex(0x9C80CC), RockBands = Land.Colors(0xE8D0E0, 0xF4E0E8, 0xDCC0D8, 0xD0B0D0),
        Grass = Land.Colors(0x7CB868, 0x6848C0, 0xE0D0FF), Road = new(0x74707C, 0x7E7A86, 0xFFFFFF, 0xFFD23F),
        Trees = [Lollipop(0), Lollipop(1)], Bushes = [Plants.Flowers(0xFFFFFF), Plants.Flowers(0xFF7A2E),
            Plants.Bush(1, 0x7CBC4C, 0x6CAC44, 0x9CCC58)], Stones = [Plants.Flowers(0xFFFFFF)],
        Garden = [Lollipop(0), Lollipop(1), Lollipop(0)],
    };

    public static readonly LevelPlan Plan = new("california_do_come_in", Village,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.HotDog, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 1),
        new(StationType.Motel, RoadSide.West, 2),
        new(StationType.TireService, RoadSide.East, 2),
        new(StationType.ChickInn, RoadSide.West, 3),
        new(StationType.PawnShop, RoadSide.East, 3),
    ])
    {
        Song = Songs.DoComeIn,
        Light = Lighting.Coast with { ToSun = new(-.6f, 1, .7f), Sun = new Vector3(1, .92f, .76f) * 3.1f, Sky = new Vector3(.66f, .64f, .94f) * .85f,
            Bounce = new Vector3(1, .70f, .42f) * .55f, HazeAmount = .35f },
        Course = [new(2, -66), new(2, -48), new(-1, -26), new(-1.5f, -4), new(0, 14), new(0, 42)],
        Sections = 3,
        Wilds = new() { Trees = .5f, Bushes = .9f, Stones = .2f, Mesas = .6f, Hills = .5f, Seed = 6 },
        Emblem = Hall.Still,
        Sights =
        [
            new(Friends.Pipe, -19.2f, -17f, 12) { Room = 2 }, new(Friends.Pipe, 19.4f, 3f, -12) { Room = 2 },
            new(Doormat, 0, 22f) { Room = 0, Arrives = Debut.Unrolls(3.9f) with { Next = .5f } },
            .. from i in Enumerable.Range(0, 5) select new Sight(Cottage(i), -22.5f - i * .9f, 14 - i * 11.5f, 16, 1.05f) { Room = 4 },
            .. from i in Enumerable.Range(0, 4) select new Sight(Cottage(i + 2), 22.1f, 9 - i * 12.5f, -18, .95f) { Room = 4 },
            new(Torches, -4.75f, 24) { Room = 0 }, new(Torches, 4.75f, 24) { Room = 0 },
            new(Hall, -12, -6.5f, 4) { Room = 8, Arrives = Debut.Laughs },
        ],
        Attractions = [new("carousel", new(Roundabout.Lost, -13, 28) { Room = 5 }, Roundabout.Turning)],
    };
}
