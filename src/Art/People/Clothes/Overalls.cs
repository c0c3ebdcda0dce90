namespace Art;

partial record Outfit
{
    /// <summary>A bib with golden buttons, in the accent colour.</summary>
    public static readonly Outfit Overalls = new("overalls", (on, look) =>
    {
        on.Patch(look.Accent, -.21f, .21f, 0, .68f, .035f);
        on.Patch(look.Accent.Shade(1.14f), -.11f, .11f, .37f, .55f, .05f);
        foreach (var side in Physique.Sides)
        {
            on.Patch(look.Accent, side * .2f - .05f, side * .2f + .05f, .64f, .93f, .04f);
            Button(on, side * .18f, .64f, Gold, .036f, .05f);
        }
        Collar(on, look.Top);
    }) { HasBib = true };
}
