using System.Numerics;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>The smallest car that fits a whole family, if they like each other. Its roof was glazed.</summary>
sealed class HoneyBunModel() : ShowCarModel("Honey Bun",
    new ShowWheel(.95f, .82f, .41f, .25f) { Disc = Honey }, new(-.95f, .82f, .41f, .25f) { Disc = Honey })
{
    static readonly Finish Honey = Lacquer(0xFFC020), Cream = Lacquer(0xFFF3DC), Glaze = Lacquer(0xF08A14), Leather = Satin(0xC0552E);

    static readonly Shell Body = new()
    {
        Rear = -1.55f, Nose = 1.55f, Round = .6f, EndWidth = .74f, EndHeight = .6f,
        Width = Line((-1.55f, .86f), (-.9f, .98f), (0, .92f), (.95f, .98f), (1.55f, .84f)),
        Sill = Line((-1.55f, .46f), (-1.2f, .32f), (1.2f, .32f), (1.55f, .44f)),
        Shoulder = Line(.76f), Fender = Line((-1.55f, .9f), (-.9f, 1.04f), (0, .98f), (.95f, 1), (1.55f, .84f)),
        Ridge = Line((-1.55f, 1), (-.7f, 1.1f), (.4f, 1.1f), (1, 1.06f), (1.55f, .9f)),
        Arches = [(-.95f, .4f, .48f), (.95f, .4f, .48f)],
    };

    static readonly Vector2[] Run = Cutout.Of(
        "M3 45 H97 V54 Q97 61 92 61 Q87 61 87 55 Q86 51 82 52 Q79 53 79 60 V66 Q79 72 73 72 Q67 72 67 66 V58 Q66 53 60 53 "
        + "Q54 53 53 57 Q52 62 47 62 Q42 62 41 57 Q40 53 35 53 Q31 54 31 60 V70 Q31 77 25 77 Q19 77 19 70 V58 Q18 53 14 54 Q11 55 10 58 Q9 61 6 60 Q3 59 3 54 Z",
        1.42f);

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(1.1f, Cream), new(FenderTop, Honey, 6), new(Middle, Honey, 6));
        mesh.Belly(-1.3f, 1.25f, .72f);
        mesh.Cabin(1, 1.78f, .92f, (-1.15f, .78f), (-.72f, .3f), .15f, Cream, Glaze, (.1f, .47f), (.53f, .92f));
        foreach (var side in new[] { 1, -1 })
            mesh.HeadLamp(new(side * .54f, .8f, -1.46f), .2f);
        mesh.Bumper(1.6f, .38f, .86f, 1);
        mesh.Bumper(1.6f, .4f, .86f, -1);
        // A suitcase on the roof, for two sandwiches.
        mesh.Box(new(0, 1.82f, .2f), new(.9f, .24f, .62f), Leather, .07f);
        if (!mesh.CloseUp)
            return;
        Body.Trim(mesh, Chrome, .022f, t => (float.Lerp(-1.5f, 1.5f, t), 1.1f), 30);
        Body.Lips(mesh, Chrome, .02f);
        Body.Door(mesh, -.42f, .48f, Cream, Honey, Line(1.1f));
        mesh.Tube([new(-.24f, .58f, -1.5f), new(-.12f, .5f, -1.54f), new(.12f, .5f, -1.54f), new(.24f, .58f, -1.5f)], .03f, Chrome, sides: 8);
        foreach (var x in new[] { -.25f, .25f })
            mesh.Box(new(x, 1.81f, .2f), new(.07f, .27f, .65f), Satin(0xFFF3DC), .02f);
        mesh.Tube([new(-.1f, 2.05f, .2f), new(-.08f, 2.12f, .2f), new(.08f, 2.12f, .2f), new(.1f, 2.05f, .2f)], .018f, Chrome);
        foreach (var side in new[] { 1, -1 })
            mesh.TailLamp(new(side * .6f, .74f, 1.47f), .08f);
        // The glaze runs down where it wants to.
        using (mesh.At(0, 1.69f, -.33f, turn: 180))
        using (mesh.At(pitch: 33))
            mesh.Extrude(Run, -.01f, .035f, Glaze, .025f);
    }
}
