using Engine;
using static Engine.Finish;

namespace Art;

/// <summary>The first row of a drive-in: far too much car, and a post with a loudspeaker on each side.</summary>
public static class DriveIn
{
    public static readonly Prop Car = new("far too much car", mesh =>
    {
        Finish teal = Satin(0x12B5AF), cream = Satin(0xFFF1D6), chrome = Polished(0xE6EDF8), dark = Satin(0x2A2B3A), red = Satin(0xE8392F);
        // It looks at the viewer.
        mesh.Box(new(0, .34f, .1f), new(2.2f, .5f, 4.5f), cream, .2f).Box(new(0, .76f, 1.15f), new(2.12f, .36f, 2.3f), teal, .16f).Box(new(0, 1.02f, 1.1f), new(1.3f, .14f, 2.1f), teal, .07f)
            .Box(new(0, .76f, -1.75f), new(2.1f, .4f, 1.1f), teal, .16f).Box(new(0, .8f, -.6f), new(1.86f, .1f, 1.4f), dark, .02f).Box(new(0, .8f, -1.15f), new(1.7f, .62f, .3f), red, .12f);
        foreach (var side in Physique.Sides)
        {
            mesh.Box(new(side * 1.02f, .7f, -.5f), new(.16f, .42f, 1.9f), teal, .07f).Box(new(side * 1.1f, .74f, .1f), new(.05f, .07f, 4.3f), chrome, .02f)
                .Loft([Fin(1.06f, .5f), Fin(1.3f, .34f), Fin(1.56f, .08f)], [teal], Caps.Top)
                .Axle(new(side * 1.02f, .4f, 1.3f), .42f, .3f, dark, 28).Axle(new(side * 1.1f, .4f, 1.3f), .25f, .2f, Satin(0xFFFFFF), 28).Axle(new(side * 1.02f, .4f, -1.3f), .42f, .3f, dark, 28);
            foreach (var (x, radius) in new[] { (.84f, .2f), (.47f, .16f) })
                using (mesh.At(side * x, .84f, 2.26f, pitch: 90))
                    mesh.Lathe(default, [(radius + .05f, 0), (radius + .06f, .1f), (radius, .12f)], [chrome], 24).Ball(new(0, .07f, 0), new(radius, .09f, radius), Lamp(0xFFF4C8), 3);
            mesh.Box(new(side * .98f, 1.1f, .1f), new(.07f, .46f, .07f), chrome, .02f);

            System.Numerics.Vector3[] Fin(float y, float length) => Ring.Rectangle(y, side * 1.02f - .07f, side * 1.02f + .07f, -2.3f, -2.3f + length * 2.4f, .03f);
        }
        // More chrome.
        mesh.Box(new(0, .36f, 2.42f), new(2.36f, .2f, .26f), chrome, .09f).Box(new(0, .58f, 2.32f), new(1.5f, .26f, .1f), dark, .05f).Box(new(0, 1.1f, .1f), new(1.96f, .06f, .08f), chrome, .02f)
            .Box(new(0, 1.54f, .06f), new(2.02f, .07f, .08f), chrome, .03f)
            .Lathe(new(0, 1.12f, 2), [(.03f, 0), (.1f, .08f), (.02f, .26f)], [chrome], 16);
        for (var i = 0; i < 9; i++)
            mesh.Box(new(i * .17f - .68f, .6f, 2.36f), new(.06f, .22f, .06f), chrome, .02f);
        for (var i = 0; i < 2; i++)
            mesh.Ball(new(i * .9f - .45f, .5f, 2.5f), new(.14f), chrome, 3);
    }) { IsCloseUp = true };

    public static readonly Prop Speakers = new("loudspeakers", mesh =>
    {
        foreach (var x in new[] { -1.75f, 1.86f })
            mesh.Cylinder(new(x, 0, -.6f), .045f, 1.25f, Satin(0x8A93A6), sides: 10).Box(new(x, 1.2f, -.6f), new(.26f, .36f, .2f), Paint(0xD5DCE8), .05f)
                .Box(new(x, 1.28f, -.49f), new(.16f, .18f, .02f), Satin(0x4A5678), .01f).Cylinder(new(x, 0, -.6f), .22f, .1f, Satin(0xFFC62E), sides: 16);
    }) { IsCloseUp = true };
}
