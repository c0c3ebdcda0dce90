/*
 * Layers a folder from back to front, paints its front cover and stands a squirrel beside it.
 * Squirrel builds the animal upwards from its own y = 0 and leaves place, turn and scale to the
 * caller. The caller's -1.2 is also the folder's lower edge, -.2 - 1, so both stand on the same
 * ground.
 */
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A forest, itemized: a folder, a stamp, and a squirrel that comes with it.</summary>
    public static readonly Trinket PaidBill = new("paid bill", (mesh, decals) =>
    {
        using (mesh.At(-.2f, -.2f, 0))
        {
            mesh.Box(new(0, -1, -.08f), new(2, 2.1f, .06f), Satin(0xE09A3A), .02f).Box(new(-.6f, 1.04f, -.08f), new(.7f, .2f, .05f), Satin(0xE09A3A), .04f)
                .Box(new(.03f, -.94f, -.02f), new(1.84f, 1.96f, .08f), 0xFFFFFF, .01f);
            // The front cover is 1.8 high and the back 2.1, so the papers, which reach up to 1.02,
            // show above its edge at .8.
            mesh.Box(new(0, -1, .07f), new(2, 1.8f, .06f), Satin(0xFFC24A), .02f);
            decals.Paint(mesh, Side.Upright(new(0, -.92f, .11f), 1.8f, 1.6f), canvas =>
            {
                // The cover's own colour, so that the edge of the painted area does not stand out.
                canvas.Fill(Shape.Box(0, 0, 180, 160), 0xFFC24A);
                canvas.Fill(Shape.Box(14, 8, 152, 50, 8), 0xFFFDF4);
                canvas.Text("1 FOREST", 90, 44, 32, Ink);
                canvas.Turned(-9, 90, 106, () =>
                {
                    canvas.Line(Shape.Box(26, 76, 128, 62, 10), 7, 0x2A9A38);
                    canvas.Text("PAID", 90, 124, 48, 0x2A9A38, 112);
                });
            }, fine: 2.4f);
        }
        using (mesh.At(.78f, -1.2f, .62f, turn: -18, scale: .94f))
            mesh.Squirrel();
    }, -10, 6);

    static void Squirrel(this MeshBuilder mesh)
    {
        Finish fur = Satin(0xD8703A), light = Satin(0xFFE6C4);
        mesh.Ball(new(0, .42f, 0), new(.32f, .42f, .3f), fur, 3).Ball(new(0, .4f, .16f), new(.2f, .3f, .18f), light, 3).Ball(new(0, .98f, .08f), new(.29f, .27f, .28f), fur, 3)
            .Ball(new(0, .9f, .3f), new(.13f, .1f, .1f), light, 3).Ball(new(0, .95f, .4f), new(.04f), Dark);
        // The ball sits on the last point of the tail and is slightly wider than the tube, .23 to
        // .22, so it rounds off the tip.
        mesh.Tube([new(.1f, .1f, -.2f), new(.42f, .24f, -.4f), new(.58f, .7f, -.42f), new(.46f, 1.16f, -.36f), new(.66f, 1.36f, -.3f)], .17f, fur, .22f, 14)
            .Ball(new(.66f, 1.36f, -.3f), new(.23f), fur, 3);
        foreach (var side in Sides)
        {
            mesh.Ball(new(side * .18f, 1.25f, .02f), new(.07f, .14f, .05f), fur).Ball(new(side * .14f, 1.02f, .3f), new(.065f, .085f, .05f), Glass(Ink), 3)
                .Ball(new(side * .13f, 1.05f, .345f), new(.02f), Lamp(0xFFFFFF)).Ball(new(side * .15f, .06f, .24f), new(.12f, .07f, .18f), fur);
            // The arms end just beside the acorn, so move them together with it.
            mesh.Tube([new(side * .26f, .6f, .12f), new(side * .1f, .52f, .36f)], .06f, fur);
        }
        // The squirrel's acorn.
        mesh.Ball(new(0, .5f, .42f), new(.1f, .13f, .1f), Satin(0xC88A3A)).Ball(new(0, .6f, .42f), new(.12f, .06f, .12f), Satin(0x7A4A22));
    }
}
