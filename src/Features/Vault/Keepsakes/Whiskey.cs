using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Whiskey = new("bourbon", (mesh, decals) =>
    {
        mesh.Box(new(0, -1.3f, 0), new(1.3f, 1.75f, .8f), Glass(0xE8832A), .2f, new(.96f, .96f));
        mesh.Lathe(new(0, .42f, 0), [(.5f, 0), (.26f, .25f), (.2f, .4f), (.2f, .72f)], [Glass(0xF2A04A)], 24, Caps.None, .8f);
        mesh.Cylinder(new(0, 1.1f, 0), .24f, .36f, Wood, sides: 20);
        decals.Paint(mesh, Side.Upright(new(0, -1.0f, .41f), 1.02f, 1.05f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 102, 105), 0xFFF6DC, 0xF3DDA6);
            canvas.Fill(Shape.Star(51, 42, 26, 12, round: 2), 0xD8343E, 0xA81E2A);
            canvas.Text("OLD 18", 51, 92, 24, 0x5A2A12);
        }, Satin(0xFFFFFF));
    }, -20, 8);
}
