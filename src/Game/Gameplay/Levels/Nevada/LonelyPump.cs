using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where it all begins: one pump by an empty road, at dawn.</summary>
static class LonelyPump
{
    static readonly Land Dawn = Land.Nevada with
    {
        Ground = Color.Hex(0xDC9C78), DarkGround = Color.Hex(0xC47C68), LightGround = Color.Hex(0xEAB488), Shoulder = Color.Hex(0xBC8468),
        RockBands = Land.Colors(0xB8604C, 0xDC9078, 0xC87458, 0xA45048, 0xE4A488, 0xC47060),
        RockTop = Color.Hex(0xD89474), RockFoot = Color.Hex(0xC88468),
        Bushes = [Plants.Bush(1, 0x7FA052, 0x6A9450, 0x9CB05A), Plants.PricklyPear, Plants.Flowers(0xF0508C), Plants.Agave],
        Stones = [Rocks.Stones(4, 0xB8644C), Rocks.Stones(7, 0xC4785C)],
    };

    static readonly Prop LastGas = RoadSigns.Billboard(SignPainter.Paint(5, 2.2f, canvas =>
    {
        SignPainter.Ground(canvas, 220, SignColors.Yellow);
        SignPainter.Text(canvas, "LAST GAS", 250, 74, 430, 100, SignColors.Red);
        SignPainter.Text(canvas, "FOR 83 MILES", 250, 164, 430, 60, SignColors.Red);
    }));

    /// <summary>It made it to the pump, but no further.</summary>
    static readonly Prop Wreck = new("wreck", mesh =>
    {
        using (mesh.At(y: -.22f, pitch: -3, roll: 5))
            Cars.Pickup.Build(mesh, 0x3C9C98, 0xA8583A);
        mesh.Rock(new(1.1f, 0, 1.6f), new(.7f, .35f, .9f), 0xEDB27C, 5).Rock(new(-1, 0, -1.4f), new(.6f, .3f, .8f), 0xEDB27C, 8);
    });

    /// <summary>The neighbours that the road sign warns of.</summary>
    static readonly Prop Cow = new("cow", mesh =>
    {
        Finish hide = 0xFFF8EE, patch = 0x5A3426;
        mesh.Box(new(0, .5f, 0), new(1.8f, .95f, .9f), hide, .22f).Box(new(.3f, .85f, 0), new(.65f, .63f, .94f), patch, .22f)
            .Box(new(-.55f, .62f, 0), new(.4f, .5f, .94f), patch, .15f);
        mesh.Box(new(-1.1f, .95f, 0), new(.65f, .65f, .6f), patch, .16f).Box(new(-1.45f, .95f, 0), new(.35f, .38f, .52f), 0xF4A8A0, .12f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(-1.05f, 1.5f, side * .2f), new(-1.1f, 1.6f, side * .65f), new(-1.2f, 1.9f, side * .8f)], .09f, hide, .03f, 5);
            foreach (var x in new[] { -.6f, .6f })
                mesh.Box(new(x, 0, side * .27f), new(.24f, .6f, .24f), hide, 0);
        }
    });

    public static readonly LevelPlan Plan = new("nevada_lonely_pump", Dawn,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 1),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(.85f, .72f, .75f), Sun = new Vector3(1, .74f, .54f) * 3.2f, Sky = new Vector3(.60f, .56f, 1) * .92f,
            Bounce = new Vector3(1, .50f, .50f) * .55f, Haze = new Vector3(1, .42f, .58f) * .95f, HazeAmount = .6f, Glow = .6f,
        },
        Course = [new(3, -60), new(1.5f, -30), new(0, -8), new(0, 30)],
        HasPassingTraffic = false,
        Wilds = new() { Trees = .7f, Bushes = 1, Stones = .6f, Mesas = .8f, Seed = 3 },
        Sights =
        [
            new(Landmarks.WaterTower, -11.5f, -20, 20, 1.3f) { Room = 3.5f },
            new(Gantry.Nevada, 0, -22, 4, 1.1f),
            new(LastGas, 11.5f, -3, -6, 1.55f) { Room = 4.5f },
            new(Wreck, -10, -34, 140, 1.1f) { Room = 3 },
            new(Landmarks.Windpump, 8.5f, -28.5f, 10, 1.3f) { Room = 3 },
            new(Landmarks.Pond(0x8CA04C, 0x6C9C48, 0x58C0D0, 0x2C98CC), 13, -21, 10, 1.05f) { Room = 5 },
            new(Cow, 16.5f, -17, 25, 1.25f), new(Cow, 8, -17.5f, 160, 1.25f), new(Cow, 15.5f, -26.5f, -25, 1.25f),
            .. Sight.Several(Plants.Cactus(0), 1.6f, (-18, -17), (-7.5f, -29), (17.5f, 1), (-16.5f, -31)),
        ],
    };
}
