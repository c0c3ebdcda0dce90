using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where it all begins: one pump by an empty road, at dawn.</summary>
static class LonelyPump
{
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
            Cars.Pickup.Build(mesh, 0xB4633C, 0x8A5F3E);
        mesh.Rock(new(1.1f, 0, 1.6f), new(.7f, .35f, .9f), 0xEDB27C, 5).Rock(new(-1, 0, -1.4f), new(.6f, .3f, .8f), 0xEDB27C, 8);
    });

    public static readonly LevelPlan Plan = new("nevada_lonely_pump", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 1),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(.85f, .72f, .75f), Sun = new Vector3(1, .70f, .50f) * 3.2f, Sky = new Vector3(.66f, .58f, 1) * .98f,
            Bounce = new Vector3(1, .50f, .50f) * .58f, Haze = new Vector3(1, .58f, .62f) * 1.15f, HazeAmount = .72f, Glow = 1,
        },
        Course = [new(3, -60), new(1.5f, -30), new(0, -8), new(0, 30)],
        HasPassingTraffic = false,
        Wilds = new() { Trees = .7f, Bushes = .8f, Mesas = .8f, Seed = 3 },
        Sights =
        [
            new(Landmarks.WaterTower, -12.5f, -23, 20, 1.25f) { Room = 3.5f },
            new(LastGas, 11.5f, -9, -10, 1.2f) { Room = 4 },
            new(Wreck, 10, -25, 200) { Room = 3 },
            new(Landmarks.Windpump, 17, -42, 10, 1.4f) { Room = 3 },
        ],
    };
}
