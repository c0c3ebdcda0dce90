namespace Art;

partial record Outfit
{
    /// <summary>With a white collar and a name tag.</summary>
    public static readonly Outfit Uniform = new("uniform", (on, look) =>
    {
        Collar(on, 0xFFFFFF);
        on.Patch(look.Accent, .1f, .25f, .58f, .7f, .02f);
        if (on.IsFine)
            for (var i = 0; i < 3; i++)
                Button(on, 0, .75f - i * .22f, 0xFFFFFF);
    });
}
