namespace Art;

partial record Outfit
{
    /// <summary>Seen from far away, as whoever works beside a road should be.</summary>
    public static readonly Outfit Vest = new("vest", (on, look) =>
    {
        foreach (var side in Physique.Sides)
        {
            on.Patch(look.Accent, side > 0 ? .06f : -.33f, side > 0 ? .33f : -.06f, 0, .88f);
            on.Patch(0xF4F7E0, side > 0 ? .06f : -.34f, side > 0 ? .34f : -.06f, .48f, .58f, .045f);
        }
        Collar(on, look.Top);
    });
}
