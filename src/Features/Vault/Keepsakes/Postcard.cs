namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Postcard = new("postcard", (mesh, decals) =>
    {
        using (mesh.At(-.12f, .08f, -.14f, roll: 12))
            mesh.Box(new(0, -.82f, 0), new(2.4f, 1.64f, .05f), 0xFFFFFF, .01f).Flat(Side.Upright(new(0, -.72f, .03f), 2.2f, 1.44f), 0x7FC8E8);
        using (mesh.At(roll: -5))
        {
            mesh.Box(new(0, -.85f, 0), new(2.5f, 1.7f, .06f), 0xFFFFFF, .01f);
            decals.Paint(mesh, Side.Upright(new(0, -.76f, .04f), 2.32f, 1.52f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 232, 152), 0x5A4AC8, 0xFFB05A);
                canvas.Fill(Shape.Box(0, 40, 232, 50), 0xE85A9A, 0xFFA050);
                canvas.Fill(Shape.Circle(128, 84, 25), 0xFFF6B8, 0xFFD24A);
                canvas.Fill(Shape.Path("M0 104 H232 V152 H0 Z"), 0xE87A3A, 0xB8482A);
                canvas.Fill(Shape.Path("M20 106 L28 62 H36 V40 H66 V58 H74 L84 106 Z", 3), 0xC8462E, 0x8A2A3A);
                canvas.Fill(Shape.Path("M150 106 L158 70 H164 V50 H192 V66 H200 L210 106 Z", 3), 0xB83C2E, 0x7A2438);
                canvas.Fill(Shape.Path("M106 152 L124 104 H130 L160 152 Z"), 0x4A3A5A);
                canvas.Embossed("GREETINGS", 116, 34, 30, 0xFFFFFF, 0x8A1A3A, 3);
            }, 0xFFFFFF, 1.6f);
        }
    }, -14, 6);
}
