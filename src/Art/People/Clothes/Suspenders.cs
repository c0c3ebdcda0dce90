using System.Numerics;

namespace Art;

partial record Outfit
{
    /// <summary>Red, over a shirt with a stripe.</summary>
    public static readonly Outfit Suspenders = new("suspenders", (on, look) =>
    {
        on.Band(look.Accent, .5f, .62f);
        foreach (var side in Physique.Sides)
        {
            on.Patch(0xD8343E, side * .2f - .045f, side * .2f + .045f, 0, .95f, .03f);
            on.Ball(Finish.Satin(0xFFD24A), on.Torso.Front(side * .2f, .1f, .05f), new Vector3(.04f, .04f, .024f));
        }
    });

    public static readonly Outfit OiledSuspenders = new("oiled suspenders", (on, look) =>
    {
        Suspenders.Details(on, look);
        Oil.OnBody(on, look);
    });
}
