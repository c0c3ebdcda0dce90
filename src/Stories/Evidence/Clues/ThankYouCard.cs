/*
 * Makes a card from two thin boxes, the rear one turned a little, and paints the front with a
 * frame, a hat and six signatures, each in its own pen.
 */
namespace Stories;

partial class Clues
{
    /// <summary>A drawn hat, signed by six Jacks.</summary>
    public static readonly Trinket ThankYouCard = new("thank-you card", (mesh, decals) =>
    {
        using (mesh.At(.06f, .03f, -.2f, turn: -13))
            mesh.Box(new(0, -1.1f, 0), new(1.78f, 2.2f, .03f), 0xFFD8B0, .01f);
        mesh.Box(new(0, -1.1f, 0), new(1.8f, 2.2f, .04f), 0xFFFFFF, .01f);
        decals.Paint(mesh, Side.Upright(new(0, -1.07f, .03f), 1.74f, 2.14f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 174, 214), 0xFFFDF6, 0xFFF0D8);
            canvas.Line(Shape.Box(7, 7, 160, 200, 10), 3.4f, 0xE8392F, 9, 6);
            canvas.Text("THANK YOU", 87, 38, 25, 0xE8392F);
            // Drawn with a carpenter's pencil, and great care.
            canvas.Fill(Shape.Oval(87, 104, 66, 14), 0xF2D49A);
            canvas.Fill(Shape.Path("M50 104 Q48 56 72 60 Q87 70 102 60 Q126 56 124 104 Z"), 0xFBE6BC);
            canvas.Line(Shape.Path("M50 100 Q48 56 72 60 Q87 70 102 60 Q126 56 124 100 M20 100 Q87 134 154 100 M50 96 Q87 110 124 96"), 4.5f, 0x8A4A1E);
            uint[] pens = [0x2456C8, 0xD8343E, 0x2FA84F, 0x8A3AC8, 0xE07A1A, 0x1E9C94];
            // Columns come from i % 3, rows from i / 3, and tilts alternate between -8 and 6: i =
            // 4 is signed at x = 87, y = 188, tilted by -8. The lambda reads i, so it has to run
            // before the loop moves on.
            for (var i = 0; i < 6; i++)
                canvas.Turned(i % 2 * 14 - 8, 36 + i % 3 * 51, 152 + i / 3 * 30, () => canvas.Text("JACK", 36 + i % 3 * 51, 158 + i / 3 * 30, 19, pens[i], 46));
        }, fine: 2.6f);
    }, -14, 4, 4);
}
