/*
 * Paints the ticket on a canvas of 360 x 440, a hundred to the unit, lays it on a curved sheet and
 * finishes the top edge with a row of red balls.
 */
using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>A fine of $45 for wearing a hat.</summary>
    public static readonly Trinket HatFine = new("hat fine", (mesh, decals) =>
    {
        var print = decals.Board(3.6f, 4.4f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 360, 440), 0xFFB060, 0xFFA048);
            canvas.Fill(Shape.Box(0, 0, 360, 92), 0xD8343E);
            canvas.Text("FINE", 180, 72, 70, 0xFFFFFF);
            canvas.Text("FOR WEARING A", 180, 138, 30, 0x5C2804);
            canvas.Text("HAT", 180, 244, 124, Ink);
            canvas.Line(Shape.Path("M62 264 Q180 254 300 262"), 9, 0xD8343E);
            canvas.Line(Shape.Path("M70 284 Q190 276 292 282"), 9, 0xD8343E);
            canvas.Fill(Shape.Box(40, 316, 280, 96, 18), 0xFFF8DC);
            canvas.Text("$45", 180, 392, 84, Ink);
        });
        // x and y run from 0 to 1 with y downwards, so y = 0 lands at 1.075, the top. The depth
        // brings both sides forward by .1 and, below y = .6, the bottom by up to .14.
        mesh.Sheet(print, (x, y) => new((x - .5f) * 1.76f, (.5f - y) * 2.15f, .1f * Pow(Abs(x - .5f) * 2, 2) + .14f * Pow(Max(0, y - .6f) / .4f, 2)), 10, 12, 0xE8C040);
        // The edge where it was torn from its pad.
        for (var i = 0; i < 9; i++)
            mesh.Ball(new(-.8f + i * .2f, 1.08f, .05f), new(.07f, .05f, .02f), 0xD8343E);
    }, 0, 4);
}
