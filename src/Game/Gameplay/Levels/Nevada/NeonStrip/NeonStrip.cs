/*
 * Puts the casino street together from parts that other classes draw. Strip recolours the Nevada
 * land and swaps its mountains for the towers of Downtown. Plan then names the stations, sets the
 * light and the wild growth, and places the sights by x and z. Props from NeonStripSights,
 * FerrisWheel, Aquarium and Volcano are set up when they are first read here, but Strip belongs to
 * this class and must stay above Plan.
 */
using System.Numerics;
using static Game.NeonStripSights;

namespace Game;

/// <summary>A street of casinos that sleeps all day and shines all night.</summary>
static class NeonStrip
{
    /// <summary>
    /// Downtown is handed over as a method, not called here; its parameters therefore have to match
    /// what Mountain expects.
    /// </summary>
    static readonly Land Strip = Land.Nevada with
    {
        Ground = Color.Hex(0x6C608C), DarkGround = Color.Hex(0x545078), LightGround = Color.Hex(0x886C94), Shoulder = Color.Hex(0xB88C80),
        RockBands = Land.Colors(0x54408C, 0x6C50A0, 0x604894, 0x48387C, 0x785CAC, 0x584490),
        RockTop = Color.Hex(0x6C50A0), RockFoot = Color.Hex(0x54448C), Stones = [Rocks.Stones(4, 0x7C68B0)],
        Mountain = Downtown, IsDry = false,
        Trees = [Plants.Palm(0), Plants.Palm(1), Plants.Palm(2)],
        Bushes = [Plants.Bush(1, 0x6FAE4A, 0x5B9A48, 0x8CC25A), Plants.Agave],
    };

    /// <summary>
    /// Boulevard stands at 0, 0 because its paving is already modelled on both sides of the road,
    /// so moving it would shift both pavements together. The crossing shares z = 26 with the
    /// roulette floor and leads to it. Bows stand 17 apart from z 9 to -42, and two more follow at
    /// 44 and 56. The attraction pairs the cold volcano, which has the place on the street, with
    /// the erupting model.
    /// </summary>
    public static readonly LevelPlan Plan = new("nevada_neon_strip", Strip,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 1),
        new(StationType.Cinema, RoadSide.East, 1),
        new(StationType.Laundry, RoadSide.West, 2),
        new(StationType.TireService, RoadSide.East, 2),
        new(StationType.Casino, RoadSide.West, 3),
    ])
    {
        Song = Songs.NeonStrip,
        Light = Lighting.Desert with
        {
            ToSun = new(-.6f, 1, .75f), Sun = new Vector3(.66f, .68f, 1) * 1.05f, Sky = new Vector3(.36f, .36f, .95f) * .5f,
            Bounce = new Vector3(.95f, .36f, .72f) * .5f,
            Haze = new Vector3(.20f, .08f, .50f) * .5f, HazeAmount = .45f, Glow = 2.4f, Heaven = [Color.Hex(0x2A1A58)],
        },
        Sections = 3,
        Wilds = new() { Trees = .25f, Bushes = .3f, Stones = 0, Mesas = .9f, Hills = 0, Seed = 21 },
        Sights =
        [
            new(Boulevard, 0, 0) { Room = 0 }, new(Roulette, -11.5f, 26) { Room = 4 }, new(GroundMarks.Crossing, 0, 26) { Room = 0 },
            new(FerrisWheel.Model, -23, -24, -12, .85f) { Room = 6 }, new(Arrow, 9, -52.5f, 8) { Room = 3 },
            new(Bow(Pink, Gold), 0, 9, 8), new(Bow(Cyan, Pink), 0, -8, 8), new(Bow(Gold, Violet), 0, -25, 8), new(Bow(Pink, Cyan), 0, -42, 8),
            new(Hotel(4, Cyan), -22, -5) { Room = 4 }, new(Hotel(7, Gold), 22.5f, -2) { Room = 4 }, new(Hotel(9, Gold), -21.5f, -43) { Room = 4 },
            new(Hotel(6, Violet), 22.5f, -20) { Room = 4 }, new(Hotel(9, Cyan), 21, -49) { Room = 4 }, new(Pyramid, 13, 42) { Room = 7 },
            new(Aquarium.Tank, 12.5f, 27.5f, 0, 1.15f) { Room = 5 },
            new(Chapel, -21, 8) { Room = 5 }, new(Hotel(5, Pink), 23, 18) { Room = 4 }, new(Hotel(4, Gold), -23, 30) { Room = 4 },
            .. from z in new[] { -51f, -58, -65 } from side in new[] { -1, 1 } select new Sight(LitPalm, side * 5.8f, z, z * 40) { Room = 1 },
            .. Sight.Several(LitPalm, 1, (19.5f, 26), (19.5f, 8), (-20.5f, 39), (-27, -1), (-27, 16), (-40, -1), (-40, 16), (30, 12), (30, -13)),
            new(Pyramid, -33.5f, 7, 12) { Room = 8 },
            new(RoadSigns.Billboard("WIN BIG", "OR AT LEAST WIN", SignColors.Pink, SignColors.Pink), 11.5f, 55, -4, 1.5f) { Room = 4 },
            new(Bow(Gold, Cyan), 0, 44, 8), new(Bow(Violet, Pink), 0, 56, 8),
            new(Hotel(4, Violet), -12.5f, 53) { Room = 4 }, new(Hotel(6, Cyan), 23, 42) { Room = 4 }, new(Hotel(5, Pink), -23, 52) { Room = 4 },
        ],
        Attractions = [new("volcano", new(Volcano.Cold, 11.5f, -39.5f) { Room = 6 }, Volcano.Erupting) { OfferedAt = 3 }],
    };
}
