namespace Art;

partial record Outfit
{
    public static readonly Outfit Apron = new("apron", (on, look) =>
    {
        on.Patch(look.Accent, -.22f, .22f, 0, .72f);
        on.Patch(look.Accent.Shade(.9f), -.12f, .12f, .18f, .36f, .045f);
        foreach (var side in Physique.Sides)
            on.Strand(look.Accent,
                [on.Torso.Front(side * .19f, .71f, .03f), on.Torso.Front(side * .2f, .87f, .03f), new(side * .17f, on.Torso.Height, .1f)],
                    [.025f, .025f, .025f], sides: 7);
        Collar(on, 0xFFFFFF);
    });
}
