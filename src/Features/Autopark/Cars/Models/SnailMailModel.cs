using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>A snail that brings the mail, neither rain nor speed. The letters live in his house.</summary>
sealed class SnailMailModel() : ShowCarModel("Snail Mail",
    new ShowWheel(1.2f, .84f, .36f, .24f) { Disc = Red }, new(-1.15f, .84f, .36f, .24f) { Disc = Red })
{
    static readonly Finish Blue = Lacquer(0x2E7FF0), White = Lacquer(0xFFFFFF), Red = Lacquer(0xE8392F), House = Lacquer(0xFF9A3C), Whorl = Lacquer(0xFFD9A0), Eye = Glass(0x14121C);

    static readonly Shell Body = new()
    {
        Rear = -2.2f, Nose = 2.05f, Round = .5f, EndWidth = .7f, EndHeight = .6f,
        Width = Line((-2.2f, .6f), (-1.2f, .94f), (0, .95f), (1.2f, .98f), (2.05f, .88f)),
        Sill = Line((-2.2f, .3f), (-1.6f, .27f), (1.6f, .27f), (2.05f, .36f)),
        Shoulder = Line((-2.2f, .46f), (-1.2f, .66f), (0, .7f), (1.2f, .8f), (2.05f, .74f)),
        Fender = Line((-2.2f, .52f), (-1.2f, .8f), (0, .86f), (1.2f, 1.04f), (2.05f, .9f)),
        Ridge = Line((-2.2f, .56f), (-1.2f, .84f), (0, .9f), (1, 1.12f), (1.5f, 1.1f), (2.05f, .94f)),
        Arches = [(-1.15f, .35f, .43f), (1.2f, .35f, .43f)],
    };

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(1.2f, White), new(1.5f, Red, 1), new(FenderTop, Blue, 5), new(Middle, Blue, 6));
        mesh.Belly(-1.5f, 1.8f, .7f);
        mesh.Cabin(1, 1.82f, .98f, (-.05f, 1.42f), (.05f, .98f), .12f, Blue, White, (.1f, .5f), (.56f, .92f));
        Home(mesh);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .58f, .78f, -1.98f), .16f);
            var top = new Vector3(side * .44f, 2.5f, -1.02f);
            mesh.Knob(new(side * .34f, 1.78f, -.72f), top, .07f, Blue, .2f, White);
            mesh.Egg(top + new Vector3(side * .02f, .02f, -.15f), new(.1f, .11f, .08f), Eye);
        }
        mesh.Bumper(2.14f, .4f, .86f, 1);
        // The flag is up: there is mail.
        mesh.Box(new(1.02f, .95f, .1f), new(.05f, .75f, .07f), Red, .015f).Box(new(1.02f, 1.5f, -.06f), new(.05f, .24f, .36f), Red, .02f);
        if (!mesh.CloseUp)
            return;
        Body.Lips(mesh, Chrome, .02f);
        Body.Door(mesh, .08f, .82f, White, Blue, Line(1.5f));
        mesh.TailLamp(new(0, .5f, 2.17f), .09f);
        mesh.Tube([new(-.26f, .62f, -2.04f), new(-.14f, .55f, -2.08f), new(.14f, .55f, -2.08f), new(.26f, .62f, -2.04f)], .03f, Chrome, sides: 8);
        foreach (var side in new[] { 1, -1 })
            mesh.Ball(new(side * .43f, 2.56f, -1.24f), new(.03f), Lamp(0xFFFFFF));
    }

    /// <summary>A shell that rolls in towards its middle, with a lighter line along its back.</summary>
    static void Home(MeshBuilder mesh)
    {
        const float turns = 2.35f, large = 1.0f, thick = .52f;
        var steps = mesh.Steps(72, 12, 9);
        Vector3[] spiral = [.. Enumerable.Range(0, steps + 1).Select(i => At(i / (float)steps))];
        mesh.Tube(spiral, thick, House, .1f, mesh.Steps(20, 5, 4));
        foreach (var side in new[] { 1, -1 })
            if (mesh.CloseUp)
                mesh.Tube([.. Enumerable.Range(0, 73).Select(i => i / 72f).Select(t => At(t) with { X = side * float.Lerp(thick, .1f, t) * .96f })], .045f, Whorl, .02f, 8);

        static Vector3 At(float t)
        {
            var (sin, cos) = SinCos(-t * Tau * turns - 2.2f);
            var radius = large * Pow(1 - t, 1.15f) + .03f;
            return new(0, 1.72f + sin * radius * .95f, .95f + cos * radius);
        }
    }
}
