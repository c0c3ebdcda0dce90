/*
 * Stacks boxes into a closed ledger, then adds gold fittings, a painted label and a hat that
 * sticks out at the top. Covers, spine, pages and page lines are sized from wide and high, but the
 * corners, the label and its plate have fixed places and need moving by hand if the book changes
 * size.
 */
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A purple ledger, with a hat as its bookmark.</summary>
    public static readonly Trinket OtherBooks = new("other books", (mesh, decals) =>
    {
        const float wide = 1.62f, high = 2.1f;
        Finish cover = Satin(0x7A3CD0);
        mesh.Box(new(0, -high / 2, .2f), new(wide, high, .09f), cover, .04f).Box(new(0, -high / 2, -.26f), new(wide, high, .09f), cover, .04f)
            .Box(new(-wide / 2 + .02f, -high / 2, -.03f), new(.12f, high, .5f), Satin(0x5A26A8), .05f)
            .Box(new(.02f, -high / 2 + .07f, -.03f), new(wide - .13f, high - .14f, .38f), 0xFFF3DC, .02f);
        // The right side of the pages is at .02 + (wide - .13) / 2 = .765, the same x as these
        // strips, so half of each strip stands out as a page edge.
        for (var i = 0; i < 6; i++)
            mesh.Box(new(wide / 2 - .045f, -high / 2 + .07f, -.18f + i * .06f), new(.012f, high - .14f, .02f), 0xD8C4A0, 0);
        foreach (var side in Sides)
            mesh.Box(new(.62f, side * .86f - .19f, .2f), new(.4f, .4f, .12f), Gold, .05f);
        foreach (var y in new[] { .7f, 0, -.7f })
            mesh.Box(new(-wide / 2 + .01f, y - .05f, -.03f), new(.15f, .1f, .54f), Gold, .03f);
        mesh.Box(new(-.06f, -.42f, .235f), new(.98f, .98f, .05f), Gold, .03f);
        decals.Paint(mesh, Side.Upright(new(-.06f, -.37f, .29f), .88f, .88f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 88, 88), 0xFFF3D8, 0xFFE2A8);
            canvas.Line(Shape.Box(4, 4, 80, 80, 5), 2.6f, 0xC9821E);
            canvas.Text("HATS", 44, 39, 28, 0x5A26A8);
            canvas.Text("611", 44, 72, 32, 0xD8343E);
        }, fine: 3);
        using (mesh.At(.2f, .98f, -.02f, turn: 14, roll: -7, scale: .74f))
            mesh.Hat(0xFFE9C4);
    }, -24, 14);
}
