using static System.MathF;

namespace Art;

partial record Outfit
{
    /// <summary>Leather outside, sheep inside.</summary>
    public static readonly Outfit FlyingJacket = new("flying jacket", (on, look) =>
    {
        on.Patch(look.Top.Shade(.7f), -.022f, .022f, .03f, .8f, .012f);
        foreach (var side in Physique.Sides)
        {
            on.Strand(look.Accent, [new(side * .14f, on.Torso.Height, .2f), on.Torso.Front(side * .17f, .84f, .04f), on.Torso.Front(side * .06f, .62f, .03f)], [.08f, .1f, .04f], .7f, 10);
            if (on.IsFine)
                on.Patch(look.Top.Shade(1.2f), side * .2f - .08f, side * .2f + .08f, .2f, .36f, .02f);
        }
        on.Band(look.Accent, .01f, .1f, .03f);
        on.Loop(look.Accent, .085f, 20, angle => new(Cos(angle) * .24f, on.Torso.Height + .01f, Sin(angle) * .2f));
    }) { LongSleeves = true };
}
