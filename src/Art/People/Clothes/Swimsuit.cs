namespace Art;

partial record Outfit
{
    /// <summary>Striped, with a frill, as on old postcards.</summary>
    public static readonly Outfit Swimsuit = new("swimsuit", (on, look) =>
    {
        for (var stripe = 0; stripe < 3; stripe++)
            on.Band(look.Accent, .14f + stripe * .22f, .24f + stripe * .22f);
    }) { Skirt = true };
}
