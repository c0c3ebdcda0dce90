using System.Numerics;

namespace Art;

/// <summary>A drum of glass as large as a house: the only sea for three hundred miles.</summary>
public static class Aquarium
{
    const float Radius = 3, Floor = 1, Depth = 3.6f;
    const int FishCount = 7;

    static readonly int[] Scales = [0xFF7A2E, 0xFFC62E, 0xF2508C, 0xE8392F];

    static readonly Prop Water = new("water", mesh => mesh.Cylinder(new(0, Floor, 0), Radius, Depth, Finish.Glass(0x1490F0), sides: 28));

    static readonly Prop Weed = new("weed", mesh =>
    {
        foreach (var (lean, height) in new[] { (-.35f, 1.3f), (0, 1.9f), (.35f, 1.5f) })
            mesh.Tube([default, new(lean * .9f, height * .35f, 0), new(lean * .6f, height * .7f, .1f), new(lean * 1.4f, height, 0)], .13f, Finish.Sign(0x2FB53A), .04f);
    });

    static readonly Prop[] Fishes = [.. Scales.Select(Fish)];

    public static readonly Prop Tank = new("aquarium", mesh =>
    {
        Finish brass = Finish.Paint(0xF0941E), blue = Finish.Satin(0x2458C8);
        mesh.Lathe(default, [(Radius + .6f, 0), (Radius + .6f, .25f), (Radius + .25f, .3f), (Radius + .25f, Floor - .1f), (Radius + .1f, Floor + .12f),
            (Radius - .05f, Floor + .12f), (0, Floor + .4f)], [0xFBEFD8, 0xFBEFD8, blue, brass, brass, Finish.Lamp(0x48B8D8)], 28);
        mesh.Tube([.. Enumerable.Range(0, 30).Select(i => Around(i * 360f / 28, Radius, Floor + Depth))], .16f, brass, sides: 8);
        // The wall faces inwards, so only its far half is seen: the deep behind the fish.
        for (var turn = 0f; turn < 360; turn += 15)
            mesh.Quad(Around(turn, Radius - .04f, Floor), Around(turn + 15, Radius - .04f, Floor),
                Around(turn + 15, Radius - .04f, Floor + Depth), Around(turn, Radius - .04f, Floor + Depth), Finish.Lamp(0x1C8CD8));
        for (var turn = 30; turn < 360; turn += 120)
            mesh.Cylinder(Around(turn, Radius, Floor), .12f, Depth, brass, sides: 8);
        for (var i = 0; i < 16; i++)
            mesh.Ball(Around(i * 22.5f, Radius + .27f, .6f), new(.12f), Finish.Lamp(0xFFF6D8), 1);
        mesh.Rock(new(0, Floor + .6f, 0), new(.85f, .7f, .8f), 0x9A6AE0, 3);
        for (var i = 0; i < 5; i++)
            mesh.Tube([new(0, Floor + 1, 0), Around(i * 72, .45f, Floor + 1.6f), Around(i * 72, .6f, Floor + 2.1f + i % 2 * .4f)], .16f, 0xFF6F91, .11f);
    })
    {
        Life = () =>
        [
            .. Enumerable.Range(0, FishCount).Select(Swimming),
            .. Enumerable.Range(0, 4).Select(i => Growing(Around(35 + i * 90, 2.45f, Floor + .15f), i)),
            Fx.Bubbles(new(1, .2f, 1)).Always().At(0, Floor + 1.6f),
            SeeThrough(Water.Moving()),
        ],
    };

    /// <summary>The fish are spread evenly, around the tank and over the wave that they ride.</summary>
    static Node Swimming(int place)
    {
        var share = (float)place / FishCount;
        var fish = Fishes[place % Fishes.Length].Moving()
            .Doing(time => new(Vector3.UnitY * MathF.Sin(time * 1.1f + share * MathF.Tau) * .8f, Rotations.Yaw(MathF.Sin(time * 7 + place) * 9)));
        return new Node("round") { fish }.At(0, Floor + Depth * .56f).Circling(new(1.85f), 11, share * 360);
    }

    /// <summary>Seaweed that swings about its root.</summary>
    static Node Growing(Vector3 root, int place) => Weed.Moving().At(root.X, root.Y, root.Z).Swaying(Vector3.UnitZ, 7, MathF.PI + place * .3f);

    static Node SeeThrough(Node water)
    {
        var glass = water.Require<MeshRenderer>().Material = new("world_fade") { Transparent = true, DepthWrite = false, CastsShadow = false };
        glass.Set("_Alpha", .16f);
        return water;
    }

    static Prop Fish(int color) => new("fish", mesh =>
    {
        mesh.Ball(default, new(.2f, .34f, .52f), Finish.Lamp(color)).Ball(new(0, 0, .05f), new(.21f, .35f, .14f), Finish.Sign(0xFFFFFF));
        using (mesh.At(turn: -90))
            mesh.Extrude([new(.35f, 0), new(.9f, -.34f), new(.78f, 0), new(.9f, .34f)], -.04f, .04f, Finish.Lamp(color), .02f)
                .Extrude([new(-.2f, .26f), new(.3f, .22f), new(.2f, .54f)], -.03f, .03f, Finish.Lamp(color), .01f);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .13f, .09f, -.3f), new(.09f), 0xFFFFFF, 1).Ball(new(side * .18f, .09f, -.32f), new(.055f), 0x1B2545, 1);
    });

    static Vector3 Around(float degrees, float radius, float height)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(cos * radius, height, sin * radius);
    }
}
