using System.Numerics;
using static Game.LonelyPumpSights;

namespace Game;

/// <summary>Where it all begins: one pump by an empty road, on a clear morning.</summary>
static class LonelyPump
{
    static readonly Land Morning = Land.Nevada with
    {
        Ground = Color.Hex(0xF0B47C), DarkGround = Color.Hex(0xDC9060), LightGround = Color.Hex(0xF9CE9A),
        RockBands = Land.Colors(0xD8603C, 0xF4A468, 0xE88450, 0xC8543A, 0xF8BC80, 0xE07448), RockTop = Color.Hex(0xF4B070),
        RockFoot = Color.Hex(0xE8A464),
        Bushes = [Plants.Bush(1, 0x7FB052, 0x6AA450, 0x9CC05A), Plants.PricklyPear, Plants.Flowers(0xFF5C94), Plants.Agave],
        Mountain = Rocks.Towers, Grass = Land.Colors(0xA8B050, 0x84A848, 0xD0A44C),
        Stones = [Rocks.Stones(4, 0xD88458), Rocks.Stones(7, 0xE89C6C)],
    };

    public static readonly LevelPlan Plan = new("nevada_lonely_pump", Morning,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 1),
    ])
    {
        Song = Songs.LonelyPump,
        Light = Lighting.Desert with
        {
            ToSun = new(-.62f, 1, .42f), Sun = new Vector3(1, .88f, .70f) * 3.2f, Sky = new Vector3(.50f, .66f, 1) * .84f,
            Bounce = new Vector3(1, .66f, .40f) * .5f, Haze = new Vector3(1, .76f, .52f) * 1.2f, HazeAmount = .3f,
        },
        Course = [new(3, -60), new(1.5f, -30), new(0, -8), new(0, 30)],
        HasPassingTraffic = false,
        // Beside the pump, the great arrow would hide the investor.
        Investor = new(4.5f, 4.8f),
        Wilds = new() { Trees = .8f, Bushes = 1.1f, Stones = .6f, Mesas = .8f, Seed = 3 },
        Emblem = Betsy.Corner.Still,
        Sights =
        [
            new(Landmarks.WaterTower, -11.5f, -20, 20, 1.3f) { Room = 3.5f }, new(Wreck, -10, -34, 140, 1.1f) { Room = 3 },
            new(Gantry.Nevada, 0, -22, 4, 1.1f), new(Betsy.Corner, -4.75f, 18.6f, 10, 1.45f), new(GreatArrow.Sign, -4.4f, 13.2f) { Room = 0 },
            new(Hitchhiker, 5.4f, -9.5f),
            new(Landmarks.Windpump, 8.5f, -28.5f, 10, 1.3f) { Room = 3 }, new(Landmarks.Waterhole(0x8CA04C), 13, -21, 10, 1.05f) { Room = 5 },
            new(Animals.Cow, 16.5f, -16.5f, 25, 1.25f), new(Animals.Cow, 8, -17.5f, 160, 1.25f), new(Animals.Cow, 15.5f, -26.5f, -25, 1.25f),
            new(Animals.Cow, 10.4f, -15.6f, 170, .75f), new(Landmarks.Fence(6, 0xFFF4DF), 6.5f, -13.8f), new(Landmarks.Fence(6, 0xFFF4DF), 6.5f, -32),
            new(Yard, 12.5f, 34) { Room = 5 }, new(Telegraph, -20, 36) { Room = 0 },
            new(GroundMarks.Shield, 1.85f, 24) { Room = 0 }, new(GroundMarks.Shield, -1.85f, -9) { Room = 0 },
            new(GroundMarks.Skid, -1.8f, 3) { Room = 0 },
            new(SandPlan, -10.4f, 25, -3) { Room = 0 },
            .. Sight.Several(Plants.Cactus(0), 1.6f, (-18, -17), (-7.5f, -29), (17.5f, 1), (-16.5f, -31), (-19.5f, 26), (9.5f, 36)),
            new(RoadSigns.Billboard("POP. 3", "COWS NOT INCLUDED", SignColors.Teal, SignColors.Teal), 10, 47, -4, 1.4f) { Room = 4 },
            new(Rocks.Butte(Morning, 7, 5, 8, 3), -15, -46) { Room = 8 }, new(Rocks.Butte(Morning, 4.5f, 4, 6, 6), 15, -44) { Room = 5 },
            new(Rocks.Butte(Morning, 5, 4, 6, 5), -15, 52) { Room = 6 },
            // Out where only wide windows reach.
            new(Camp.Tent(0x2FA8B8), 31, 8, -20, 1.1f) { Room = 4 }, new(Camp.Fire, 28, 11.5f, 0, .9f) { Room = 2 }, new(Landmarks.Fence(5, 0xFFF4DF), 25, -3, 8),
            new(Animals.Cow, -33, 3, 15, 1.25f), new(Animals.Cow, -29, 7, 190, 1.25f), new(Animals.Cow, -36, 8.5f, -40, .8f),
            new(Landmarks.Pond(0xC8A468, 0x58C0D0, 0x2C98CC), -31, -3, 10, .7f) { Room = 4 },
            // What June sees first, from the car that gives her a lift.
            new(Animals.Cow, -7.5f, -62, 160, 1.25f), .. Sight.Several(Plants.Cactus(1), 1.4f, (-7, -54), (-9.5f, -58), (-9, -69), (8, -58),
                (-7, -44)),
            .. Sight.Several(Plants.PricklyPear, 1.7f, (8.5f, -10.5f), (15, -10.5f), (-7, -16), (-21, 3), (-20, 12), (-15.5f, -26), (17, 36),
                (-8, 44)),
        ],
    };
}
