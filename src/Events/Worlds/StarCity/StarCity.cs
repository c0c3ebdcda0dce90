using System.Numerics;

namespace Events;

/// <summary>A city on dishes among the stars. Even the fare is a form.</summary>
static class StarCity
{
    /// <summary>There is no ground, so its colours are those of the ways to the dishes.</summary>
    static readonly Land Space = new("Space")
    {
        Light = new()
        {
            ToSun = new(-.7f, 1, .75f), Sun = new Vector3(1, .93f, .84f) * 2.7f, Sky = new Vector3(.42f, .62f, 1) * .75f,
            Bounce = new Vector3(.28f, .62f, .78f) * .55f, HazeAmount = 0, Glow = .55f,
            Heaven = [Color.Hex(0x06112A), Color.Hex(0x0A2448), Color.Hex(0x0E4364), Color.Hex(0x0A2A4C)],
        },
        Ground = Color.Hex(0xC9D6E8), DarkGround = Color.Hex(0xC9D6E8), LightGround = Color.Hex(0xE4ECF6), Shoulder = Color.Hex(0xF4F6FC),
        RockBands = Land.Nevada.RockBands, RockTop = Land.Nevada.RockTop, RockFoot = Land.Nevada.RockFoot,
        Road = new(0xC4D4E8, 0xC4D4E8, 0xFFF8EC, 0xFFFFFF) { IsWorn = false },
        Trees = Moons.Gardens, Bushes = Moons.Gardens, Stones = Moons.Gardens, Garden = Moons.Gardens,
        Bird = Land.Nevada.Bird, Song = Songs.TaxiMeter,
    };

    public static readonly LevelPlan Plan = new("star_city", Space,
    [
        new(StationType.StarCityHallOfBureacracy, RoadSide.West, 0),
        new(StationType.StarCityHotel, RoadSide.East, 0),
        new(StationType.StarCityWC, RoadSide.West, 1),
        new(StationType.StarCityGarden, RoadSide.East, 1),
        new(StationType.StarCityOpera, RoadSide.West, 2),
        new(StationType.StarCitySauna, RoadSide.East, 2),
    ])
    {
        Course = [new(-3.6f, -62), new(-3.6f, -40), new(-2.6f, -26), new(0, -8), new(1.6f, 10), new(2, 42)],
        Gate = new(new(WhirlGate.Prop, 0, WhirlGate.Z) { Room = 0, Arrives = Debut.BlowsUp }, 0) { Threshold = 2.6f },
        Sections = 0, Signs = [], Ground = null, Road = GlassRoad.Of, LotsArrive = Debut.Slides(new(0, -26, 0)) with { IsThere = false },
        Wilds = new() { Trees = 0, Bushes = 0, Stones = 0, Mesas = 0, Hills = 0 },
        Money = new(StarCityIcons.PlanetCoin), Visitors = Saucers.Visitors, Passing = Saucers.Passing, Drivers = Aliens.Visitors, Workers = Aliens.Workers,
        Lamp = Buoy.Prop, Weather = () => [.. Heavens.All()],
        Emblem = Clerk.Desk.Still,
        MainBuilding = new(Clerk.Desk, 14, WhirlGate.Z - 2.6f, -4, 1.2f) { Room = 0, Arrives = Debut.Drops },
        Sights =
        [
            new(Tourist.Rock, -12, WhirlGate.Z - 4.5f, 8, 1.3f) { Room = 0, Arrives = Debut.PopsOut },
            new(Souvenir.Dish, 6.4f, -48.5f, 4) { Room = 0, Arrives = Debut.PopsOut },
        ],
    };
}
