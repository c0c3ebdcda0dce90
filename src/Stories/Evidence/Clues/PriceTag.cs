/*
 * Cuts a five-sided tag with its point to the left, paints its face just in front of the card, and
 * adds a gold ring and a cord.
 */
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>The price tag of June's gas station.</summary>
    public static readonly Trinket PriceTag = new("price tag", (mesh, decals) =>
    {
        mesh.Extrude([new(-1.35f, 0), new(-1, .72f), new(1.2f, .72f), new(1.2f, -.72f), new(-1, -.72f)], -.06f, .03f, 0xFFF6E0, .03f);
        decals.Paint(mesh, Side.Upright(new(.12f, -.6f, .045f), 1.98f, 1.2f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 198, 120), 0xFFFDF4, 0xFFF0D2);
            canvas.Line(Shape.Box(8, 8, 182, 104, 10), 5.5f, 0xE0283A);
            canvas.Text("SOLD", 102, 83, 64, 0xE0283A, 160);
        }, fine: 2.6f);
        // The cord starts at the ring's own centre, -1.02, so it looks threaded through; move both
        // together.
        mesh.Tube(Circle(-1.02f, 0, .05f, .12f, .12f, 16), .045f, Gold, sides: 8)
            .Tube([new(-1.02f, 0, .06f), new(-1.5f, .5f, .1f), new(-1.2f, 1.1f, .05f), new(-.5f, 1.25f, 0)], .05f, Satin(0xE0283A), sides: 8);
    }, 0, 4, 12);
}
