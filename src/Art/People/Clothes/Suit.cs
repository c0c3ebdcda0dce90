namespace Art;

partial record Outfit
{
    /// <summary>White shirt, tie in the accent colour, one golden button.</summary>
    public static readonly Outfit Suit = new("suit", (on, look) =>
    {
        on.Patch(0xFFFFFF, -.11f, .11f, .62f, .95f, .012f);
        on.Patch(look.Accent, -.045f, .045f, .44f, .9f, .04f);
        foreach (var side in Physique.Sides)
            on.Strand(look.Top.Shade(1.22f),
                [new(side * .15f, on.Torso.Height - .01f, .17f), on.Torso.Front(side * .15f, .82f, .015f),
                    on.Torso.Front(side * .1f, .64f, .015f), on.Torso.Front(side * .02f, .46f, .01f)],
                [.045f, .062f, .052f, .02f], .6f, 8);
        Collar(on, 0xFFFFFF);
        Button(on, 0, .38f, Gold, .03f);
    }) { LongSleeves = true };
}
