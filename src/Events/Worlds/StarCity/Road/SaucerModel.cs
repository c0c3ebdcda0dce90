using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The family saucer: one rim, one dome, one opinion about who flew into whom.</summary>
/// <param name="eyes">How many eyes the driver has.</param>
sealed class SaucerModel(string name, Finish skin, int eyes) : CarModel(name)
{
    const float Length = 1.28f;

    static readonly Finish White = Satin(0xFFF8EC), Ink = 0x1B2545, Light = Neon(0xFFE24A);

    /// <summary>On the driver's head, between the antennae.</summary>
    public override Vector3? Rack => new(0, 1.86f, -.3f);

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        using (mesh.At(y: .42f, scale: Scale))
        {
            mesh.Lathe(default, [(.4f, -.28f), (.74f, -.22f), (1.04f, .06f), (1.13f, .17f), (1.04f, .3f), (.78f, .46f), (.68f, .52f)],
                [Light, Satin(body).Shade(.7f), White, White, Paint(body), Paint(body)], 26, Caps.Both, Length, Satin(body));
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                mesh.Ball(new(cos * .94f, .37f, sin * .94f * Length), new(.1f, .08f, .1f), Light, 0);
            }
            mesh.Lathe(new(0, .48f, 0), [(.66f, 0), (.7f, .08f), (.58f, .1f)], [White], 20);
            Driver(mesh);
        }
    }

    protected override CarWheelSet MakeWheels() => new([]);

    void Driver(MeshBuilder mesh)
    {
        mesh.Ball(new(0, .9f, 0), new(.46f, .5f, .44f), Satin(skin), 2);
        // Drivers have as many eyes in the back of the head. Still they don't see each other coming.
        foreach (var turn in new[] { 0, 180 })
            using (mesh.At(turn: turn))
                for (var eye = 0; eye < eyes; eye++)
                {
                    var (x, size) = ((eye - (eyes - 1) / 2f) * .34f, eyes == 1 ? 1.5f : 1);
                    mesh.Ball(new(x, 1, -.36f + MathF.Abs(x) * .2f), new(.15f * size, .17f * size, .1f), 0xFFFFFF, 1)
                        .Ball(new(x, 1, -.46f + MathF.Abs(x) * .2f), new(.075f * size, .095f * size, .05f), Ink, 1);
                }
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .16f, 1.32f, 0), new(side * .28f, 1.5f, 0)], .035f, Satin(skin), sides: 5).Ball(new(side * .29f, 1.53f, 0), new(.1f), Light, 1);
    }
}
