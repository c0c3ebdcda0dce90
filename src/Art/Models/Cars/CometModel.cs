using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Art;

/// <summary>Tail fins, two tones and far too much chrome.</summary>
sealed class CometModel() : ShowCarModel("The Comet",
    new ShowWheel(1.3f, .89f, .42f, .28f) { Disc = Red }, new(-1.3f, .89f, .42f, .28f) { Disc = Red })
{
    static readonly Finish Turquoise = Lacquer(0x10B9B4), Cream = Lacquer(0xFFF1D6), Red = Satin(0xE8392F);

    /// <summary>Where the two tones meet.</summary>
    static readonly Curve Sweep = Line((-2.25f, 1.05f), (-1.1f, 1.3f), (.2f, 1.9f), (1.1f, 2.02f), (2.15f, 2.02f));

    static readonly Shell Body = new()
    {
        Rear = -2.25f, Nose = 2.15f, Round = .3f, EndWidth = .93f, EndHeight = .8f,
        Width = Line((-2.25f, .95f), (-1.4f, 1.03f), (0, 1.01f), (1.3f, 1.05f), (2.15f, .99f)),
        Sill = Line((-2.25f, .42f), (-1.8f, .3f), (1.7f, .3f), (2.15f, .38f)),
        Shoulder = Line((-2.25f, .98f), (-1.1f, .9f), (0, .82f), (1.25f, .86f), (2.15f, .82f)),
        // The fins grow out of the fenders.
        Fender = Line((-2.25f, 1.62f), (-1.9f, 1.47f), (-1.2f, 1.17f), (-.5f, 1.03f), (.5f, 1), (1.3f, 1.03f), (1.9f, .98f), (2.15f, .93f)),
        Ridge = Line((-2.25f, .94f), (-1.8f, 1.04f), (-.9f, 1.07f), (.5f, 1.06f), (1.3f, 1.1f), (1.9f, 1.04f), (2.15f, .95f)),
        FenderShare = Line((-2.25f, .95f), (-1.4f, .91f), (-.7f, .85f), (1.3f, .82f), (2.15f, .82f)),
        BonnetShare = Line((-2.25f, .78f), (-1.4f, .73f), (-.7f, .74f), (.6f, .74f), (1.3f, .5f), (2.15f, .5f)),
        Arches = [(-1.3f, .4f, .5f), (1.3f, .4f, .5f)],
        Cuts = [-1, .55f],
    };

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(Sweep.At, _ => Cream, 4), new(2.05f, Turquoise, 1), new(FenderTop, Turquoise, 4), new(3.9f, Turquoise),
            new(_ => Middle, ahead => ahead is > -1 and < .55f ? null : Turquoise));
        Body.Trim(mesh, Chrome, .024f, t =>
        {
            var ahead = float.Lerp(-2.2f, 2.05f, t);
            return (ahead, Sweep.At(ahead));
        }, 40);
        Body.Trim(mesh, Chrome, .034f, t => (float.Lerp(-2.22f, -.95f, t), FenderTop), 16);
        Body.Door(mesh, -.62f, .5f, Cream, Turquoise, Sweep);
        mesh.Belly(-2, 1.95f, .8f);
        mesh.Cockpit(-1, .55f, .75f, 1.04f, Red, Satin(0xFFF3DC));
        mesh.Windscreen(.55f, .83f, 1.04f, .48f, .4f);
        mesh.Grille(2.12f, .64f, 1.46f, .24f, 5);
        mesh.Bumper(2.22f, .47f, 1.02f, 1);
        mesh.Bumper(2.32f, .52f, 1, -1);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .74f, .88f, -2.1f), .15f);
            if (mesh.CloseUp)
                mesh.HeadLamp(new(side * .4f, .9f, -2.13f), .12f);
            // A rocket in each fin.
            using (mesh.At(side * .86f, 1.24f, 2.2f, pitch: -90))
                mesh.Lathe(default, [(.1f, -.25f), (.15f, 0), (.14f, .05f), (.1f, .06f), (.06f, .22f), (.01f, .34f)],
                    [Chrome, Chrome, Chrome, Lamp(0xFF3A1E), Lamp(0xFF8A2E)], mesh.Steps(18, 5, 4));
        }
        if (!mesh.CloseUp)
            return;
        Body.Lips(mesh, Chrome);
        mesh.Flat(Side.Upright(new(0, .62f, 2.235f), .5f, .2f), 0xF4F1E0);
        // A comet for a mascot.
        using (mesh.At(0, 1.06f, -1.78f, pitch: -70))
            mesh.Lathe(default, [(.02f, -.34f), (.05f, -.1f), (.1f, .02f), (.07f, .1f), (.01f, .13f)], [Chrome], 12);
    }
}
