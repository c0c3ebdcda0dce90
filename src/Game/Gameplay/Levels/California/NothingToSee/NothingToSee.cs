using System.Numerics;
using static Game.NothingToSeeSights;

namespace Game;

/// <summary>Woods by night that are on no map. Something waves.</summary>
static class NothingToSee
{
    static readonly Land Woods = Land.California with
    {
        Ground = Color.Hex(0x3C6C64), DarkGround = Color.Hex(0x2C5458), LightGround = Color.Hex(0x508070), Shoulder = Color.Hex(0x4C6468),
        RockBands = Land.Colors(0x2C4858, 0x3C5C6C, 0x345064, 0x24404C), RockTop = Color.Hex(0x2C5450), RockFoot = Color.Hex(0x244844),
        Grass = Land.Colors(0x5C9878, 0x3C7464), Road = new(0x444C60, 0x505870, 0xC8D8D8, 0xF0C040),
        Trees = [Timber.TallPine(0, 0x2C6C60), Timber.TallPine(1, 0x24605C), Timber.TallPine(2, 0x347468)],
        Bushes = [Plants.Bush(1, 0x3C7C64, 0x2C6C5C, 0x4C8C70), Mushrooms], Stones = [Rocks.Stones(4, 0x44606C)],
        Garden = [Plants.Pine(0), Plants.Pine(1), Plants.Pine(2)], Bird = Land.Oregon.Bird,
    };

    public static readonly LevelPlan Plan = new("california_nothing_to_see", Woods,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Corn, RoadSide.West, 0),
        new(StationType.CarService, RoadSide.East, 1),
        new(StationType.Toilet, RoadSide.West, 1),
        new(StationType.ChargingStation, RoadSide.East, 2),
        new(StationType.Cinema, RoadSide.West, 3),
        new(StationType.Bookmaker, RoadSide.East, 3),
    ])
    {
        Song = Songs.NothingToSee,
        Light = Lighting.Coast with
        {
            ToSun = new(-.6f, 1, .5f), Sun = new Vector3(.56f, .80f, 1) * .95f, Sky = new Vector3(.20f, .46f, .62f) * .62f,
            Bounce = new Vector3(.30f, .52f, .50f) * .4f,
            Haze = new Vector3(.10f, .30f, .36f) * .6f, HazeAmount = .6f, Glow = 2.6f, Heaven = [Color.Hex(0x1C3C4C)],
        },
        Course = [new(-3, -66), new(-2.5f, -44), new(1.5f, -22), new(1.5f, -2), new(-1, 18), new(0, 42)],
        Sections = 3, Lamp = Lantern,
        Wilds = new() { Trees = 1.5f, Bushes = 1.1f, Stones = .4f, Mesas = .5f, Hills = .7f, Seed = 13,
            Clearings = [new(-12, 28, 9), new(12, 28, 9), new(12, 38, 9), new(-13, 36, 7)] },
        Weather = Weather,
        Emblem = Nothing,
        Sights =
        [
            new(Friends.Pipe, -20.6f, -31f, 12) { Room = 2 }, new(Friends.Pipe, -19.6f, 1.5f, 12) { Room = 2 },
            new(Nothing, -11.6f, -22.5f) { Room = 8 },
            .. from place in new (float East, float Z)[] { (-19.5f, 23), (-20, 10), (19.6f, 8), (-20.5f, -4), (19.8f, -10), (-23, -13), (20.4f, -26),
                (-26, -27), (-22, -36) }
                select new Sight(Watcher((int)(place.Z + 40)), place.East, place.Z, place.East < 0 ? 20 : -25, 1.1f) { Room = 1.2f },
            .. Sight.Several(Timber.TallPine(1, 0x24605C), 1.15f, (-24, -1), (-27, -8), (-29, -18), (-24.5f, -20), (-23.5f, -31), (-29, -33),
                (-21, -43), (-22, 16), (20.6f, -17), (20.4f, -34), (20.8f, 16), (-20.4f, 3)),
            new(GroundMarks.Shield, 1.85f, 25) { Room = 0 },
        ],
        Attractions = [new("campfire", new(Campfire.Cold, -13, 27) { Room = 5 }, Campfire.Lit)],
    };
}
