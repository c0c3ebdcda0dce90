using System.Numerics;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>An electric car that charges everything, including admission.</summary>
sealed class VoltinaModel() : ShowCarModel("Voltina",
    new ShowWheel(1.2f, .9f, .43f, .28f) { Wall = 0x24252C, Disc = Satin(0x3A2C6A), Cap = Current, Spokes = 7 },
    new(-1.2f, .9f, .43f, .28f) { Wall = 0x24252C, Disc = Satin(0x3A2C6A), Cap = Current, Spokes = 7 })
{
    static readonly Finish Pearl = Lacquer(0xF4F7FF), Current = Neon(0x2EE8FF), Violet = Lacquer(0x7A4BE8), Dome = Glass(0x27357A);

    static readonly Shell Body = new()
    {
        Rear = -2.05f, Nose = 2.05f, Round = .5f, EndWidth = .78f, EndHeight = .62f,
        Width = Line((-2.05f, .94f), (-1.2f, 1.06f), (0, 1), (1.2f, 1.04f), (2.05f, .9f)),
        Sill = Line((-2.05f, .42f), (-1.6f, .28f), (1.6f, .28f), (2.05f, .34f)),
        Shoulder = Line((-2.05f, .8f), (-1.2f, .82f), (0, .72f), (1.2f, .76f), (2.05f, .62f)),
        Fender = Line((-2.05f, 1), (-1.2f, 1.08f), (-.2f, .96f), (1.2f, .96f), (2.05f, .74f)),
        Ridge = Line((-2.05f, 1.08f), (-1.2f, 1.3f), (-.3f, 1.5f), (.4f, 1.42f), (1.2f, 1.02f), (2.05f, .78f)),
        FenderShare = Line(.8f), BonnetShare = Line((-2.05f, .5f), (-.3f, .62f), (.6f, .6f), (2.05f, .4f)),
        Arches = [(-1.2f, .42f, .51f), (1.2f, .42f, .51f)], Cuts = [-1.15f, .98f],
    };

    static readonly Vector2[] Bolt = [new(.1f, .24f), new(-.14f, -.04f), new(-.01f, -.04f), new(-.08f, -.26f), new(.15f, .05f), new(.02f, .05f)];

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(.5f, Violet, 1), new(Widest, Pearl, 4), new(FenderTop, Pearl, 4), new(3.7f, Pearl),
            new(_ => Middle, ahead => ahead is > -1.15f and < .98f ? Dome : Pearl, 8));
        Body.Trim(mesh, Current, .02f, t => (float.Lerp(-1.95f, 1.95f, t), Widest), 40, .005f);
        mesh.Belly(-1.8f, 1.75f, .8f);
        mesh.Tube([new(-.7f, .76f, 1.86f), new(-.4f, .78f, 2.04f), new(.4f, .78f, 2.04f), new(.7f, .76f, 1.86f)], .04f, Neon(0xFF3A5A), sides: mesh.Steps(8, 3, 3));
        mesh.Tube([new(-.72f, .64f, -1.9f), new(-.4f, .62f, -2.06f), new(.4f, .62f, -2.06f), new(.72f, .64f, -1.9f)], .035f, Current, sides: mesh.Steps(8, 3, 3));
        foreach (var side in new[] { 1, -1 })
        {
            using (mesh.At(side * .66f, .7f, -1.86f, side * 18))
                mesh.Box(default, new(.36f, .1f, .16f), Lamp(0xE8FCFF), .04f);
            mesh.Box(new(side * .8f, 1.04f, 1.5f), new(.09f, .42f, .7f), Violet, .03f, new(.6f, .45f));
            // A lightning bolt on each door.
            using (mesh.At(side * 1, .62f, -.02f, side * -90))
                mesh.Extrude(Bolt, 0, .045f, Current, .012f, Violet);
        }
        // A plug for a tail.
        mesh.Pipe([new(0, .9f, 1.9f), new(0, 1.16f, 2.26f), new(0, 1.75f, 2.2f)], .05f, Black).Box(new(0, 1.72f, 2.2f), new(.32f, .24f, .22f), Violet, .06f);
        if (!mesh.CloseUp)
            return;
        foreach (var side in new[] { 1, -1 })
            mesh.Box(new(side * .08f, 1.94f, 2.2f), new(.05f, .2f, .07f), Chrome, .01f);
        Body.Lips(mesh, Violet, .028f);
        Body.Trim(mesh, Chrome, .02f, t => (float.Lerp(-1.15f, .98f, t), 3.7f), 24, .005f);
        foreach (var (low, wide) in new[] { (4.0f, .3f), (4.4f, .1f) })
            Body.Patch(mesh, Satin(0xA8D8FF), -.5f, .7f, ahead => low + (.7f - ahead) * .25f, ahead => low + wide + (.7f - ahead) * .25f, 14, 2, .01f);
        Body.Door(mesh, -.6f, .7f, Pearl);
    }
}
