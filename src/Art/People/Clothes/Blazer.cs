namespace Art;

partial record Outfit
{
    /// <summary>Wide lapels over a blouse in the accent colour. No tie has ever been good enough.</summary>
    public static readonly Outfit Blazer = new("blazer", (on, look) =>
    {
        on.Patch(look.Accent, -.12f, .12f, .42f, .95f, .012f);
        foreach (var side in Physique.Sides)
        {
            on.Strand(look.Top.Shade(1.24f),
                [new(side * .16f, on.Torso.Height - .01f, .17f), on.Torso.Front(side * .185f, .8f, .02f), on.Torso.Front(side * .15f, .62f, .022f), on.Torso.Front(side * .02f, .4f, .014f)],
                [.05f, .085f, .07f, .02f], .5f, 10);
            if (on.IsFine)
                on.Patch(look.Top.Shade(.82f), side * .21f - .075f, side * .21f + .075f, .2f, .245f, .02f);
        }
        for (var i = 0; i < 2; i++)
            Button(on, 0, .34f - i * .15f, Gold, .032f);
        if (on.IsFine)
            on.Mesh.Ball(on.Torso.Front(.2f, .7f, .05f), new(.05f, .05f, .025f), Gold, 2).Ball(on.Torso.Front(.2f, .7f, .075f), new(.026f, .026f, .015f), Engine.Finish.Paint(0x2FE0A0), 2);
    }) { LongSleeves = true };
}
