namespace Art;

partial record Outfit
{
    /// <summary>Open over a shirt in the accent colour, with breast pockets.</summary>
    public static readonly Outfit Jacket = new("jacket", (on, look) =>
    {
        on.Patch(look.Accent, -.13f, .13f, .05f, .95f, .014f);
        foreach (var side in Physique.Sides)
        {
            on.Strand(look.Top.Shade(1.14f),
                [new(side * .18f, on.Torso.Height, .12f), on.Torso.Front(side * .17f, .8f, .015f), on.Torso.Front(side * .145f, .5f, .01f),
                    on.Torso.Front(side * .14f, .03f, .01f)],
                [.06f, .075f, .06f, .045f], .45f, 9);
            if (on.IsFine)
                on.Patch(look.Top.Shade(1.12f), side * .27f - .06f, side * .27f + .06f, .5f, .64f);
        }
    }) { LongSleeves = true };
}
