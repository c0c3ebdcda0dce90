using static Engine.Finish;

namespace Events;

/// <summary>The cow that the visitors take along. She looks to the west.</summary>
static class Cow
{
    public static void Build(MeshBuilder mesh)
    {
        Finish hide = Satin(0xFFF8EE), patch = Satin(0x8A4A24), pink = Satin(0xFFA8A4), dark = 0x2A1E2E;
        mesh.Ball(new(0, 1, 0), new(.82f, .46f, .44f), hide, 3).Ball(new(.3f, 1.16f, .16f), new(.3f, .32f, .32f), patch, 3)
            .Ball(new(-.28f, 1.2f, -.16f), new(.26f, .27f, .3f), patch, 3).Ball(new(.6f, .98f, -.14f), new(.22f, .28f, .34f), patch, 3).Ball(new(.3f, .62f, 0), new(.2f, .14f, .18f), pink, 2);
        mesh.Tube([new(-.6f, 1.14f, 0), new(-.92f, 1.42f, 0)], .24f, hide, .2f, 12)
            .Ball(new(-1.02f, 1.52f, 0), new(.32f, .26f, .25f), patch, 3).Ball(new(-1.28f, 1.44f, 0), new(.19f, .17f, .21f), pink, 3)
            .Ball(new(-1.02f, 1.62f, 0), new(.3f, .17f, .1f), hide, 2);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(-1.14f, 1.6f, side * .19f), new(.085f, .1f, .07f), 0xFFFFFF, 2).Ball(new(-1.18f, 1.6f, side * .235f), new(.045f, .06f, .035f), dark, 1)
                .Ball(new(-1.44f, 1.47f, side * .08f), new(.03f), dark, 1)
                .Ball(new(-.9f, 1.64f, side * .32f), new(.08f, .07f, .17f), patch, 2)
                .Tube([new(-.96f, 1.74f, side * .12f), new(-.98f, 1.88f, side * .2f), new(-1.04f, 2, side * .19f)], .05f, Satin(0xF2DCA8), .015f, 8);
            foreach (var (x, bent) in new[] { (-.5f, -.16f), (.52f, .12f) })
                mesh.Tube([new(x, .8f, side * .24f), new(x + bent, .42f, side * .26f), new(x + bent * .4f, .1f, side * .26f)], .13f, hide, .09f, 10)
                    .Cylinder(new(x + bent * .4f, 0, side * .26f), .1f, .14f, dark, sides: 10);
        }
        mesh.Tube([new(.78f, 1.14f, 0), new(1.02f, 1.26f, .05f), new(1.14f, 1.02f, .08f)], .035f, hide, sides: 8).Ball(new(1.16f, .95f, .08f), new(.08f, .13f, .08f), patch, 2);
        mesh.Tube([new(-.66f, 1.44f, .18f), new(-.62f, 1.2f, .28f), new(-.6f, .98f, .16f)], .035f, Satin(0xE8324A), sides: 8).Ball(new(-.66f, .94f, .16f), new(.1f), Satin(0xFFCB3A), 2);
    }
}
