using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What goes about in the bayou: a flat hull, a high seat, and a propeller the size of a barn door.</summary>
/// <param name="driver">Drivers never leave their seats: it took them long enough to get up there. None: the boat is for June.</param>
sealed class AirboatModel(PersonLook? driver = null) : CarModel("airboat")
{
    const float Cage = .98f;

    static readonly Vector3 Hub = new(0, 1.5f, 1.75f);
    static readonly Finish Steel = Satin(0xC3CCD8), Dark = 0x39404F, Cream = 0xFFF4DC;

    static readonly Prop Propeller = new("propeller", mesh =>
    {
        for (var i = 0; i < 2; i++)
            using (mesh.At(roll: i * 180))
                mesh.Extrude([new(-.09f, 0), new(.12f, 0), new(.18f, Cage - .1f), new(-.13f, Cage - .1f)], -.04f, .04f, 0xC98A4B, .02f);
        mesh.Ball(default, new(.17f), Satin(0xFFC62E), 1);
    });

    /// <summary>A boat has no wheels. This speck under water stands in for them.</summary>
    static readonly CarWheelSet Keel = new([new(-1.5f, .4f, .1f, new("keel", mesh => mesh.Ball(default, new(.06f), Dark, 0)))]);

    /// <summary>Loads are put on the bow.</summary>
    public override Vector3? Rack => new(0, .5f, -1.35f);

    public override Node[] Life() => [Propeller.Moving().At(Hub.X, Hub.Y, Hub.Z).Turning(Vector3.UnitZ, 1300), Wake.Make()];

    protected override CarWheelSet MakeWheels() => Keel;

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        var hull = Paint(body);
        mesh.Loft([Rim(-.1f, -.25f), Rim(.26f, 0), Rim(.46f, .04f), Rim(.48f, -.08f), Rim(.34f, -.12f)],
            [hull.Shade(.7f), hull, Cream, hull], Caps.Top, Satin(body).Shade(.92f));
        mesh.Box(new(0, .34f, .3f), new(.62f, .55f, .5f), Dark).Box(new(0, .86f, .3f), new(.74f, .14f, .62f), Cream).Box(new(0, .95f, .6f), new(.7f, .62f, .1f), Cream);
        if (driver is not null)
            mesh.Person(driver, Move.Ride, 0, .08f, 0, .42f);
        mesh.Box(new(0, .34f, 1.2f), new(.56f, 1.1f, .6f), Dark);
        for (var i = 0; i < 2; i++)
            mesh.Tube([.. Form.Arc(Hub + new Vector3(0, 0, i * .5f - .25f), Cage, Cage, 0, 360, mesh.FromAfar ? 10 : 18)], .07f, hull, sides: 4);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            var rim = Hub + new Vector3(cos * Cage, sin * Cage, .25f);
            mesh.Tube([rim - new Vector3(0, 0, .5f), rim, Hub + new Vector3(0, 0, .3f)], .03f, Steel, sides: 3);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .4f, .8f, 2.15f), new(.06f, 1.3f, .4f), Cream, 0);
    }

    /// <summary>Turned up at its nose.</summary>
    static Vector3[] Rim(float y, float grow) =>
    [
        new(.95f + grow, y, 1.9f + grow), new(-.95f - grow, y, 1.9f + grow), new(-1 - grow, y, -.9f), new(-.85f - grow, y + .16f, -1.8f - grow),
        new(-.36f, y + .27f, -2.2f - grow), new(.36f, y + .27f, -2.2f - grow), new(.85f + grow, y + .16f, -1.8f - grow), new(1 + grow, y, -.9f),
    ];
}
