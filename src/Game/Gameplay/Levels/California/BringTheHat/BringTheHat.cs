using System.Numerics;
using static Game.BringTheHatSights;

namespace Game;

/// <summary>A black field below a red sky, and the great pump that has waited forty years for its hat.</summary>
static class BringTheHat
{
    static readonly Land Field = Land.California with
    {
        Ground = Color.Hex(0x5C444E), DarkGround = Color.Hex(0x40303E), LightGround = Color.Hex(0x7C5658), Shoulder = Color.Hex(0x7C5450),
        RockBands = Land.Colors(0x5C3448, 0x7C4450, 0x6C3C4C, 0x4C2C40), RockTop = Color.Hex(0x8C4C4C), RockFoot = Color.Hex(0x5C3C48),
        Mountain = Rocks.Peaks,
        Grass = Land.Colors(0x8C6440, 0xA87448), Road = new(0x4C4658, 0x585266, 0xFFE8C8, 0xFFB82A), IsDry = true,
        Trees = [Derrick], Bushes = [Pool, Street.Barrel(0xFFC62E), Pool], Stones = [Rocks.Stones(4, 0x5C4450)],
        Garden = [Barrels, Barrels, Barrels], Bird = Land.Nevada.Bird,
    };

    public static readonly LevelPlan Plan = new("california_bring_the_hat", Field,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 0),
        new(StationType.Cinema, RoadSide.West, 2),
        new(StationType.ChargingStation, RoadSide.East, 2),
        new(StationType.Casino, RoadSide.West, 3),
        new(StationType.Bath, RoadSide.East, 3),
        new(StationType.TireService, RoadSide.West, 4),
        new(StationType.StarView, RoadSide.East, 4),
    ])
    {
        Song = Songs.BringTheHat,
        Light = Lighting.Coast with
        {
            ToSun = new(-1, .58f, .45f), Sun = new Vector3(1, .50f, .30f) * 3.1f, Sky = new Vector3(.62f, .40f, .86f) * .62f,
            Bounce = new Vector3(1, .36f, .34f) * .5f,
            Haze = new Vector3(1, .26f, .22f) * .8f, HazeAmount = .6f, Glow = 1.8f, Heaven = [Color.Hex(0xC84C48)],
        },
        Sections = 4,
        Wilds = new() { Trees = .12f, Bushes = 1.1f, Stones = .5f, Mesas = .9f, Hills = .3f, Seed = 17, Clearings = [new(-13, 39, 11)] },
        Weather = Weather,
        Emblem = GreatPump.Still,
        Sights =
        [
            new(Friends.Pipe, -19.6f, -5f, 12) { Room = 2 }, new(Friends.Pipe, -20.5f, -24f, 12) { Room = 2 },
            new(Gusher, -21.2f, -15, 0, 1.05f) { Room = 4 }, new(Derrick, -26, -30, 0, 1.1f) { Room = 3 },
            new(Derrick, -21, 4, 0, .95f) { Room = 3 },
            new(Derrick, 21.5f, -20, 0, .9f) { Room = 3 }, new(Derrick, -13, 29, 0, .85f) { Room = 3 },
            new(GroundMarks.Shield, -1.85f, 25) { Room = 0 }, .. Sight.Several(Pool, 2, (-8.5f, 25.5f), (8, 26), (15, 24.5f), (-16, 23.5f),
                (-20.5f, 14)),
            new(RoadSigns.Billboard("NO HAT?", "TURN AROUND", SignColors.Red, SignColors.Red), 10.5f, 47, -4, 1.4f) { Room = 4 },
            new(Derrick, 21.5f, 34, 0, .9f) { Room = 3 }, new(Derrick, -22, 34, 0, 1.05f) { Room = 3 }, new(Derrick, 20, 54) { Room = 3 },
            new(Gusher, -17.5f, 53) { Room = 4 }, .. Sight.Several(Pool, 2.2f, (-8, 51), (16.5f, 45), (22, 44)),
            new(GreatPump, 0, -1.6f) { Room = 18 },
        ],
        Attractions = [new("pancakes", new(Pancakes.Griddle, 21, 9) { Room = 5 }, Pancakes.Stack)],
    };
}
