/*
 * Paints a long bill row by row and leads it over a roll, down and along the floor. The sheet's
 * function treats y as a length of paper up to 4.9 and picks one of three curves by it.
 */
using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>A phone bill as long as a strip, with one name on it.</summary>
    public static readonly Trinket PhoneBill = new("phone bill", (mesh, decals) =>
    {
        var print = decals.Board(1.6f, 6.4f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 160, 640), 0xFFFFFF);
            canvas.Fill(Shape.Box(0, 0, 160, 74), 0x2E6FE0);
            canvas.Text("clue_phone_bill_calls".Localized(), 80, 52, 46, 0xFFFFFF, 144);
            for (var i = 0; i < 14; i++)
            {
                if (i % 2 == 0)
                    canvas.Fill(Shape.Box(0, 84 + i * 40, 160, 40), 0xFFE9A8);
                canvas.Text("clue_phone_bill_caller".Localized(), 80, 116 + i * 40, 35, i == 4 ? 0xD8343Eu : Ink, 144);
            }
            // Circles row 4, the red one, whose band runs from 244 to 284, so this loop and the i
            // == 4 above belong together.
            canvas.Line(Shape.Path("M8 268 Q12 240 80 242 Q154 244 152 266 Q150 290 78 288 Q10 288 10 262"), 6, 0xD8343E);
        }, 1.4f);
        // The paper hangs from a roll, and goes on along the floor.
        mesh.Sheet(print, (x, y) =>
        {
            var (length, wide) = (y * 4.9f, (x - .5f) * 1.3f);
            // Dividing the length by the radius, .27, gives the angle, so the paper bends around
            // the roll without stretching.
            if (length < .9f)
                return new(wide, 1.06f + .27f * Sin(length / .27f - 1.3f), -.2f + .27f * Cos(length / .27f - 1.3f));
            if (length < 2.9f)
                return new(wide + .05f * Sin(length * 2), 1.12f - (length - .9f), .06f + .04f * Sin(length * 3));
            // The floor part starts at -.88, the height that the hanging part has reached by then:
            // 1.12 - 2.
            var rest = length - 2.9f;
            return new(wide + .05f * Sin(length * 2) + rest * .1f, -.88f - .3f * Sin(Min(rest, .6f) * 2.6f) + .1f * Sin(rest * 4), .06f + rest * .62f);
        }, 4, 60);
        mesh.Axle(new(0, 1.04f, -.2f), .2f, 1.5f, Gold);
    }, -24, 14);
}
