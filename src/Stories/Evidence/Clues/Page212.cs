/*
 * Paints a ruled page, bends it into a sheet, runs syrup down from its top edge and sets a fly on
 * it. Fly builds the insect around its own origin, so the placement around the call decides its
 * place, tilt and size.
 */
using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>400 gallons of syrup, some of it still on the page, and one happy fly.</summary>
    public static readonly Trinket Page212 = new("page 212", (mesh, decals) =>
    {
        var print = decals.Board(3.4f, 4.3f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 340, 430), 0xFFF8E6, 0xFFEFD0);
            for (var i = 0; i < 8; i++)
                canvas.Fill(Shape.Box(0, 116 + i * 38, 340, 3), 0xA8C4E8);
            canvas.Fill(Shape.Box(54, 0, 3, 430), 0xF09A9A);
            canvas.Text("212", 262, 76, 62, 0x5A26A8);
            canvas.Text("SYRUP", 214, 194, 64, Ink);
            canvas.Text("400 GAL", 212, 272, 58, 0xD8343E);
            canvas.Line(Shape.Path("M116 290 Q200 280 314 288"), 7, 0xD8343E);
            canvas.Text("GIFTS", 236, 366, 56, Ink);
        });
        // Both factors of the fold are 0 where it begins, at x = .7 and y = .8, so the bottom
        // right corner rises without a step, up to .2 x .3 x 5 = .3.
        mesh.Sheet(print, (x, y) => new((x - .5f) * 1.8f, (.5f - y) * 2.24f, .05f * Sin(x * 3) + (y > .8f && x > .7f ? (y - .8f) * (x - .7f) * 5 : 0)), 12, 14);
        Finish syrup = Satin(0xB4500C), light = Satin(0xFFD08A);
        // Each run starts at the page's top edge, 1.12, and ends in a wider drop: a length of 1.1
        // brings the tube down to -.02 and centres the drop at -.04.
        foreach (var (x, length, width) in new[] { (-.76f, 1.1f, .11f), (-.52f, .5f, .12f), (-.28f, .22f, .12f), (-.02f, .42f, .11f), (.2f, .16f, .1f) })
            mesh.Tube([new(x, 1.12f, .1f), new(x, 1.08f - length * .6f, .12f), new(x, 1.08f - length, .13f)], width, syrup, width * .8f, 12)
                .Ball(new(x, 1.06f - length, .14f), new(width * 1.15f, width * 1.45f, .13f), syrup, 3)
                .Ball(new(x - width * .35f, 1.1f - length, .26f), new(.03f, .07f, .015f), light);
        mesh.Tube([new(-.92f, 1.08f, .05f), new(-.3f, 1.13f, .07f), new(.34f, 1.09f, .04f)], .13f, syrup, .06f, sides: 12);
        using (mesh.At(-.56f, -.66f, .2f, roll: 18, scale: 1.25f))
            mesh.Fly();
    }, 0, 4);

    static void Fly(this MeshBuilder mesh)
    {
        mesh.Ball(new(0, -.1f, 0), new(.15f, .19f, .14f), Satin(0x4A5268), 3).Ball(new(0, .14f, .04f), new(.17f, .15f, .14f), Satin(0x5A6480), 3);
        foreach (var side in Sides)
        {
            mesh.Ball(new(side * .085f, .2f, .13f), new(.085f, .1f, .06f), White, 3).Ball(new(side * .075f, .2f, .185f), new(.035f, .045f, .02f), Glass(Ink));
            // The wing is centred .24 above its hinge with a half height of .24, so it turns about
            // its root; the sign of side mirrors the angle.
            using (mesh.At(side * .1f, 0, .02f, roll: side * -62))
                mesh.Ball(new(0, .24f, 0), new(.12f, .24f, .02f), Satin(0xBEE4FF), 3);
        }
        mesh.Tube([new(-.07f, .09f, .15f), new(0, .05f, .18f), new(.07f, .09f, .15f)], .014f, Dark);
    }
}
