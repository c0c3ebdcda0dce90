using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Motorcycle = new("vintage-motorcycle", mesh =>
    {
        Finish paint = Paint(0x1E9C94), rubber = 0x2B2D38;
        foreach (var x in new[] { -.98f, 1.02f })
            using (mesh.At(x, -.62f, 0))
            {
                mesh.Tube(Form.Arc(default, .46f, .46f, 0, 360, 30), .14f, rubber, sides: 12)
                    .Tube(Form.Arc(default, .36f, .36f, 0, 360, 26), .05f, Chrome, sides: 8);
                for (var i = 0; i < 8; i++)
                {
                    var (sin, cos) = SinCos(i * PI / 4);
                    mesh.Tube([default, new(sin * .34f, cos * .34f, 0)], .018f, Chrome, sides: 4);
                }
                using (mesh.Facing(0, 0, -.14f))
                    mesh.Cylinder(default, .09f, .28f, Chrome, sides: 14);
            }
        mesh.Tube(Form.Arc(new(-.98f, -.62f, 0), .66f, .66f, 20, 160, 16), .17f, paint, sides: 10);
        mesh.Tube(Form.Arc(new(1.02f, -.62f, 0), .66f, .66f, 30, 150, 16), .16f, paint, sides: 10);
        foreach (var z in new[] { -.2f, .2f })
            mesh.Tube([new(1.02f, -.62f, z), new(.62f, .42f, z)], .05f, Chrome, sides: 8)
                .Tube([new(-.98f, -.62f, z), new(-.2f, -.58f, z), new(.2f, -.5f, z)], .05f, Chrome, sides: 8);
        mesh.Ball(new(.18f, .12f, 0), new(.52f, .25f, .27f), paint, 4).Ball(new(.18f, .14f, .1f), new(.38f, .15f, .2f), Satin(0xFFF0D2), 3);
        mesh.Ball(new(-.52f, .1f, 0), new(.46f, .13f, .24f), Leather, 3);
        mesh.Box(new(.02f, -.62f, 0), new(.7f, .5f, .36f), Steel, .1f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(.04f, -.28f + i * .09f, 0), new(.46f, .05f, .44f), Chrome, .02f);
        mesh.Tube([new(.2f, -.4f, .26f), new(-.1f, -.72f, .3f), new(-1.3f, -.74f, .32f)], .08f, Chrome, .11f, 12);
        mesh.Tube([new(.5f, .62f, -.62f), new(.62f, .56f, -.3f), new(.62f, .5f, 0), new(.62f, .56f, .3f), new(.5f, .62f, .62f)], .045f, Chrome,
            sides: 8);
        foreach (var z in Sides)
            mesh.Tube([new(.5f, .62f, z * .5f), new(.42f, .63f, z * .74f)], .07f, Leather, sides: 8);
        mesh.Ball(new(.86f, .3f, 0), new(.2f, .22f, .22f), Chrome, 3).Ball(new(1f, .3f, 0), new(.1f, .18f, .18f), Lamp(0xFFF3B8), 3);
    }, -34, 12);
}
