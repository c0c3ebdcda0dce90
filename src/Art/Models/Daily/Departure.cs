using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A packed camper before a barrier, in the last hour of the day.</summary>
public static class Departure
{
    /// <summary>Where the barrier's arm is hinged, and its lamp.</summary>
    public static readonly Vector3 Hinge = new(3.05f, 1.25f, -4.98f), Lamp = new(3.05f, 1.85f, -5.2f);

    static readonly MeshShelf<Land> Roads = new();

    /// <summary>The camper's number plate. It asks as long as the barrier is down, and then answers.</summary>
    public static readonly Prop Asking = Plate("R WE THERE"), Answering = Plate("YES WE R");

    public static readonly Prop Red = new("red lamp", mesh => mesh.Ball(default, new(.24f), Lamp(0xFF4A3A), 3)), Green = new("green lamp", mesh => mesh.Ball(default, new(.24f), Lamp(0x4CF06A), 3));

    public static readonly Prop Arm = new("barrier", mesh =>
    {
        for (var i = 0; i < 8; i++)
            mesh.Box(new(-.5f - i * .94f, -.14f, 0), new(.95f, .28f, .12f), Satin(i % 2 == 0 ? 0xE8392F : 0xFFFFFF), .02f);
    });

    /// <summary>What the barrier's arm is hinged on.</summary>
    public static readonly Prop Post = new("post", mesh => mesh.Box(new(Hinge.X, -.1f, -5.4f), new(.7f, 1.7f, .7f), Satin(0xFFE48A), .1f));

    /// <summary>From behind, with its doors wide open, and everything else on its roof.</summary>
    public static readonly Prop Camper = new("packed camper", mesh =>
    {
        Finish white = Satin(0xFFF1DC), teal = Lacquer(0x1FB0A6), dark = Satin(0x3A2A4A), chrome = Polished(0xDDE6F4), wood = Satin(0xC98A4B);
        mesh.Box(new(0, .5f, -1.3f), new(2.6f, 2.5f, 2.6f), white, .24f).Box(new(0, .52f, -1.3f), new(2.64f, .86f, 2.62f), teal, .2f).Box(new(0, 1.36f, -1.3f), new(2.66f, .07f, 2.64f), chrome, .02f)
            .Box(new(0, .78f, -.02f), new(2.24f, 1.92f, .06f), chrome, .03f).Box(new(0, .84f, .01f), new(2.1f, 1.8f, .06f), dark, .02f)
            .Box(new(0, 2.5f, .05f), new(1.1f, .07f, .05f), Finish.Lamp(0xFFE9A8), .02f).Box(new(0, 1.12f, .06f), new(2.08f, .08f, .1f), wood, .02f);
        foreach (var side in Physique.Sides)
        {
            using (mesh.At(side * 1.14f, .8f, .05f, side * -62))
                mesh.Box(new(side * .52f, 0, 0), new(1.02f, 1.88f, .08f), white, .03f).Box(new(side * .52f, .03f, .03f), new(1.03f, .56f, .05f), teal, .02f)
                    .Box(new(side * .52f, 1, .05f), new(.7f, .6f, .03f), Glass(0x2B5C8C), .02f);
            mesh.Box(new(side * 1.06f, .56f, .04f), new(.26f, .2f, .08f), Finish.Lamp(0xFF4A3A), .03f).Axle(new(side * .98f, .44f, -.62f), .46f, .42f, Satin(0x2A2B35), 24);
        }
        mesh.Box(new(0, .4f, .1f), new(2.5f, .2f, .2f), chrome, .07f).Box(new(0, .55f, .2f), new(.9f, .3f, .03f), Satin(0xFFFFFF), .02f)
            .Box(new(0, 1.42f, -1.3f), new(2.65f, .12f, 2.63f), Satin(0xFFB02E), .02f).Box(new(0, 1.54f, -1.3f), new(2.65f, .1f, 2.63f), Satin(0xF0662E), .02f)
            .Box(new(0, 3, -1.3f), new(2.3f, .07f, 2.2f), chrome, .02f)
            .Box(new(-.62f, 3.06f, -1), new(.95f, .5f, .8f), Satin(0xE8603C), .08f).Box(new(-.62f, 3.28f, -.98f), new(.97f, .07f, .82f), Satin(0xFFE9A8), .02f)
            .Box(new(.32f, 3.06f, -1.2f), new(.7f, .34f, .7f), Satin(0x8A5AD8), .07f).Axle(new(.3f, 3.5f, -1.25f), .15f, .9f, Satin(0x46A85C), 20);
        NightWatch.DaleOnVacation.AddTo(mesh, -.62f, -1, 0, .62f, 3.56f);
        // The spare wheel.
        using (mesh.At(-1.14f, .8f, .05f, 62))
            using (mesh.Facing(-.52f, .36f, .12f))
                mesh.Lathe(default, [(.26f, 0), (.34f, .05f), (.34f, .13f), (.26f, .18f)], [Satin(0x2A2B35)], 28).Cylinder(new(0, .16f, 0), .17f, .05f, chrome, sides: 24);
    }) { IsCloseUp = true };

    /// <summary>The road out of a land, as far as one sees in the widest window.</summary>
    public static Mesh Road(Land land) => Roads.Get(land, () =>
    {
        var mesh = new MeshBuilder();
        mesh.Box(new(0, -.4f, -60), new(400, .3f, 190), land.Ground, 0).Box(new(0, -.12f, -60), new(8.6f, .04f, 190), Satin(0xFBEFD8), 0).Box(new(0, -.1f, -60), new(8, .05f, 190), 0x6E7288, 0);
        for (var i = 0; i < 26; i++)
            mesh.Box(new(0, -.06f, 6 - i * 5), new(.22f, .02f, 2.4f), Sign(0xFFC62E), 0);
        foreach (var (x, z, wide, high, seed) in new[] { (-30f, -84f, 12f, 9f, 3), (26, -80, 14, 11, 5), (52, -96, 16, 12, 8), (-58, -98, 16, 13, 9) })
            using (mesh.At(x, -.3f, z))
                Rocks.Mesa(mesh, land, wide, 8, high, seed);
        var random = new Random(5);
        for (var i = 0; i < 80; i++)
        {
            var (side, far) = (i % 2 * 2 - 1, random.NextSingle());
            var props = i % 3 == 0 ? land.Trees : i % 3 == 1 ? land.Bushes : land.Stones;
            props[random.Next(props.Count)].AddTo(mesh, side * (7 + random.NextSingle() * 30), -8 - far * 50, random.Next(360), .9f, -.2f);
        }
        return mesh.Build($"road out of {land.Name}");
    });

    static Prop Plate(string text)
    {
        var plate = SignPainter.Paint(.86f, .27f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 86, 27), 0xFFF3C8, 0xFFD98A);
            canvas.Text(text, 43, 20, 14.5f, 0x1B3A7A);
        }, fillsScreen: true);
        return new("plate", mesh => mesh.Picture(Side.Upright(new(0, .565f, .222f), .86f, .27f), plate.UpperLeft, plate.LowerRight, Sign(0xFFFFFF)));
    }
}
