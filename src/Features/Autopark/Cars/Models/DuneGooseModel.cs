using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>A dune buggy with a goose's neck and temper. She honks first.</summary>
sealed class DuneGooseModel() : ShowCarModel("Dune Goose",
    new ShowWheel(1.2f, .86f, .42f, .28f) { Wall = Tyre, Disc = Orange, Cap = Chrome, Spokes = 5 }, new(-1.15f, .88f, .54f, .42f) { Wall = Tyre, Disc = Orange, Cap = Chrome, Spokes = 5 })
{
    static readonly Finish White = Lacquer(0xFBFBF4), Orange = Lacquer(0xFF8A1E), Sand = Satin(0xE0A860), Tyre = 0x24252C, Eye = Glass(0x14121C), Cage = Lacquer(0x2FA8A0);

    static readonly Shell Body = new()
    {
        Rear = -1.7f, Nose = 2.0f, Round = .5f, EndWidth = .7f, EndHeight = .6f,
        Width = Line((-1.7f, .62f), (-.7f, .72f), (0, .84f), (.7f, .72f), (2, .52f)),
        Sill = Line((-1.7f, .52f), (-.8f, .4f), (.8f, .36f), (2, .52f)),
        Shoulder = Line((-1.7f, .8f), (0, .72f), (2, .72f)), Fender = Line((-1.7f, 1.02f), (0, .94f), (1.2f, .98f), (2, .8f)),
        Ridge = Line((-1.7f, 1.1f), (-.7f, 1), (.7f, 1.02f), (1.2f, 1.04f), (2, .86f)),
        FenderShare = Line(.9f), BonnetShare = Line((-1.7f, .76f), (.5f, .8f), (1, .6f), (2, .6f)), Cuts = [-.85f, .55f],
    };

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(1, Orange, 2), new(FenderTop, White, 5), new(3.95f, White), new(_ => Middle, ahead => ahead is > -.85f and < .55f ? null : White));
        mesh.Cockpit(-.85f, .55f, .6f, .98f, Orange, Satin(0xFFF3DC));
        mesh.Belly(-1.5f, 1.6f, .42f);
        Bars(mesh);
        Goose(mesh);
        Engine(mesh);
        foreach (var ahead in new[] { 1.2f, -1.15f })
            mesh.Axle(new(0, ahead > 0 ? .42f : .54f, -ahead), .06f, 1.6f, DarkChrome, mesh.Steps(12, 4, 3));
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .56f, .98f, -1.62f), .15f);
            if (mesh.CloseUp)
                mesh.Tube([new(side * .4f, .8f, -1.5f), new(side * .56f, .86f, -1.54f)], .04f, Chrome);
        }
    }

    static void Bars(MeshBuilder mesh)
    {
        var round = mesh.Steps(12, 4, 3);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.Tube([new(side * .66f, .92f, -.62f), new(side * .6f, 1.72f, -.16f), new(side * .6f, 1.76f, .62f), new(side * .64f, .95f, 1.3f)], .055f, Cage, sides: round);
            if (mesh.CloseUp)
                mesh.Ball(new(side * .6f, 1.72f, -.16f), new(.07f), Cage).Ball(new(side * .6f, 1.76f, .62f), new(.07f), Cage);
        }
        foreach (var (height, z) in new[] { (1.72f, -.16f), (1.76f, .62f) })
            mesh.Tube([new(-.6f, height, z), new(.6f, height, z)], .055f, Cage, sides: round);
        // A roof of canvas keeps the worst off.
        mesh.Box(new(0, 1.78f, .23f), new(1.2f, .03f, .72f), Sand, .01f);
    }

    /// <summary>The neck, the head and the look.</summary>
    static void Goose(MeshBuilder mesh)
    {
        mesh.Pipe([new(0, .8f, -1.2f), new(0, 1.12f, -1.72f), new(0, 1.66f, -1.8f), new(0, 2.35f, -1.6f)], .25f, White, .14f, 22);
        mesh.Egg(new(0, 2.45f, -1.72f), new(.23f, .22f, .31f), White);
        using (mesh.At(0, 2.4f, -1.94f, pitch: 96))
            mesh.Lathe(default, [(.14f, 0), (.13f, .1f), (.09f, .26f), (.03f, .36f)], [Orange], mesh.Steps(18, 4, 4), Caps.Top, 1);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.Egg(new(side * .17f, 2.52f, -1.86f), new(.055f, .075f, .075f), Eye, 2);
            // Angry brows.
            using (mesh.At(side * .16f, 2.6f, -1.9f, side * 20, roll: side * 24))
                mesh.Box(default, new(.19f, .045f, .09f), Orange.Shade(.7f), .015f);
        }
        // A bow tie, for the races.
        if (!mesh.CloseUp)
            return;
        foreach (var side in new[] { 1, -1 })
            using (mesh.At(0, 2.02f, -1.84f, roll: side * 90))
                mesh.Cylinder(default, .03f, .2f, Lacquer(0xE8392F), .11f, 12);
        mesh.Ball(new(0, 2.02f, -1.85f), new(.05f), Lacquer(0xB81E28));
    }

    static void Engine(MeshBuilder mesh)
    {
        mesh.Egg(new(0, 1.08f, 1.42f), new(.42f, .3f, .36f), DarkChrome);
        for (var i = -1; i <= 1; i++)
            using (mesh.At(i * .2f, 1.2f, 1.55f, i * 20, pitch: -38))
                // Tail feathers, which pass for a spoiler.
                mesh.Box(default, new(.28f, .85f - MathF.Abs(i) * .16f, .08f), White, .035f, new(.5f, 1), Orange);
        foreach (var side in new[] { 1, -1 })
            mesh.Pipe([new(side * .3f, .95f, 1.4f), new(side * .46f, .8f, 1.8f), new(side * .46f, .98f, 2.1f)], .07f, Chrome);
    }
}
