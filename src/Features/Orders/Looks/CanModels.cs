using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

/// <summary>What fuel comes in. All stand around the middle, about two metres and a half high.</summary>
static class CanModels
{
    public static readonly Finish PaleGold = Satin(0xFFBE38), Gold = Engine.Finish.Paint(0xE8900F), Chrome = Engine.Finish.Paint(0xDDE4EE), Dark = Satin(0x2E3244), Wood = Satin(0xA8622E);

    static readonly int[] Sides = [-1, 1];

    /// <summary>A can as soldiers and farmers have it, with a cap and a handle.</summary>
    public static MeshBuilder Jerrycan(this MeshBuilder mesh, Finish paint, Finish trim)
    {
        mesh.Box(new(0, -1.2f, 0), new(1.7f, 1.95f, .8f), Satin(paint), .2f)
            .Box(new(0, -1.24f, 0), new(1.78f, .16f, .88f), Satin(trim), .06f).Box(new(0, .58f, 0), new(1.74f, .14f, .84f), Satin(trim), .06f);
        foreach (var z in new[] { -.16f, .16f })
            mesh.Tube([new(-.25f, .68f, z), new(-.2f, .98f, z), new(.55f, .98f, z), new(.66f, .66f, z)], .07f, Satin(trim), sides: 10);
        using (mesh.At(-.58f, .68f, 0, roll: 24))
            mesh.Cylinder(default, .2f, .26f, Chrome, sides: 20).Cylinder(new(0, .24f, 0), .25f, .14f, Satin(trim), sides: 20);
        return mesh;
    }

    /// <summary>A round flask with a cork.</summary>
    public static MeshBuilder Flask(this MeshBuilder mesh, Finish liquid) => mesh
        .Lathe(new(0, -1.3f, 0), [(.55f, 0), (.62f, .08f), (.5f, .2f)], [Gold], 30)
        .Ball(new(0, -.3f, 0), new(1.02f), Glass(liquid), 4)
        .Lathe(new(0, .55f, 0), [(.36f, 0), (.27f, .2f), (.27f, .62f), (.36f, .72f)], [Glass(liquid.Shade(1.3f))], 26, Caps.None)
        .Cylinder(new(0, 1.18f, 0), .25f, .3f, Wood, .3f, 20);

    /// <summary>A square bottle with a long neck.</summary>
    public static MeshBuilder Bottle(this MeshBuilder mesh, Finish liquid, Finish cap) => mesh
        .Box(new(0, -1.3f, 0), new(1.4f, 1.75f, .84f), Glass(liquid), .2f, new(.96f, .96f))
        .Lathe(new(0, .42f, 0), [(.5f, 0), (.26f, .25f), (.2f, .4f), (.2f, .72f)], [Glass(liquid.Shade(1.2f))], 24, Caps.None, .8f)
        .Cylinder(new(0, 1.1f, 0), .24f, .36f, Satin(cap), sides: 20);

    /// <summary>A steel drum with two ribs and a bung.</summary>
    public static MeshBuilder Drum(this MeshBuilder mesh, Finish paint, Finish lid) => mesh
        .Lathe(new(0, -1.2f, 0),
            [(.78f, 0), (.86f, .08f), (.86f, .55f), (.93f, .62f), (.93f, .72f), (.86f, .79f), (.86f, 1.4f), (.93f, 1.47f), (.93f, 1.57f), (.86f, 1.64f), (.86f, 2.1f), (.76f, 2.18f)],
            [Satin(paint)], 36, cap: Satin(lid))
        .Cylinder(new(.34f, .98f, .2f), .16f, .16f, Chrome, sides: 16);

    /// <summary>A milk churn with a lid and two handles.</summary>
    public static MeshBuilder Churn(this MeshBuilder mesh, Finish paint, Finish knob)
    {
        mesh.Lathe(new(0, -1.3f, 0), [(.78f, 0), (.86f, .1f), (.86f, 1.2f), (.74f, 1.5f), (.44f, 1.75f), (.42f, 2), (.54f, 2.12f)], [Satin(paint)], 36)
            .Lathe(new(0, .8f, 0), [(.56f, 0), (.6f, .08f), (.4f, .2f)], [Satin(paint)], 30).Ball(new(0, 1.06f, 0), new(.12f), Satin(knob));
        foreach (var side in Sides)
            mesh.Tube(Arc(new(side * .72f, .12f, 0), .3f * side, .3f, -70, 90), .06f, Chrome, sides: 8);
        return mesh;
    }

    /// <summary>A tall flask with a cup on top.</summary>
    public static MeshBuilder Thermos(this MeshBuilder mesh, Finish paint, Finish cup) => mesh
        .Lathe(new(0, -1.3f, 0), [(.62f, 0), (.7f, .08f), (.7f, 1.5f), (.6f, 1.68f)], [Satin(paint)], 34)
        .Lathe(new(0, -1.05f, 0), [(.715f, 0), (.715f, .14f)], [Chrome], 34, Caps.None)
        .Lathe(new(0, .34f, 0), [(.6f, 0), (.64f, .05f), (.56f, .66f), (.46f, .74f)], [Satin(cup)], 34)
        .Tube([new(.66f, -.8f, 0), new(1.04f, -.7f, 0), new(1.04f, .1f, 0), new(.66f, .2f, 0)], .09f, Satin(cup), sides: 10);

    /// <summary>A rocket on its flame.</summary>
    public static MeshBuilder Rocket(this MeshBuilder mesh, Finish paint)
    {
        mesh.Lathe(new(0, -.95f, 0), [(.5f, 0), (.72f, .3f), (.8f, .9f), (.72f, 1.5f), (.42f, 2.05f), (.12f, 2.4f), (.02f, 2.48f)],
            [Satin(paint), Satin(paint), 0xFFFFFF, Satin(paint), Satin(paint), PaleGold], 36);
        foreach (var side in Sides)
            mesh.Extrude([new(side * .62f, -.75f), new(side * .74f, 0), new(side * 1.25f, -.62f), new(side * 1.32f, -1.28f)], -.05f, .08f, PaleGold, .03f);
        mesh.Lathe(new(0, -1.16f, 0), [(.34f, 0), (.46f, .24f)], [Dark], 26);
        foreach (var (radius, height, tone) in new[] { (.34f, -1.75f, 0xFF7A1E), (.2f, -1.55f, 0xFFE25A) })
            mesh.Lathe(new(0, height, 0), [(.01f, 0), (radius * .6f, .25f), (radius, .56f)], [Neon(tone)], 20);
        return mesh;
    }

    /// <summary>A can that has grown in the desert.</summary>
    public static MeshBuilder CactusCan(this MeshBuilder mesh)
    {
        Finish green = Satin(0x4FA85A);
        mesh.Loft([Rib(-1.25f, .7f), Rib(-1.1f, .82f), Rib(-.3f, .92f), Rib(.5f, .82f), Rib(.82f, .52f)], [green])
            .Lathe(new(0, -1.34f, 0), [(.8f, 0), (.82f, .1f), (.7f, .16f)], [Wood], 26);
        foreach (var side in Sides)
            mesh.Tube([new(side * .8f, -.35f, 0), new(side * 1.16f, -.3f, 0), new(side * 1.22f, .22f, 0)], .17f, green, sides: 14)
                .Ball(new(side * 1.22f, .24f, 0), new(.17f), Satin(0x6BC06A));
        mesh.Cylinder(new(0, .8f, 0), .26f, .22f, PaleGold, sides: 20);
        return mesh.Flower(new(0, 1.08f, 0), 0xF2558C);

        static Vector3[] Rib(float height, float radius) => Ring.Star(height, radius, radius * .88f, 32);
    }

    public static MeshBuilder Flower(this MeshBuilder mesh, Vector3 at, Finish petals)
    {
        for (var i = 0; i < 7; i++)
            using (mesh.At(at.X, at.Y, at.Z, turn: i * 360 / 7f))
                mesh.Ball(new(0, .02f, .2f), new(.12f, .06f, .2f), petals);
        return mesh.Ball(at + new Vector3(0, .02f, 0), new(.12f), 0xFFD24A);
    }

    /// <summary>A round badge on the front, with shapes that stand out of it. They are drawn on a grid of 100.</summary>
    public static MeshBuilder Badge(this MeshBuilder mesh, float height, float front, float radius, Finish ground, params ReadOnlySpan<(string Shape, Finish Tone)> emblem)
    {
        using (mesh.At(0, height, front, pitch: -90))
            mesh.Lathe(default, [(radius * 1.13f, -.06f), (radius * 1.13f, .04f), (radius, .07f), (radius * .98f, .045f)], [PaleGold], 40, Caps.Top, cap: Satin(ground));
        using (mesh.At(0, height, front))
            foreach (var (shape, tone) in emblem)
                mesh.Extrude(Cutout.Of(shape, radius * 1.9f), .03f, .09f, Satin(tone), .012f);
        return mesh;
    }

    /// <summary>From one angle to another around a middle, counted from the right.</summary>
    public static Vector3[] Arc(Vector3 middle, float across, float up, float from, float to, int steps = 12)
    {
        var points = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)i / steps)));
            points[i] = middle + new Vector3(cos * across, sin * up, 0);
        }
        return points;
    }
}
