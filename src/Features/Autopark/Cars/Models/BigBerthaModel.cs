using System.Numerics;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>She doesn't look for parking. She makes it.</summary>
sealed class BigBerthaModel() : ShowCarModel("Big Bertha",
    new ShowWheel(1.2f, .9f, .7f, .5f) { Wall = Tyre, Disc = Satin(0x3A3F4C), Cap = Pink, Spokes = 6 },
    new(-1.2f, .9f, .7f, .5f) { Wall = Tyre, Disc = Satin(0x3A3F4C), Cap = Pink, Spokes = 6 })
{
    const float Lift = .78f;

    static readonly Finish Pink = Lacquer(0xFF4F9A), White = Lacquer(0xFFFFFF), Horn = Lacquer(0xFFF3DC), Tyre = 0x24252C, Steel = Satin(0x2E3038);

    static readonly Shell Body = new()
    {
        Rear = -1.95f, Nose = 1.95f, Round = .26f, EndWidth = .93f, EndHeight = .86f,
        Width = Line((-1.95f, .92f), (-1.2f, .96f), (0, .93f), (1.2f, .97f), (1.95f, .93f)),
        Sill = Line(.3f), Shoulder = Line((-1.95f, .74f), (1.95f, .72f)),
        Fender = Line((-1.95f, 1), (0, .99f), (1.2f, .98f), (1.95f, .9f)), Ridge = Line((-1.95f, .9f), (-.3f, .9f), (.2f, 1.08f), (1.2f, 1.1f), (1.95f, .98f)),
        FenderShare = Line(.9f), BonnetShare = Line((-1.95f, .8f), (-.3f, .8f), (.3f, .6f), (1.95f, .6f)),
        Arches = [(-1.2f, .1f, .6f), (1.2f, .1f, .6f)],
    };

    private protected override void Dress(MeshBuilder mesh)
    {
        using (mesh.At(y: Lift))
        {
            Body.Skin(mesh, new(1.1f, White, 2), new(Widest, Pink, 2), new(FenderTop, Pink, 4), new(Middle, Pink, 5));
            mesh.Cabin(1, 1.72f, .94f, (-.5f, .86f), (-.36f, .38f), .12f, Pink, White, (.12f, .86f));
            mesh.Box(new(0, .96f, 1.22f), new(1.4f, .05f, 1.2f), Steel);
            Face(mesh);
        }
        Running(mesh);
        foreach (var side in new[] { 1, -1 })
            // Two chimneys, for what she has to say.
            mesh.Tube([new(side * .8f, 1.5f, .62f), new(side * .8f, 2.75f, .66f), new(side * .8f, 2.92f, .74f), new(side * .8f, 3.02f, .9f)], .085f, Chrome, sides: mesh.Steps(14, 3, 3));
    }

    static void Face(MeshBuilder mesh)
    {
        mesh.Grille(1.96f, .66f, 1, .3f, 4);
        mesh.Bumper(2.08f, .36f, .9f, 1);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .7f, .68f, -1.9f), .15f);
            // Horns: she has won a few arguments.
            mesh.Pipe([new(side * .06f, 1.14f, -1.7f), new(side * .6f, 1.13f, -1.78f), new(side * 1, 1.36f, -1.86f), new(side * 1.1f, 1.76f, -1.82f)], .12f, Horn, .015f, 14);
            mesh.Box(new(side * .74f, .6f, 1.93f), new(.2f, .3f, .08f), Lamp(0xF0281E), .03f);
        }
        mesh.Egg(new(0, 1.14f, -1.7f), new(.16f, .17f, .15f), DarkChrome);
        mesh.Box(new(0, 1.73f, -.2f), new(1.3f, .08f, .16f), Steel, .03f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new((i - 1.5f) * .32f, 1.8f, -.22f), new(.24f, .2f, .13f), Lamp(0xFFF6D0), .05f);
        if (!mesh.CloseUp)
            return;
        Body.Lips(mesh, White, .03f);
        Body.Door(mesh, -.44f, .72f, Pink);
        Body.Trim(mesh, Chrome, .018f, t => (float.Lerp(-1.9f, 1.9f, t), 1.1f), 30);
        var name = SignPainter.Word("BERTHA", 1.3f, .34f, SignColors.Purple);
        mesh.Picture(Side.Upright(new(0, .48f, 1.965f), 1.1f, .29f), name.UpperLeft, name.LowerRight, Sign(0xFFFFFF));
    }

    /// <summary>The frame, and the springs that hold her up there.</summary>
    static void Running(MeshBuilder mesh)
    {
        mesh.Box(new(0, .72f, 0), new(.9f, .34f, 3.1f), Steel, .05f);
        foreach (var ahead in new[] { -1.2f, 1.2f })
        {
            mesh.Axle(new(0, .7f, -ahead), .11f, 1.5f, Steel, mesh.Steps(16, 5, 4));
            if (mesh.CloseUp)
                foreach (var side in new[] { 1, -1 })
                    mesh.Tube(
                        [.. Enumerable.Range(0, 49).Select(i => new Vector3(side * .52f + MathF.Cos(i * .9f) * .09f, .74f + i * .0095f, MathF.Sin(i * .9f) * .09f - ahead))],
                        .022f, Lacquer(0xFFD02E), sides: 6);
        }
    }
}
