namespace Art;

partial record Outfit
{
    /// <summary>With dots in the accent colour.</summary>
    public static readonly Outfit Dress = new("dress", (on, look) =>
    {
        Collar(on, look.Accent);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 5; i++)
                Button(on, -.28f + i * .14f + row % 2 * .07f, .76f - row * .2f, look.Accent, .03f, .004f);
    }) { Skirt = true };
}
