using System.Numerics;
using static Game.AfterYouSights;

namespace Game;

/// <summary>Orange trees stand in line here, and two gentlemen of hedge have been letting each other pass since spring.</summary>
static class AfterYou
{
    static readonly Land Groves = Land.California with
    {
        Ground = Color.Hex(0xD8845C), DarkGround = Color.Hex(0xC46C4C), LightGround = Color.Hex(0xE89C70), Shoulder = Color.Hex(0xE8B88C),
        RockTop = Color.Hex(0x84A84C), RockFoot = Color.Hex(0xA88C4C), Grass = Land.Colors(0x84A84C, 0xA0B454, 0xF0C070),
        Road = new(0x6A6270, 0x746C7A, 0xFFF6E0, 0xFFBE2A),
        Trees = [Orange(0), Orange(1)], Bushes = [Plants.Bush(1, 0x5CA048, 0x4C9040, 0x7CB454), Crate], Stones = [Crate],
        Garden = [Orange(0), Orange(1), Orange(2)],
    };

    public static readonly LevelPlan Plan = new("california_after_you", Groves,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Bbq, RoadSide.East, 0),
        new(StationType.Tuning, RoadSide.West, 1),
        new(StationType.Bath, RoadSide.East, 1),
        new(StationType.Toilet, RoadSide.West, 3),
        new(StationType.ShootingRange, RoadSide.East, 3),
        new(StationType.Casino, RoadSide.West, 4),
    ])
    {
        Song = Songs.AfterYou,
        Light = Lighting.Coast with
        {
            ToSun = new(.8f, .8f, .7f), Sun = new Vector3(1, .84f, .58f) * 3.2f, Sky = new Vector3(.56f, .64f, .98f) * .85f,
            Bounce = new Vector3(.90f, .62f, .40f) * .5f,
            Haze = new Vector3(1, .86f, .60f) * 1.15f, HazeAmount = .45f, Heaven = [Color.Hex(0xF0DCA8)],
        },
        Sections = 3,
        Wilds = new() { Trees = 0, Bushes = .35f, Stones = .2f, Mesas = .6f, Valley = 9, Hills = 0, Seed = 9 },
        Emblem = Gentleman(RoadSide.East).Still,
        Sights =
        [
            new(Rows, 0, 0) { Room = 0 }, new(Gentleman(RoadSide.West), -11.8f, -19) { Room = 8 },
            new(Gentleman(RoadSide.East), 11.8f, -18) { Room = 8 }, new(GroundMarks.Shield, -1.85f, 25) { Room = 0 },
            new(Drips, 1.8f, -10) { Room = 0 },
        ],
        Attractions = [new("juice_stand", new(JuicePress.Heap, Glade.X, Glade.Y) { Room = 4 }, JuicePress.Stand)],
    };
}
