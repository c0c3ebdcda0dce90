using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The steam roller that builds the roads. It looks to the right.</summary>
static class RollerModel
{
    /// <summary>The front and the rear drum: their place along the roller, and their radius.</summary>
    public static readonly IReadOnlyList<(float Ahead, float Radius)> Drums = [(1.05f, .58f), (-.95f, .5f)];

    static readonly Finish Yellow = Satin(0xFFC21E), Dark = 0x3A4058;

    public static Node Body() => Toys.Part("roller", mesh =>
    {
        mesh.Box(new(.05f, .62f, 0), new(2.1f, .6f, 1), Yellow, .14f).Box(new(-.62f, 1.1f, 0), new(.7f, .34f, .9f), Dark, .08f);
        mesh.Box(new(1.1f, 1.18f, 0), new(.3f, .22f, 1.42f), Yellow, .06f).Cylinder(new(.55f, 1.2f, .28f), .07f, .5f, Dark, sides: 10);
        mesh.Tube([new(.35f, 1.2f, 0), new(.05f, 1.62f, 0)], .05f, Dark, sides: 8);
        using (mesh.At(.05f, 1.62f, 0, roll: 50))
            mesh.Lathe(default, [(.2f, -.03f), (.24f, 0), (.2f, .03f)], [Dark], 18, Caps.None);
    });

    /// <summary>A drum, with bolts that show how it turns.</summary>
    public static Node Drum(int number)
    {
        var radius = Drums[number].Radius;
        return Toys.Part($"drum {number}", mesh =>
        {
            using (mesh.At(turn: 90))
                mesh.Axle(default, radius, 1.3f, Satin(0xA9B4CC), 26, .05f).Axle(default, radius * .45f, 1.36f, Satin(0xE8392F), 20, .03f);
            for (var bolt = 0; bolt < 5; bolt++)
            {
                var (sin, cos) = MathF.SinCos(bolt * MathF.Tau / 5);
                mesh.Ball(new Vector3(sin * radius * .72f, cos * radius * .72f, .65f), new(.06f), Dark, 1);
            }
        });
    }
}
