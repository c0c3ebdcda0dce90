using System.Numerics;
using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>Victor's handcuffs, with the receipt that he asked for.</summary>
    public static readonly Trinket Handcuffs = new("handcuffs", (mesh, decals) =>
    {
        foreach (var side in Sides)
            using (mesh.At(side * .72f, .42f, 0, roll: side * -16))
                mesh.Tube(Circle(0, 0, 0, .52f, .56f), .11f, Steel, sides: 14).Box(new(0, -.84f, 0), new(.42f, .4f, .26f), Steel, .08f).Ball(new(0, -.62f, .14f), new(.05f, .05f, .03f), Dark);
        for (var i = 0; i < 5; i++)
        {
            var isFlat = i % 2 == 1;
            using (mesh.At(-.4f + i * .2f, -.36f - .06f * (2 - Abs(i - 2)), .02f))
                mesh.Tube([.. Circle(0, 0, 0, .13f, .075f, 16).Select(point => isFlat ? new Vector3(point.X, 0, point.Y) : point)], .035f, Steel, sides: 8);
        }
        var print = decals.Board(2.2f, 2.6f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 220, 260), 0xFFFDF4);
            canvas.Text("RECEIPT", 110, 50, 40, Ink);
            canvas.Fill(Shape.Box(20, 66, 180, 5), Ink);
            canvas.Text("1 VICTOR", 110, 122, 38, Ink);
            canvas.Text("USED", 110, 158, 28, 0x8A90A8);
            canvas.Text("PAID", 110, 226, 56, 0x2FA84F);
        });
        using (mesh.At(0, -.5f, .12f, roll: -6))
            mesh.Sheet(print, (x, y) => new(x - .5f, -y * 1.2f, .1f * Sin(y * 3)), 4, 8).Tube([new(0, .14f, -.1f), new(0, -.06f, .05f)], .025f, 0xD8343E);
    }, 0, 4);
}
