using static Engine.Finish;

namespace Stories;

/// <summary>The squirrels that are included in the bill.</summary>
static class Squirrel
{
    /// <param name="holds">Whether it holds an acorn.</param>
    public static Prop Number(int number, bool holds = false) => new("squirrel", mesh =>
    {
        Finish coat = new[] { 0xC8602E, 0xA84A24, 0xB85A34 }[number % 3], pale = 0xFFE8C8, dark = 0x2E2220;
        mesh.Ball(new(0, .19f, 0), new(.13f, .18f, .125f), coat, 3).Ball(new(0, .18f, .045f), new(.09f, .14f, .095f), pale, 2).Ball(new(0, .42f, .04f), new(.125f, .115f, .12f), coat, 3)
            .Ball(new(0, .385f, .135f), new(.06f, .045f, .045f), pale, 2).Ball(new(0, .4f, .182f), new(.02f, .016f, .016f), dark, 1);
        // The tail, in the shape of a question mark.
        new Sculptor(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true).Strand(coat.Shade(1.12f),
            [new(0, .07f, -.1f), new(.1f, .09f, -.2f), new(.23f, .24f, -.23f), new(.2f, .44f, -.22f), new(.25f, .6f, -.2f), new(.37f, .6f, -.18f)],
            [.05f, .085f, .115f, .12f, .105f, .045f], sides: 16);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .058f, .445f, .135f), new(.025f, .032f, .018f), dark, 2).Ball(new(side * .05f, .456f, .15f), new(.009f, .011f, .006f), 0xFFFFFF, 1)
                .Lathe(new(side * .075f, .5f, .02f), [(.035f, 0), (.028f, .05f), (.004f, .1f)], [coat], 10).Ball(new(side * .075f, .025f, .06f), new(.05f, .028f, .085f), coat.Shade(.9f), 2)
                .Tube([new(side * .11f, .26f, .04f), new(side * .09f, .21f, .13f), new(side * .03f, .23f, .16f)], .028f, coat, .026f, 8);
        if (holds)
            mesh.Ball(new(0, .245f, .18f), new(.05f, .06f, .05f), Satin(0x9A5A2A), 2).Ball(new(0, .29f, .18f), new(.054f, .028f, .054f), 0x6A3A1E, 2);
    });
}
