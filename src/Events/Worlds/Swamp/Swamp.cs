using System.Numerics;

namespace Events;

/// <summary>The bayou at the hour of the lanterns. The road is water, and whoever comes along it comes out of Kevin.</summary>
static class Swamp
{
    static readonly Land Louisiana = Land.Oregon with
    {
        Name = "Louisiana",
        Ground = Color.Hex(0x22646A), DarkGround = Color.Hex(0x1A545C), LightGround = Color.Hex(0x2F786E), Shoulder = SwampWater.Shallow,
        Road = new(0x3CAAAA, 0x3CAAAA, 0x3CAAAA, 0x3CAAAA) { IsWorn = false },
        RockBands = Land.Colors(0x3F7A50, 0x356C4A, 0x4C8A56), RockTop = Color.Hex(0x559A55), RockFoot = Color.Hex(0x2F5E48), Mountain = Cypress.Grove,
        Trees = [Cypress.Tree(0), Cypress.Tree(1), Cypress.Tree(2)], Garden = [Cypress.Tree(1), SwampPlants.Reeds, Cypress.Tree(2)],
        Bushes = [SwampPlants.Lily, SwampPlants.Reeds, SwampPlants.Lily], Stones = [NoLog.Young],
        Bird = new("heron", 0xE8F0F4, 0x5A6A80), Song = Songs.Bayou,
    };

    static readonly Lighting Dusk = new()
    {
        ToSun = new(-.95f, .8f, .5f), Sun = new Vector3(1, .66f, .36f) * 2.7f, Sky = new Vector3(.38f, .62f, .92f) * .74f,
        Bounce = new Vector3(.40f, .52f, .56f) * .5f, Haze = new Vector3(1.15f, .58f, .30f), HazeAmount = .42f, HazeStart = 138, HazeEnd = 206, Glow = 1.3f,
        Heaven = [Color.Hex(0xE8A060)],
    };

    static readonly Island Middle = new(-4.2f, 3.3f, 10.8f);

    public static readonly LevelPlan Plan = new("swamp", Louisiana,
    [
        new(StationType.SwampLouisianaGreenFuel, RoadSide.West, 0),
        new(StationType.SwampLouisianaGrill, RoadSide.East, 0),
        new(StationType.SwampLouisianaMotel, RoadSide.East, 1),
        new(StationType.SwampLouisianaRepairs, RoadSide.West, 1),
        new(StationType.SwampLouisianaLaundry, RoadSide.West, 2),
        new(StationType.SwampLouisianaBar, RoadSide.East, 2),
    ])
    {
        Light = Dusk, Island = Middle, Lamp = Deck.Lantern,
        Gate = new(new(Kevin.Gate, 0, Kevin.Place) { Room = 6 }, Kevin.Throat),
        Sections = 0, Signs = [], Ground = SwampWater.Of, Road = null,
        Money = new(SwampIcons.BottleCap), Visitors = Airboats.Guests, Passing = Airboats.Guests, Workers = SwampHosts.Hands,
        Weather = () => [Fx.Embers(Color.Hex(0xF0FF8A), 12, .5f).Always(), Fx.Mist(Color.Hex(0xFFC890, .16f), new(60, 1, 70), 8).Always()],
        Wilds = new() { Trees = 1.2f, Bushes = 1.2f, Stones = .35f, Mesas = 0, Hills = 0, Seed = 3 },
        Emblem = Kevin.Gate.Still,
        MainBuilding = new(BigSlurp.Place, 0, Middle.Z) { Room = 7 },
        Sights =
        [
            new(NoLog.WithBuck, 0, 3.6f) { Room = 2 },
            new(NoLog.Grown(new(2.5f, -1), new(-2, 2)), -10.2f, 24.6f, 70) { Room = 2 }, new(NoLog.Grown(new(-2.5f, 1.5f), new(2, 2)), 11, 26, -60) { Room = 2 },
            new(NoLog.Grown(new(2, -2.5f), new(-2, -2)), 12, -32, 40) { Room = 2 },
            new(PaddleWheel.Landing, -12.5f, -37.5f, 8) { Room = 6.5f },
            new(Deck.Raft, -4.5f, 6.9f, 4) { Room = 1 }, new(Deck.Raft, 4.5f, 8.4f, -6) { Room = 1 },
            new(Frog.Chorus, -5.9f, -10.8f, 0, .8f) { Room = 1 }, new(Frog.Chorus, 7.2f, -30, 130) { Room = 1 },
        ],
    };
}
