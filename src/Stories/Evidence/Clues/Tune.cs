using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>Four notes on a gas receipt.</summary>
    public static readonly Trinket Tune = new("tune", (mesh, decals) =>
    {
        var print = decals.Board(3, 4, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 300, 400), 0xFFFDF4);
            canvas.Fill(Shape.Box(0, 0, 300, 66), 0xE8392F);
            canvas.Text("JUNE'S GAS", 150, 48, 42, 0xFFFFFF);
            canvas.Text("1 GALLON", 82, 104, 27, 0x8A90A8);
            for (var i = 0; i < 5; i++)
                canvas.Line(Shape.Path($"M20 {160 + i * 28} Q150 {152 + i * 28} 280 {162 + i * 28}"), 3, 0x6A7AA8);
            foreach (var (x, y) in new[] { (62f, 258f), (120, 202), (180, 230), (240, 174) })
            {
                canvas.Turned(-20, x, y, () => canvas.Fill(Shape.Oval(x, y, 22, 16), Ink));
                canvas.Line(Shape.Path($"M{x + 19} {y - 5} V{y - 78} Q{x + 42} {y - 62} {x + 34} {y - 38}"), 7, Ink);
            }
            canvas.Text("HM HM HM HMM", 150, 342, 31, 0xD89A1A);
            canvas.Line(Shape.Path("M34 366 H266"), 4, 0xC8C4B8, 9, 7);
        }, 1.5f);
        mesh.Sheet(print, (x, y) => new((x - .5f) * 1.72f, (.5f - y) * 2.3f, .12f * Sin(y * 5.4f) + .1f * Pow(Abs(x - .5f) * 2, 2)), 8, 16);
    }, -10, 4, 3);
}
