using System.Numerics;

namespace Events;

/// <summary>A harbor by night, in the rain. Everybody comes off the ferry, and nobody has seen anything.</summary>
static class Harbor
{
    static readonly Land Waterfront = Land.California with
    {
        Ground = Color.Hex(0x6A6C78), DarkGround = Color.Hex(0x5E606C), LightGround = Color.Hex(0x767884), Shoulder = Color.Hex(0x6A645E),
        Road = new(0x5C5E6A, 0x5C5E6A, 0x5C5E6A, 0x5C5E6A) { IsWorn = false },
        Sea = [(.5f, 0x4A6472), (1.2f, 0x2A4450), (60, 0x1C303C)],
        Garden = [Wharf.Lantern, Wharf.Lantern, Wharf.Lantern],
    };

    public static readonly LevelPlan Plan = new("event_harbor", Waterfront,
    [
        new(StationType.MafiaLastBourbon, RoadSide.East, 0),
        new(StationType.MafiaWashOut, RoadSide.West, 0),
        new(StationType.MafiaRedSauce, RoadSide.West, 1),
        new(StationType.MafiaBorrowedSkin, RoadSide.West, 3),
        new(StationType.MafiaPowderYard, RoadSide.East, 2),
        new(StationType.MafiaDockSeven, RoadSide.East, 3),
    ])
    {
        Song = Songs.Harbor,
        Light = new()
        {
            ToSun = new(-.7f, 1, .5f), Sun = new Vector3(.76f, .84f, 1) * .95f, Sky = new Vector3(.42f, .46f, .58f) * .52f,
            Bounce = new Vector3(.80f, .46f, .30f) * .3f, Haze = new Vector3(.12f, .17f, .25f), HazeAmount = .55f, HazeStart = 118, HazeEnd = 210, Glow = 2.9f,
            Heaven = [Color.Hex(0x1C2A40)],
        },
        Coast = RoadSide.East, Shore = [new(-15, -53), new(4.5f, -50.4f), new(4.5f, 22.6f), new(17, 24.6f), new(17, 70)],
        Course = [new(0, -44), new(-.9f, -26), new(-.9f, -10), new(.4f, 8), new(2, 24), new(2.6f, 42)],
        Gate = new(new(Ferry.Ship, 0, -47.8f), Ferry.Hold),
        Sections = 0, Signs = [], Ground = Quay.Of, Road = Quay.Street,
        Wilds = new() { Trees = 0, Bushes = 0, Stones = 0, Mesas = 0, Hills = 0 },
        Weather = () => [Fx.Rain(Color.Hex(0xCFE2FF, .5f), 420).Always(), Fx.Mist(Color.Hex(0x9AB0C4, .13f), new(64, 1, 100), 9).Always()],
        Lamp = Quay.Lamps,
        Emblem = OneArmedBandit.Model.Still,
        Money = new(HarborIcons.HatCoin), Visitors = HarborCustomers.Cars, Passing = HarborCustomers.Cars, Drivers = HarborCustomers.Drivers,
        Workers = HarborCustomers.Dockers,
        MainBuilding = new(OneArmedBandit.Model, -11.3f, -22) { Arrives = Debut.Drops },
        Sights =
        [
            new(JoeyAndLeo.Jetty, 5, -5.2f), new(DanceFloor.Place, 12.6f, .9f), new(Officer.Post, 4.7f, -8.8f), new(Containers.Stack, 14.2f, 31, 12),
            .. Buoys.Around, .. Town.Houses,
        ],
    };
}
