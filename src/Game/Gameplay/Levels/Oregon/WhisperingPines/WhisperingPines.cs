using System.Numerics;
using static Game.WhisperingPinesSights;

namespace Game;

/// <summary>A forest in cubic metres. The road runs through the last tree that was too thick to fell.</summary>
static class WhisperingPines
{
    static readonly Land Clearing = Land.Oregon with
    {
        Ground = Color.Hex(0xDCA878), DarkGround = Color.Hex(0xC4845C), LightGround = Color.Hex(0xF0CCA0), Shoulder = Color.Hex(0xB8845C),
        RockTop = Color.Hex(0xA8A050), RockFoot = Color.Hex(0x9C8444),
        RockBands = Land.Colors(0x8C7468, 0xA08878, 0x947C70, 0x7C685C, 0xAC9484, 0x988070),
        Grass = Land.Colors(0xA89040, 0x8C9444, 0xF0D498), Road = new(0x6A6468, 0x747074, 0xFFF6E0, 0xFFB82A),
        Trees = [Timber.Stump(1.1f, .8f), Timber.Stump(.8f, .6f), Timber.Stump(1.4f, 1), Timber.Stump(.9f, .7f)],
        Bushes = [Timber.Stump(.6f, .45f), Chips, Plants.Bush(1, 0xC87830, 0xD89038, 0xB86428), Plants.Log],
        Stones = [Timber.Stump(.7f, .5f), Rocks.Stones(4, 0x9C8878)],
        Garden = [PottedPine, PottedPine, PottedPine],
    };

    public static readonly LevelPlan Plan = new("oregon_whispering_pines", Clearing,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.TireService, RoadSide.East, 0),
        new(StationType.Corn, RoadSide.West, 1),
        new(StationType.Motel, RoadSide.East, 1),
        new(StationType.Cinema, RoadSide.West, 3),
        new(StationType.CarWash, RoadSide.East, 3),
    ])
    {
        Song = Songs.WhisperingPines,
        Light = Lighting.Forest with
        {
            ToSun = new(-1, .62f, .5f), Sun = new Vector3(1, .78f, .54f) * 3.3f, Sky = new Vector3(.62f, .58f, .98f) * .86f,
            Bounce = new Vector3(1, .60f, .38f) * .52f,
            Haze = new Vector3(1, .72f, .40f) * 1.1f, HazeAmount = .5f, Glow = .3f, Heaven = [Color.Hex(0xF0C080)],
        },
        Course = [new(0, -66), new(0, -12), new(1, 10), new(0, 42)],
        Sections = 3, Passing = TimberTrucks.Traffic,
        Wilds = new() { Trees = 2.1f, Bushes = 1, Stones = .4f, Mesas = .7f, Hills = .7f, Seed = 3 },
        Emblem = HollowTree,
        Sights =
        [
            new(HollowTree, 0, -21.6f, 0, .97f) { Room = 8 }, new(Timber.Logs(5), -20.5f, -9, 78, 1.1f) { Room = 4, Arrives = Debut.Topples },
            new(Timber.Logs(4, 6), -21.5f, 3, 84, 1.1f) { Room = 4, Arrives = Debut.Topples },
            new(Timber.Logs(4, 6), -23.5f, -25, 80, 1.2f) { Room = 4, Arrives = Debut.Topples },
            new(Timber.Logs(4), 21, -12, 96, 1.1f) { Room = 4, Arrives = Debut.Topples },
            new(Timber.Logs(3), 20, 2, 86, 1.1f) { Room = 3, Arrives = Debut.Topples },
            new(Jacks, -13.2f, -19.5f, 0, 1.15f) { Room = 5 },
            new(Timber.Logs(3), 9.5f, 26.5f, 6, 1.1f) { Room = 4, Arrives = Debut.Topples },
            .. Sight.Several(Timber.Stump(1.1f, .8f), 1.15f, (7.5f, 24.5f), (18.5f, 28), (-20, 20), (-20.5f, 13), (13, 29), (17, 25), (20, 20),
                (20.5f, 13), (19.8f, 8), (20.4f, -5), (19.6f, -11), (-25, -15), (-26.5f, -26), (-23.5f, -29), (-27, -3)),
            new(GroundMarks.Shield, -1.85f, 24) { Room = 0 }, new(GroundMarks.Skid, 1.8f, -8) { Room = 0 },
        ],
        Attractions = [new("sawmill", new(IdleMill, 13.6f, -20.5f, -6) { Room = 5 }, Sawmill)],
    };
}
