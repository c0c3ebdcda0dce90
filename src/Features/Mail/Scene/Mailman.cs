using static Engine.Finish;

namespace Features;

/// <summary>The coyote who brings the mail. He has the route, the cap and no sense of urgency.</summary>
static class Mailman
{
    static readonly Finish Blue = Satin(0x2E62D8), Strap = Satin(0x7A3E1C), Bag = Satin(0xC0703A);

    static readonly Prop Uniform = new("uniform", mesh =>
    {
        using (mesh.At(0, .7f, -.6f, pitch: -6))
            mesh.Lathe(default, [(.25f, 0), (.27f, .05f), (.33f, .17f), (.3f, .24f), (.1f, .27f)], [Satin(0x1B2F78), Blue], 24, Caps.Top)
                .Box(new(0, -.01f, -.25f), new(.36f, .04f, .24f), Satin(0x1B2545), .02f).Ball(new(0, .1f, -.29f), new(.06f, .06f, .03f), Satin(0xFFC62E), 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .31f, -.08f, .08f), new(.13f, .34f, .46f), Bag, .05f).Box(new(side * .385f, .06f, .08f), new(.03f, .2f, .47f), Bag.Shade(.8f), .02f)
                .Box(new(side * .31f, .2f, .1f), new(.05f, .14f, .32f), 0xFFFFFF, .01f);
        mesh.Tube([new(-.33f, .22f, .08f), new(-.2f, .44f, .08f), new(.2f, .44f, .08f), new(.33f, .22f, .08f)], .035f, Strap, sides: 6);
    });

    public static Node Make()
    {
        var coyote = Coyote.Make();
        coyote.Find("body")!.Add(Uniform.Moving());
        return coyote;
    }
}
