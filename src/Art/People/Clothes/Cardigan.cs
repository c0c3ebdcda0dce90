namespace Art;

partial record Outfit
{
    public static readonly Outfit Cardigan = new("cardigan", (on, look) =>
    {
        on.Patch(look.Accent, -.09f, .09f, .05f, .95f, .014f);
        foreach (var side in Physique.Sides)
            on.Strand(look.Top.Shade(1.15f),
                [new(side * .15f, on.Torso.Height - .01f, .15f), on.Torso.Front(side * .12f, .78f, .02f),
                    on.Torso.Front(side * .1f, .03f, .01f)], [.045f, .055f, .04f], .45f, 9);
        for (var i = 0; i < 3; i++)
            Button(on, .1f, .68f - i * .18f, 0xFFFFFF, .03f, .045f);
    }) { LongSleeves = true };
}
