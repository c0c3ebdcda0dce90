/*
 * Assembles a cassette from a box and a raised foot, paints its label and then puts three stickers
 * on it. The local function Sticker uses the mesh and decals of the enclosing lambda and hands the
 * drawing to Print, which is static and gets what it needs as arguments.
 */
using SkiaSharp;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A cassette full of his sponsors' stickers.</summary>
    public static readonly Trinket LarrysTape = new("larry's tape", (mesh, decals) =>
    {
        mesh.Box(new(0, -.85f, 0), new(2.7f, 1.7f, .3f), Satin(0x3E4A78), .1f)
            .Extrude([new(-.9f, -.86f), new(-.78f, -.5f), new(.78f, -.5f), new(.9f, -.86f)], .1f, .2f, Satin(0x5A6AA0), .03f);
        decals.Paint(mesh, Side.Upright(new(0, -.42f, .16f), 2.4f, 1.16f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 240, 116), 0xFFF6E0, 0xFFE6B0);
            canvas.Fill(Shape.Box(0, 0, 240, 24), 0xF0642E);
            canvas.Text("TRAFFIC", 66, 19, 18, 0xFFFFFF);
            canvas.Fill(Shape.Box(54, 44, 132, 50, 25), Ink);
            // The reels stand 38 to either side of 120, the middle of the window, which runs from
            // 54 to 186.
            foreach (var x in new[] { 82f, 158 })
            {
                canvas.Fill(Shape.Circle(x, 69, 18), 0xFFFFFF);
                canvas.Fill(Shape.Cog(x, 69, 12, 7, 1, 6), Ink);
            }
        }, fine: 2.2f);
        Sticker(-.92f, -.5f, 14, 0xE8392F, "ROY'S", "TIRES");
        Sticker(.96f, -.46f, -12, 0x2FA84F, "DOTTIE'S", "BURGERS");
        Sticker(.86f, .56f, 9, 0x2E7FE8, "SUDS", "& SONS");

        void Sticker(float x, float y, float roll, uint color, string above, string below)
        {
            // The sticker's face ends up at .2 + .02 = .22, in front of the label at .16, so it
            // covers the label where they overlap.
            using (mesh.At(x, y, .2f, roll: roll))
                decals.Paint(mesh, Side.Upright(new(0, -.21f, .02f), .8f, .46f), canvas => Print(canvas, color, above, below), fine: 2.4f);
        }

        static void Print(SKCanvas canvas, uint color, string above, string below)
        {
            canvas.Fill(Shape.Box(0, 0, 80, 46), 0xFFFFFF);
            canvas.Fill(Shape.Box(3, 3, 74, 40, 5), color);
            canvas.Text(above, 40, 21, 15, 0xFFF3B8);
            canvas.Text(below, 40, 37, 15, 0xFFFFFF);
        }
    }, -12, 6, -5);
}
