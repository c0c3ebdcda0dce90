using System.Numerics;
using Engine;
using static System.MathF;

namespace Game;

/// <summary>What is worn around the neck.</summary>
public static class Neckwear
{
    /// <summary>A red bandana, knotted in front.</summary>
    public static void Bandana(Sculptor on, PersonLook look)
    {
        Finish red = 0xE8392F;
        var top = on.Torso.Height;
        on.Loop(red, .06f, 20, angle => new(Cos(angle) * .235f, top - .01f - .03f * Max(0, Sin(angle)), Sin(angle) * .2f + .01f), 10);
        on.Ball(red.Shade(.9f), new(0, top - .08f, .24f), new Vector3(.075f, .065f, .06f));
        foreach (var side in Physique.Sides)
            on.Strand(red, [new(side * .02f, top - .1f, .26f), new(side * .07f, top - .2f, .315f), new(side * .1f, top - .28f, .325f)],
                [.035f, .06f, .012f], .5f, 8);
    }

    public static void BowTie(Sculptor on, PersonLook look)
    {
        var knot = new Vector3(0, on.Torso.Height - .08f, .27f);
        on.Ball(look.Accent.Shade(.85f), knot, .055f);
        foreach (var side in Physique.Sides)
            on.Strand(look.Accent, [knot, knot + new Vector3(side * .13f, 0, -.02f)], [.03f, .085f], .5f, 10);
    }

    public static void Pearls(Sculptor on, PersonLook look)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos(-1.15f + i * .2875f);
            on.Ball(0xFFF6E6, new(sin * .27f, on.Torso.Height - .04f - cos * .07f, cos * .235f + .03f), .045f);
        }
    }
}
