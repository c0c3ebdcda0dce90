namespace Art;

partial record Outfit
{
    /// <summary>A star, a tie, and a notebook for each kind of offense.</summary>
    public static readonly Outfit PoliceShirt = new("police shirt", (on, look) =>
    {
        Collar(on, look.Top.Shade(1.25f));
        on.Patch(0x1B2545, -.045f, .045f, .3f, .92f, .03f);
        if (!on.IsFine)
            return;
        Button(on, -.045f, .5f, Gold, .022f, .045f);
        // The pocket on the viewer's right has a little too much to tell.
        foreach (var (i, paint) in new[] { 0xE8392F, 0xFFC62E, 0x35C77A, 0xFFFFFF }.Index())
            on.Patch(paint, .095f + i * .042f, .13f + i * .042f, .5f, .74f + i % 2 * .035f, .022f + i * .003f);
        on.Patch(look.Top.Shade(.86f), .085f, .268f, .42f, .63f, .042f);
        on.Patch(look.Top.Shade(.7f), .085f, .268f, .6f, .64f, .046f);
        on.Mesh.Ball(on.Torso.Front(-.18f, .64f, .03f), new(.062f, .062f, .03f), Gold, 2);
        foreach (var side in Physique.Sides)
            on.Patch(0x1B2545, side * .27f - .06f, side * .27f + .06f, .84f, .9f, .04f);
    });
}
