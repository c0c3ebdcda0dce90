namespace Events;

/// <summary>A sandbox with the only castle on this base.</summary>
static class Sandbox
{
    static readonly Finish Sand = 0xE6C07A;

    public static readonly Prop Model = new("sandbox", mesh =>
    {
        mesh.Box(default, new(6, .45f, 4.6f), Sand, .05f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(0, 0, side * 2.4f), new(6.6f, .75f, .5f), Toy.Orange, .08f).Box(new(side * 3.1f, 0, 0), new(.5f, .75f, 4.6f), Toy.Orange, .08f);
        foreach (var (x, z, high) in new[] { (-1.2f, -.8f, 2f), (1.3f, -.9f, 1.6f), (0, .2f, 2.7f) })
            Tower(mesh, x, z, high);
        mesh.Cylinder(new(0, 3.4f, .2f), .04f, 1.5f, 0xFFFFFF, sides: 6).Triangle(new(0, 4.2f, .2f), new(1, 4.5f, .2f), new(0, 4.9f, .2f), Toy.Red);
        using (mesh.At(2, .45f, 1.3f, roll: 70))
            mesh.Lathe(default, [(.3f, 0), (.46f, .7f)], [Toy.Blue], 12, Caps.Both);
        mesh.Block(new(-5.2f, 0, .9f), 1.15f, 8, Toy.Red, "A", SignColors.Red).Block(new(-3.95f, 0, 1), 1.15f, -10, Toy.Blue, "B", SignColors.Blue)
            .Block(new(-4.6f, 1.15f, .9f), 1.15f, 4, Toy.Yellow, "C", SignColors.Yellow);
    });

    static void Tower(MeshBuilder mesh, float x, float z, float high)
    {
        mesh.Lathe(new(x, .4f, z), [(.9f, 0), (.72f, high), (.84f, high + .05f), (.84f, high + .4f)], [Sand, Sand.Shade(1.05f)], 14, Caps.Top);
        for (var i = 0; i < 6; i++)
            using (mesh.At(x, high + .75f, z, i * 60))
                mesh.Box(new(0, 0, .66f), new(.34f, .3f, .26f), Sand, .03f);
    }
}
