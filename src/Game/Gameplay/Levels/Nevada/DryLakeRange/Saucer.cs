using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>A flying saucer that has crashed and needs a jump start. A weather balloon, says the report.</summary>
static class Saucer
{
    const float Height = 6.4f;

    /// <summary>The little green pilot. A weather man, says the report.</summary>
    public static readonly Prop Crew = new("weather man", mesh =>
    {
        Finish skin = Satin(0x58D040);
        mesh.Cylinder(default, .32f, .95f, Satin(0x7A5BE0), .2f, 8).Ball(new(0, 1.35f, 0), new(.55f, .5f, .45f), skin, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .22f, 1.48f, .33f), new(.15f, .19f, .12f), 0x1B2545, 0)
                .Tube([new(side * .2f, 1.7f, 0), new(side * .42f, 2.2f, 0)], .04f, skin, sides: 4).Ball(new(side * .42f, 2.2f, 0), new(.11f), Neon(0xFFE24A), 0)
                .Tube([new(side * .2f, .8f, 0), new(side * .7f, .85f + side * .35f, .1f)], .08f, skin, sides: 4);
    });

    public static readonly Prop Crashed = new("crashed saucer", mesh =>
    {
        Landmarks.Pond(0x706058, 0x504448, 0x3C3440).AddTo(mesh, 0, 0, 0, 1.2f);
        for (var i = 0; i < 7; i++)
            mesh.Rock(new(MathF.Cos(i * .9f) * 3.7f, 0, MathF.Sin(i * .9f) * 3), new(1.3f, .7f, 1), 0x6C5858, i + 2, .3f, 0);
        using (mesh.At(0, .9f, 0, scale: 1.4f, pitch: -10, roll: 26))
            Hull(mesh, 0x486058, Glass(0x387868), 0x59606E);
        Crew.AddTo(mesh, -4.6f, 3.4f, 10, 1.3f);
        Crew.AddTo(mesh, 3.6f, 4, -10, 1.1f);
    })
    {
        Life = () => [Fx.Smoke(Color.Hex(0x6A6F7C), 1.5f).Always().At(1.6f, 2.4f, -.5f)],
    };

    static readonly Prop Ship = new("saucer", mesh => Hull(mesh, Neon(0x50E040), Neon(0x28C880), Neon(0xFFE24A)));
    static readonly Prop Ray = new("ray", mesh => mesh.Lathe(default, [(2.7f, 0), (1, Height)], [Neon(0x70F080)], 16, Caps.None));

    public static readonly Prop Flying = new("landing place", mesh =>
    {
        mesh.Lathe(default, [(4.8f, 0), (4.7f, .15f), (4.3f, .15f), (4.3f, .12f), (2.7f, .12f)], [0x505878, Neon(0x9060F0), 0x505878, 0x606888], 20,
            cap: Neon(0x309848));
        Crew.AddTo(mesh, -4.2f, 3.6f, 10, 1.3f);
        mesh.Person(Crowd.Drivers[15], Move.FistShake, 3.8f, 3.4f, 230);
    })
    {
        Life = () =>
        [
            new Node("flight") { Ship.Moving().Scaled(1.5f).Turning(Vector3.UnitY, 50) }.At(0, Height).Floating(.25f, 3),
            new Node("passenger") { Animals.Cow.Moving().Turned(0, 18).Turning(Vector3.UnitY, -35) }.At(0, 1.3f, .4f).Floating(.6f, 4.4f),
            Beam(),
        ],
    };

    static Node Beam()
    {
        var light = SignPainter.Material.Copy("world_fade");
        (light.Transparent, light.DepthWrite) = (true, false);
        light.Set("_BaseColor", Color.White.WithAlpha(.3f));
        return new("beam") { new MeshRenderer { Mesh = Ray.Mesh, Material = light, CastsShadow = false } };
    }

    static void Hull(MeshBuilder mesh, Finish rim, Finish dome, Finish lamps)
    {
        mesh.Lathe(default, [(.6f, -.45f), (2.1f, .05f), (2.5f, .28f), (2.3f, .42f), (1.6f, .66f), (.95f, .85f)],
            [Satin(0x505878), rim, rim, Satin(0x6C78A0), Satin(0x98A4C4)], 18);
        mesh.Ball(new(0, .85f, 0), new(.95f, .75f, .95f), dome, 1);
        for (var i = 0; i < 9; i++)
            mesh.Ball(new(MathF.Cos(i * MathF.Tau / 9) * 1.95f, .58f, MathF.Sin(i * MathF.Tau / 9) * 1.95f), new(.2f, .15f, .2f), lamps, 0);
    }
}
