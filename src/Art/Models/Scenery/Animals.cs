namespace Art;

/// <summary>The animals that lived here before the road came. Those that stand look to the west, those that get about to the north.</summary>
static class Animals
{
    /// <summary>The neighbours that the road sign warns of.</summary>
    public static readonly Prop Cow = new("cow", mesh =>
    {
        Finish hide = 0xFFF8EE, patch = 0x5A3426;
        mesh.Box(new(0, .5f, 0), new(1.8f, .95f, .9f), hide, .22f).Box(new(.3f, .85f, 0), new(.65f, .63f, .94f), patch, .22f)
            .Box(new(-.55f, .62f, 0), new(.4f, .5f, .94f), patch, .15f);
        mesh.Box(new(-1.1f, .95f, 0), new(.65f, .65f, .6f), patch, .16f).Box(new(-1.45f, .95f, 0), new(.35f, .38f, .52f), 0xF4A8A0, .12f);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(-1.05f, 1.5f, side * .2f), new(-1.1f, 1.6f, side * .65f), new(-1.2f, 1.9f, side * .8f)], .09f, hide, .03f, 5);
        Legs(mesh, .6f, .27f, .24f, .6f, hide);
    });

    /// <summary>Asleep on duty.</summary>
    public static readonly Prop Dog = new("dog", mesh =>
    {
        Finish coat = 0xE8A050, dark = 0x6A3A22;
        mesh.Ball(new(.15f, .3f, 0), new(.75f, .38f, .42f), coat, 1).Ball(new(-.65f, .42f, .1f), new(.38f), coat, 1)
            .Ball(new(-.95f, .3f, .28f), new(.26f, .18f, .2f), 0xFFF4DF, 0).Ball(new(-1.15f, .36f, .38f), new(.09f), 0x1B2545, 0)
            .Tube([new(.8f, .3f, 0), new(1.15f, .4f, .1f), new(1.25f, .75f, .1f)], .11f, dark, .05f, 4);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(-.55f, .5f, .1f + side * .36f), new(.18f, .28f, .1f), dark, 0);
    });

    public static readonly Prop Sheep = new("sheep", mesh =>
    {
        Finish dark = 0x39344A;
        mesh.Rock(new(0, .8f, 0), new(.85f, .6f, .62f), 0xFFFFFF, 4, .14f).Ball(new(-.85f, .95f, .1f), new(.34f, .3f, .28f), dark, 0)
            .Box(new(-.75f, 1.05f, .1f), new(.12f, .1f, .85f), dark);
        Legs(mesh, .4f, .25f, .13f, .45f, dark);
    });

    public static readonly Prop Flamingo = new("flamingo", mesh =>
    {
        Finish pink = 0xFF6F91;
        mesh.Tube([default, new(0, 1.1f, 0)], .05f, 0xC83C64, sides: 3).Ball(new(.1f, 1.3f, 0), new(.55f, .33f, .3f), pink, 0)
            .Tube([new(-.3f, 1.35f, 0), new(-.55f, 1.65f, 0), new(-.35f, 2.05f, 0), new(-.5f, 2.3f, 0)], .11f, pink, sides: 4)
            .Tube([new(-.45f, 2.3f, 0), new(-.85f, 2.1f, 0)], .13f, 0x39344A, .03f, 4);
    });

    public static readonly Prop Duck = new("duck", mesh => mesh
        .Ball(new(0, .12f, 0), new(.3f, .25f, .42f), 0xFFE24A, 0).Ball(new(0, .45f, -.28f), new(.2f), 0xFFE24A, 0)
        .Box(new(0, .38f, -.5f), new(.16f, .07f, .2f), 0xFF7A1E));

    public static readonly Prop Hen = new("hen", mesh => mesh
        .Ball(new(0, .45f, 0), new(.3f, .32f, .42f), 0xFFFFFF, 0).Ball(new(0, .85f, -.3f), new(.18f), 0xFFFFFF, 0)
        .Box(new(0, .95f, -.3f), new(.08f, .2f, .24f), 0xE8392F).Box(new(0, .78f, -.5f), new(.1f, .08f, .16f), 0xFF9416)
        .Box(new(0, .55f, .4f), new(.1f, .4f, .2f), 0xC98A4B));

    static void Legs(MeshBuilder mesh, float x, float z, float thickness, float height, Finish finish)
    {
        for (var i = 0; i < 4; i++)
            mesh.Box(new(i < 2 ? x : -x, 0, i % 2 == 0 ? z : -z), new(thickness, height, thickness), finish, 0);
    }
}
