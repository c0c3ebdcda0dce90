using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Compass = new("compass", (mesh, decals) =>
    {
        using (mesh.Facing(0, -.1f, -.1f))
            mesh.Lathe(default, [(.9f, 0), (1.04f, .08f), (1.04f, .24f), (.94f, .32f), (.84f, .28f)], [Brass, Brass, PaleGold, Brass], 40, Caps.Both,
                cap: 0xFFFFFF);
        decals.Dial(mesh, new(0, -.1f, .2f), .86f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 170, 170), 0xBFEDE4);
            canvas.Fill(Shape.Circle(85, 85, 84), 0xF2FFFB, 0xA8E0D6);
            canvas.Line(Shape.Circle(85, 85, 70), 4, 0x1E8C86);
            canvas.Fill(Shape.Star(85, 85, 62, 18, points: 4), 0x6FCFC4);
            canvas.Text("N", 85, 40, 30, 0x14504E);
            canvas.Text("S", 85, 152, 30, 0x14504E);
            canvas.Text("E", 144, 96, 30, 0x14504E);
            canvas.Text("W", 26, 96, 30, 0x14504E);
        }, Satin(0xFFFFFF));
        using (mesh.At(0, -.1f, .22f, roll: -34))
        {
            mesh.Extrude([new(-.13f, 0), new(.13f, 0), new(0, .68f)], 0, .08f, Red, .02f)
                .Extrude([new(-.13f, 0), new(0, -.68f), new(.13f, 0)], 0, .08f, Satin(0xFFFFFF), .02f);
            mesh.Ball(new(0, 0, .08f), new(.1f, .1f, .06f), PaleGold);
        }
        mesh.Cylinder(new(0, .9f, 0), .12f, .14f, Brass);
        mesh.Tube(Form.Arc(new(0, 1.2f, 0), .2f, .2f, 0, 360, 20), .055f, Brass, sides: 8);
    }, -20, 10, -6);
}
