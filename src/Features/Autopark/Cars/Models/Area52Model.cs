using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Art.Trimmings;

namespace Features;

/// <summary>A flying saucer. Nobody may have taken its parking space, and its driver's hat is a cone from the road.</summary>
sealed class Area52Model() : ShowCarModel("Area 52",
    new ShowWheel(1.1f, .82f, .4f, .28f) { Disc = Violet }, new(-1.1f, .82f, .4f, .28f) { Disc = Violet })
{
    static readonly Finish Steel = Finish.Polished(0xD8E2F4), Violet = Lacquer(0x7A5BE0), Skin = Lacquer(0x8CE04A), Eye = Glass(0x14121C), Cone = Lacquer(0xFF7A2E);

    /// <summary>Saucers are as long as a parking space, but not as wide.</summary>
    const float Long = 1.75f;

    private protected override void Dress(MeshBuilder mesh)
    {
        var sides = mesh.Steps(52, 16, 10);
        mesh.Lathe(new(0, .42f, 0), [(.6f, 0), (.95f, .12f), (1.17f, .3f), (1.2f, .36f), (1.17f, .42f), (1.04f, .55f), (.84f, .65f), (.62f, .7f)],
            [DarkChrome, Steel, Violet, Violet, Steel], sides, Caps.Bottom, Long);
        mesh.Lathe(new(0, 1.08f, 0), [(.64f, 0), (.62f, .1f), (.56f, .07f)], [Chrome], sides, Caps.Top, Long, Satin(0x3A2C6A));
        for (var i = 0; i < mesh.Steps(16, 8, 0); i++)
        {
            var (sin, cos) = SinCos((i + .5f) * Tau / mesh.Steps(16, 8, 1));
            mesh.Egg(new(cos * 1.0f, .95f, sin * 1.0f * Long), new(.1f, .07f, .12f), i % 2 == 0 ? Lamp(0xFFE24A) : Lamp(0x5CFFC8), 2);
        }
        Driver(mesh);
        using (mesh.At(z: -.2f))
            mesh.Windscreen(.78f, .56f, 1.12f, .3f, .22f);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .46f, .76f, -1.9f), .15f, side * 14);
            mesh.TailLamp(new(side * .4f, .76f, 1.95f), .1f);
        }
        mesh.Knob(new(.34f, 1.15f, .85f), new(.44f, 2.1f, .95f), .02f, Chrome, .09f, Lamp(0xFF5A4E));
        if (mesh.CloseUp)
            mesh.Grille(2.02f, .72f, .56f, .14f, 3);
    }

    static void Driver(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, 1.1f, .1f), [(.22f, 0), (.28f, .14f), (.18f, .36f)], [Satin(0xE8EEF8)], mesh.Steps(18, 6, 5), Caps.Top)
            .Egg(new(0, 1.74f, .05f), new(.42f, .36f, .36f), Skin);
        mesh.Lathe(new(0, 2.02f, .08f), [(.3f, 0), (.3f, .05f), (.19f, .05f), (.14f, .2f), (.11f, .32f), (.06f, .5f)], [Cone, Cone, Cone, Satin(0xFFFFFF), Cone],
            mesh.Steps(24, 6, 5), Caps.Top);
        foreach (var side in new[] { 1, -1 })
            using (mesh.At(side * .17f, 1.74f, -.27f, roll: side * -14))
                mesh.Egg(default, new(.13f, .17f, .07f), Eye);
        if (!mesh.CloseUp)
            return;
        foreach (var side in new[] { 1, -1 })
            mesh.Ball(new(side * .17f - .03f, 1.81f, -.34f), new(.035f, .035f, .02f), Lamp(0xFFFFFF))
                .Tube([new(side * .26f, 1.38f, -.02f), new(side * .46f, 1.32f, -.3f), new(side * .28f, 1.36f, -.56f)], .06f, Skin, sides: 8);
        // The alien's smile.
        mesh.Tube([.. Enumerable.Range(-4, 9).Select(i => new Vector3(i * .035f, 1.57f + i * i * .004f, -.295f + Abs(i) * .004f))], .018f, 0x2A4A16, sides: 5);
    }
}
