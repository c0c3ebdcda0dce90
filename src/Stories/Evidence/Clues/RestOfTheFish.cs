/*
 * Sets a spine, four ribs and a tail in a row above a painted ruler.
 */
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>The fish whose head was found in Nevada.</summary>
    public static readonly Trinket RestOfTheFish = new("rest of the fish", (mesh, decals) =>
    {
        Finish dark = Satin(0x1F6FB4);
        mesh.Tube([new(-1.35f, 0, 0), new(.5f, .04f, 0)], .11f, White, .13f, 10);
        // The ribs grow towards the tail, from .34 to .34 + 3 x .06 = .52 on each side, and their
        // middle point lies .1 further right, which bends them.
        for (var i = 0; i < 4; i++)
            mesh.Tube([new(-1.05f + i * .4f, .34f + i * .06f, 0), new(-.95f + i * .4f, 0, 0), new(-1.05f + i * .4f, -.34f - i * .06f, 0)], .085f, White, sides: 10);
        mesh.Extrude([new(.45f, .3f), new(.9f, .34f), new(1.7f, 1), new(1.5f, .1f), new(1.7f, -.95f), new(.9f, -.3f), new(.45f, -.28f)], -.14f, .14f, Satin(0x2F9AD8), .1f, dark);
        foreach (var y in new[] { .58f, .2f, -.18f, -.55f })
            mesh.Tube([new(.98f, y * .42f, .14f), new(1.46f, y, .12f)], .045f, dark, .03f, 8);
        decals.Paint(mesh, Side.Upright(new(.1f, -1.3f, .1f), 3.1f, .4f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 310, 40), 0xFFC23C);
            // Every fifth mark is longer, and the last, at 22 x 13.5 + 3 = 300, still fits on the
            // 310 of the strip.
            for (var i = 0; i < 23; i++)
                canvas.Fill(Shape.Box(i * 13.5f + 3, 0, 3.4f, i % 5 == 0 ? 24 : 13), Ink);
        });
    }, -16, 4);
}
