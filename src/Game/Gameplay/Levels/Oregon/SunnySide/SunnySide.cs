using System.Numerics;
using static Game.SunnySideSights;

namespace Game;

/// <summary>It rains on everything but one deck chair. That one is for rent.</summary>
static class SunnySide
{
    static readonly Land Rain = Land.Oregon with
    {
        Ground = Color.Hex(0x648C50), DarkGround = Color.Hex(0x4C7848), LightGround = Color.Hex(0x84A458), Shoulder = Color.Hex(0x6C7468),
        RockTop = Color.Hex(0x4C8064), RockFoot = Color.Hex(0x3C6C5C),
        RockBands = Land.Colors(0x586C7C, 0x6C8090, 0x5E7484, 0x4C6070, 0x7890A0, 0x607888),
        Grass = Land.Colors(0x3C7050, 0x6CA468, 0x88B468), Road = new(Finish.Satin(0x545660), Finish.Satin(0x666A76), 0xF4F4EC, 0xFFC83C),
        Trees = [Timber.TallPine(0), Timber.TallPine(1), Timber.TallPine(2, 0x3A8464)],
        Bushes = [Plants.Bush(1, 0x4C8C5C, 0x3C7C54, 0x64A064), Puddle, Plants.Log, Ferns], Garden = [Plants.Pine(0), Plants.Pine(1), Plants.Pine(2)],
        Stones = [Rocks.Stones(4, 0x6C8090), Rocks.Stones(7, 0x7C90A0)],
    };

    public static readonly LevelPlan Plan = new("oregon_sunny_side", Rain,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.HotDog, RoadSide.West, 1),
        new(StationType.CarService, RoadSide.East, 2),
        new(StationType.Motel, RoadSide.West, 2),
    ])
    {
        Light = Lighting.Forest with
        {
            ToSun = new(-.4f, 1, .5f), Sun = new Vector3(.84f, .92f, 1) * .6f, Sky = new Vector3(.50f, .62f, .80f) * .9f,
            Bounce = new Vector3(.40f, .54f, .56f) * .55f,
            Haze = new Vector3(.36f, .48f, .56f) * .9f, HazeAmount = .6f, Glow = 1.5f, Heaven = [Color.Hex(0x8CA8B4)],
        },
        Course = [new(-3, -66), new(-2, -44), new(1.5f, -22), new(1, 0), new(-1, 20), new(0, 42)],
        Sections = 2,
        Wilds = new() { Trees = 1.25f, Bushes = 1.3f, Stones = .5f, Mesas = .8f, Hills = .8f, Seed = 4,
            Clearings = [new(-11, 27, 8.5f), new(12, 28, 9)] },
        Weather = Weather,
        Emblem = Stall,
        Sights =
        [
            new(SunSpot, 11.2f, -3.6f) { Room = 9.5f },
            new(Timber.Deer, 13.5f, -37, 20, 1.35f), new(Timber.Deer, 17, -35, 170, 1.25f), new(Timber.Deer, 10, -35.5f, -20, .9f),
            new(Timber.Deer, -21, 4, 160, 1.3f), new(Timber.Deer, -19.5f, 6.5f, 20, .9f),
            .. Sight.Several(Timber.TallPine(1), 1.1f, (-20, -6), (-22.5f, -12), (-20.5f, -19), (-24, -24), (-21, -31), (-26, -17), (20, -14),
                (19.8f, -44), (-19.5f, -44),
                (19.5f, 9), (-21, 14), (7.5f, -45), (-6.5f, -46), (-27.5f, -34)),
            .. Sight.Several(Puddle, 1.5f, (7.5f, 24.5f), (-8, 24), (-20, -2), (8, -33), (-6.5f, -32)),
            new(RoadPuddle, -1.6f, -12), new(RoadPuddle, 1.9f, 1.5f, 40), new(RoadPuddle, -1.9f, 17, 10), new(RoadPuddle, 1.4f, -29, 80),
            new(GroundMarks.Shield, -1.85f, 24) { Room = 0 },
        ],
        Attractions = [new("umbrella_stand", new(ClosedStall, -12, -36, 8, 1.05f) { Room = 6 }, Stall)],
    };
}
