using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Record = new("old-record", (mesh, decals) =>
    {
        using (mesh.At(-.3f, 0, -.06f, roll: 6))
        {
            mesh.Box(new(0, -1.08f, 0), new(2.16f, 2.16f, .06f), 0xFFF3DC, .01f);
            decals.Paint(mesh, Side.Upright(new(0, -1.02f, .04f), 2.04f, 2.04f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 204, 204), 0xFF9A3A, 0xE83A5A);
                for (var i = 0; i < 9; i++)
                    canvas.Turned(i * 40, 102, 120, () => canvas.Fill(Shape.Path("M102 120 L84 -90 H120 Z"), 0xFFD05A, .55f));
                canvas.Embossed("HIGHWAY", 102, 48, 38, 0xFFFFFF, 0x7A1238, 4);
                canvas.Embossed("HITS", 102, 88, 38, 0xFFE27A, 0x7A1238, 4);
            }, 0xFFFFFF, 1.2f);
        }
        using (mesh.Facing(.62f, -.1f, .04f))
        {
            mesh.Lathe(default, [(.98f, 0), (.98f, .05f), (.9f, .06f), (.88f, .05f), (.74f, .055f), (.72f, .045f), (.58f, .05f), (.56f, .04f),
                (.4f, .045f)], [Paint(0x23242E), Paint(0x3A3C4C), Paint(0x23242E)], 48, Caps.Both, cap: Satin(0xFFC62E));
            mesh.Cylinder(new(0, .04f, 0), .13f, .03f, 0xFFFFFF, sides: 20).Cylinder(new(0, .06f, 0), .05f, .02f, Dark, sides: 12);
        }
    }, -14, 6);
}
