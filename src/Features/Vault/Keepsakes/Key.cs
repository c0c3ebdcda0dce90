using System.Numerics;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Key = new("founders-key", mesh =>
    {
        mesh.Tube(Form.Arc(new(0, .85f, 0), .46f, .46f, 0, 360, 28), .13f, Gold, sides: 12);
        foreach (var (x, y) in new[] { (-.62f, .85f), (.62f, .85f), (0f, 1.47f) })
            mesh.Ball(new(x, y, 0), new(.17f), PaleGold);
        mesh.Extrude(Cutout.Of("M50 14 L60 39 L87 41 L66 58 L73 84 L50 69 L27 84 L34 58 L13 41 L40 39 Z", .74f).Select(p => p + new Vector2(0, .84f))
            .ToArray(), -.05f, .07f, Red, .03f);
        mesh.Cylinder(new(0, -1.3f, 0), .13f, 1.75f, Gold, sides: 18);
        foreach (var y in new[] { .2f, .02f, -1.34f })
            mesh.Lathe(new(0, y, 0), [(.15f, 0), (.22f, .05f), (.22f, .09f), (.15f, .14f)], [PaleGold], 20);
        mesh.Extrude([new(.05f, -1.2f), new(.58f, -1.2f), new(.58f, -.98f), new(.4f, -.98f), new(.4f, -.86f), new(.58f, -.86f), new(.58f, -.62f),
            new(.05f, -.62f)], -.08f, .08f, Gold, .04f);
    }, -20, 4, -38);
}
