using System.Numerics;
using static Events.QuarrySights;

namespace Events;

/// <summary>The quarry of the stones with names. Three businesses only, but nobody has ever seen larger ones.</summary>
static class Quarry
{
    static readonly Land Rock = new("Quarry")
    {
        Light = new()
        {
            ToSun = new(-.65f, 1, .6f), Sun = new Vector3(1, .92f, .80f) * 3, Sky = new Vector3(.72f, .66f, 1) * .8f,
            Bounce = new Vector3(.92f, .60f, .86f) * .5f, Haze = new Vector3(1, .78f, .96f) * 1.05f, HazeAmount = .14f, Heaven = [Color.Hex(0xE8C8F0)],
        },
        Ground = Color.Hex(0x8E7CB2), DarkGround = Color.Hex(0x7A699A), LightGround = Color.Hex(0xA592CE), Shoulder = Color.Hex(0x8A70B0),
        Road = new(0xD58156, 0xB4764E, 0x976248, 0xD58156) { IsWorn = false },
        RockBands = Land.Colors(0x9E7EC0, 0xAC8CCC, 0x9474B8, 0xA484C6, 0xB090CE, 0x9878BC), RockTop = Color.Hex(0xBC9EDA), RockFoot = Color.Hex(0x9474B8),
        Mountain = Terraces.Build,
        Trees = [.. Enumerable.Range(0, 5).Select(color => Crystals.Cluster(color * 3 + 1, color))],
        Bushes = [.. Enumerable.Range(0, 5).Select(Crystals.Sprouts)],
        Stones = [Rocks.Stones(4, 0xB493D0), Rocks.Stones(7, 0xC8ACE0)],
        Garden = [Crystals.Cluster(3, 0), Crystals.Cluster(5, 1), Crystals.Cluster(8, 3)],
        Bird = new("magpie", 0x2E2A44, 0xFFFFFF), Song = Songs.GemQuarry,
    };

    public static readonly LevelPlan Plan = new("gem_quarry", Rock,
    [
        new(StationType.GemExtractionGas, RoadSide.West, 0),
        new(StationType.GemExtractionStorage, RoadSide.West, 1),
        new(StationType.GemExtractionExcavation, RoadSide.East, 1),
    ])
    {
        Course = [new(2, -43), new(1.6f, -30), new(-1.8f, -14), new(-1.2f, 1), new(2.2f, 17), new(4.4f, 42)],
        Gate = new(new(Geode.Gate, 0, -31.2f) { Room = 12 }, Geode.Depth),
        Sections = 0, Signs = [], Ground = map => new("quarry") { GroundView.Make(map), Chips.Standing() }, Road = Haulway.Of, Lamp = Haulway.Lamp,
        Workers = Miners.Workers,
        Money = new(QuarryIcons.Sandwich), Visitors = QuarryTraffic.Trucks, Passing = QuarryTraffic.Trucks,
        Wilds = new() { Trees = .35f, Bushes = .6f, Stones = .3f, Hills = 0, Seed = 5 },
        Weather = () => [Fx.Glitter(new(44, 1, 64)).Always()],
        Emblem = Josephine.Portrait,
        MainBuilding = new(GoodNose.Machine, -11.6f, -21.8f, 0, 1.12f) { Room = 7, Arrives = Debut.Drops },
        Sights =
        [
            .. Mountain(Rock),
            new(Payday.Counter, 9.8f, 13) { Room = 7, Arrives = Debut.PopsOut },
            new(Bedside, 11, -1.5f) { Room = 0 }, new(FamilyPhoto.Bench, 8.9f, -20.6f, -6, .9f) { Room = 4 },
            new(Pool, 17.5f, -25) { Room = 4 }, new(Pool, -19.5f, 2.5f, 60, .7f) { Room = 3 },
        ],
    };
}
