using static Engine.Finish;

namespace Events;

/// <summary>Victor's house.</summary>
static class Mansion
{
    static readonly Finish Wall = 0xFFF0DC, Trim = 0xFFFFFF, Roof = Satin(0x6A3FB0), Golden = Paint(0xFFBE26);

    public static void Add(MeshBuilder mesh)
    {
        mesh.Box(default, new(9.6f, 2.3f, 2.6f), Wall, .06f).Box(new(0, 2.25f, 0), new(10.1f, .22f, 3), Trim, .06f)
            .Loft([Ring.Rectangle(2.45f, -5.1f, 5.1f, -1.6f, 1.6f, .1f), Ring.Rectangle(3.6f, -3.6f, 3.6f, -.3f, .3f, .1f)], [Roof], Caps.Top, smoothing: 0);
        Porch(mesh);
        foreach (var x in new[] { -4, -2.75f, 2.75f, 4 })
            mesh.Box(new(x, .6f, 1.3f), new(.86f, 1.2f, .1f), Trim, .03f).Panel(Side.Upright(new(x, .7f, 1.36f), .66f, 1), Glass(0x4FA8E0), .06f)
                .Box(new(x, .5f, 1.42f), new(.96f, .12f, .22f), 0x8A5A3A, .03f);
    }

    static void Porch(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, 1.8f), new(3.6f, .22f, 1.2f), 0xE6DCE8, .04f).Box(new(0, 2.1f, 1.8f), new(3.7f, .3f, 1.2f), Trim, .05f);
        using (mesh.At(0, 2.4f, 2.36f))
            mesh.Extrude([new(-1.95f, 0), new(1.95f, 0), new(0, 1.05f)], -.9f, 0, Trim, .04f).Ball(new(0, .4f, .03f), new(.26f, .26f, .08f), Golden, 2);
        foreach (var x in new[] { -1.5f, -.62f, .62f, 1.5f })
            mesh.Cylinder(new(x, .2f, 2.2f), .15f, 1.95f, Trim, sides: 16).Box(new(x, 1.98f, 2.2f), new(.4f, .14f, .4f), Golden, .03f);
        mesh.Box(new(0, .2f, 1.3f), new(.9f, 1.6f, .08f), Satin(0xB0213F), .03f).Ball(new(.28f, .95f, 1.36f), new(.06f), Golden, 1);
    }
}
