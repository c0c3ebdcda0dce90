using System.Numerics;
using static Game.PriceOnRequestSights;

namespace Game;

/// <summary>Sabrina's best address: lawn in squares, marble, gold, and a price on everything.</summary>
static class PriceOnRequest
{
    static readonly Land Estate = Land.Oregon with
    {
        Ground = Color.Hex(0x5CA850), DarkGround = Color.Hex(0x4C9848), LightGround = Color.Hex(0x6CB858), Shoulder = Color.Hex(0xE8D8B8),
        RockTop = Color.Hex(0x48A85C), RockFoot = Color.Hex(0x3C9854),
        RockBands = Land.Colors(0xD8D0E0, 0xE8E0EC, 0xE0D8E4, 0xC8C0D4, 0xF0E8F0, 0xDCD4E0),
        Grass = [], Road = new(0xC0B0A8, 0xCCBCB2, 0xFFC83A, 0xFFFFFF) { IsWorn = false },
        Trees = [Topiary(0), Topiary(1), Topiary(2)], Bushes = [Plants.Flowers(0xFFFFFF), Plants.Flowers(0xF26D9B), Topiary(1)], Stones = [Statue],
        Garden = [Topiary(0), Topiary(1), Topiary(2)],
    };

    public static readonly LevelPlan Plan = new("oregon_price_on_request", Estate,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 0),
        new(StationType.CarService, RoadSide.East, 1),
        new(StationType.Motel, RoadSide.West, 2),
        new(StationType.Laundry, RoadSide.East, 2),
        new(StationType.Tuning, RoadSide.West, 3),
        new(StationType.Bookmaker, RoadSide.East, 3),
        new(StationType.Casino, RoadSide.West, 4),
    ])
    {
        Song = Songs.PriceOnRequest,
        Light = Lighting.Forest with
        {
            ToSun = new(-.6f, 1, .6f), Sun = new Vector3(1, .94f, .82f) * 3.1f, Sky = new Vector3(.56f, .70f, 1) * .85f,
            Haze = new Vector3(.80f, .90f, 1) * 1.1f, HazeAmount = .4f, Heaven = [Color.Hex(0xC4E0E8)],
        },
        Sections = 3, Lamp = GoldLamp,
        Wilds = new() { Trees = .35f, Bushes = .35f, Stones = .1f, Mesas = .6f, Hills = 0, Seed = 11 },
        Emblem = Chair.Still,
        Sights =
        [
            new(Lawn, 0, 0) { Room = 0, Arrives = Debut.Unrolls(64, 1.2f) with { Next = .9f } },
            new(Chair, -11.8f, -6.5f, 4) { Room = 9, Arrives = Debut.Drops with { Next = .25f } }, new(Gate, 0, 25.6f) { Room = 0 },
            new(Sold, 0, 17.5f) { Room = 0 },
            .. from i in Enumerable.Range(0, 5) select new Sight(i % 2 == 0 ? Statue : Topiary(0), -20.6f - i * .4f, 10 - i * 7.5f, 14,
                1.25f) { Arrives = Debut.Jumps },
            .. from i in Enumerable.Range(0, 7) select new Sight(i % 2 == 0 ? Topiary(2) : Statue, 19.6f, 14 - i * 8.5f, -14,
                1.15f) { Arrives = Debut.Jumps },
        ],
        Attractions = [new("fountain", new(DryFountain, -25, -28, 0, .95f) { Room = 7 }, Fountain)],
    };
}
